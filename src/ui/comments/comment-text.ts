/** The text of a comment that has only pictures: the server takes none without a text. */
export const PICTURES_ONLY = '\u200B';

export function getVisibleCommentText(text: string): string {
  return text.replace(/[\u200B\uFEFF]/g, '').trim();
}

export function shouldShowCommentText(text: string): boolean {
  return !['', '[图片]'].includes(getVisibleCommentText(text));
}
