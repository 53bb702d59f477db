import type { InsertedMention } from '../chat-state-fields';

/** Whether "@" has been typed at the end, and not something in front of one that stood there. */
export const beginsMention = (text: string, next: string) =>
  next.length > text.length && next.endsWith('@') && (!text.endsWith('@') || next.startsWith(text));

/** Whom the text names, each once. */
export function getMentioned(text: string, mentions: readonly InsertedMention[]): string[] {
  const named = new Set(findMentions(text, mentions).map(({ words }) => words));
  return [...new Set(mentions.filter((one) => named.has(one.text)).map(({ userID }) => userID))];
}

/**
 * What becomes of a text when `next` has been made of it. A mention goes as a whole as soon as a part of it
 * is deleted, be it only the space behind it. Whatever else was done stays as it is.
 */
export function deleteTornMentions(
  text: string,
  next: string,
  mentions: readonly InsertedMention[],
) {
  const length = text.length - next.length;
  let last = 0;
  while (last < next.length && text[last] === next[last]) last++;
  const isDeletion = length > 0 && text.slice(last + length) === next.slice(last);
  if (!isDeletion) return next;

  // Of equal characters in a row any can have been deleted: preferably one that is in no mention.
  let first = last;
  while (first > 0 && text[first - 1] === text[first - 1 + length]) first--;
  const places = findMentions(text, mentions);
  const tornFrom = (start: number) =>
    places.filter((place) => isTorn(text, place, start, start + length));
  const torn = tornFrom(last);
  if (torn.length === 0 || tornFrom(first).length === 0) return next;

  const start = Math.min(last, torn[0].start);
  const end = Math.max(last + length, ...torn.map((place) => place.end));
  const rest = text.slice(text[end] === ' ' ? end + 1 : end);
  const before = text.slice(0, start);
  // The space in front of it only parted the two.
  return rest ? before + rest : before.replace(/ $/, '');
}

interface Place {
  words: string;
  start: number;
  end: number;
}

/** Where the text names them. Where one name begins with another one, the longer one is meant. */
function findMentions(text: string, mentions: readonly InsertedMention[]): Place[] {
  const longestFirst = mentions.map((one) => one.text).sort((a, b) => b.length - a.length);
  const places: Place[] = [];
  let start = text.indexOf('@');
  while (start >= 0) {
    const words = longestFirst.find((one) => text.startsWith(one, start));
    const end = start + (words?.length ?? 1);
    if (words) places.push({ words, start, end });
    start = text.indexOf('@', end);
  }
  return places;
}

function isTorn(text: string, place: Place, start: number, end: number): boolean {
  const isSpaceBehind = start === place.end && end === start + 1 && text[start] === ' ';
  const isReached = start < place.end && end > place.start;
  const isCovered = start <= place.start && end >= place.end;
  return isSpaceBehind || (isReached && !isCovered);
}
