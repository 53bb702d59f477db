export interface GroupText {
  text: string;
  mentionText: string;
  mentionUserList: string[];
}

/**
 * What becomes of a group's text when `next` has been typed in its place. A mention goes as a whole
 * when its last character is deleted. Only what is set anew is given: a mention text that ends with "@"
 * opens the picker each time.
 */
export function setGroupText(
  { text, mentionText, mentionUserList }: GroupText,
  next: string,
  isComposing = false,
): Partial<GroupText> & { text: string } {
  if (next.length > text.length) {
    // One that stood there before has not been typed now, but something in front of it.
    const isBegun = next.endsWith('@') && (!text.endsWith('@') || next.startsWith(text));
    return isBegun ? { text: next, mentionText: next } : { text: next };
  }
  if (!next) return { text: '', mentionText: '', mentionUserList: [] };

  const lastMention = next.lastIndexOf('@');
  const isOutside =
    isComposing ||
    next.length === text.length ||
    lastMention < 0 ||
    next.startsWith(mentionText) ||
    next.includes(' ', lastMention) ||
    isConversion(text, next);
  if (isOutside) return { text: next };

  // Without the space in front of it, or whatever else stands there.
  const left = [...next.slice(0, lastMention)].slice(0, -1).join('');
  return {
    text: left,
    mentionUserList: mentionUserList.slice(0, -1),
    ...(mentionText.includes(left) && { mentionText: left }),
  };
}

/**
 * Whether an input method has put Chinese in the place of the letters typed for it. That makes the text
 * shorter, but deletes nothing. Phones don't tell that something is being composed.
 */
function isConversion(before: string, after: string): boolean {
  let start = 0;
  while (start < after.length && before[start] === after[start]) start++;
  let end = 0;
  while (end < after.length - start && before.at(-1 - end) === after.at(-1 - end)) end++;
  const typed = before.slice(start, before.length - end);
  const converted = after.slice(start, after.length - end);
  return /^[a-z'\s]+$/i.test(typed) && /\p{Script=Han}/u.test(converted);
}
