export const PHONE_REGEX = /^1[3-9]\d{9}$/;

export function isValidPhone(text: string): boolean {
  return PHONE_REGEX.test(text.trim());
}

/** That of a resident's identity card. */
export function isValidCardNo(text: string): boolean {
  return /^\d{17}[\dXx]$/.test(text);
}

/** What kind of characters a code has is the server's business. */
export function isValidSmsCode(text: string): boolean {
  const { length } = text.trim();
  return length >= 4 && length <= 8;
}
