export const PHONE_REGEX = /^1[3-9]\d{9}$/;

export function isValidPhone(text: string): boolean {
  return PHONE_REGEX.test(text.trim());
}

/** Phones fill it in, and people copy it, in groups and after the country's code. */
export function tidyPhone(text: string, last: string): string {
  return cutTo(text.replace(/[^\d+]/g, '').replace(/^\+?86(?=1)/, ''), last, 11);
}

/** That of a resident's identity card. */
export function isValidCardNo(text: string): boolean {
  return /^\d{17}[\dXx]$/.test(text);
}

/** People copy it in groups. */
export function tidyCardNo(text: string, last: string): string {
  return cutTo(text.replace(/\s/g, '').toUpperCase(), last, 18);
}

/** One more letter within a full field would push out the end. */
function cutTo(text: string, last: string, length: number): string {
  return text.length > length && last.length === length ? last : text.slice(0, length);
}

/** What kind of characters a code has is the server's business. */
export function isValidSmsCode(text: string): boolean {
  const { length } = text.trim();
  return length >= 4 && length <= 8;
}
