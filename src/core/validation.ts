export const PHONE_REGEX = /^1[3-9]\d{9}$/;

export function isValidPhone(text: string): boolean {
  return PHONE_REGEX.test(text.trim());
}

/** What kind of characters a code has is the server's business. */
export function isValidSmsCode(text: string): boolean {
  const { length } = text.trim();
  return length >= 4 && length <= 8;
}
