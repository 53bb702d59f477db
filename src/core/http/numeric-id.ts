/** Ids are texts throughout the app, since long ones don't fit a number. */
export function toIdString(value: unknown): string {
  return String(value ?? '').trim();
}

export function isValidNumericId(value: unknown): boolean {
  return /^[1-9]\d*$/.test(toIdString(value));
}
