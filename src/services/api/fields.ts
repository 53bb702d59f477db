/** Readers of answers that nobody has checked yet. */
export type Fields = Record<string, unknown>;

export const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null;
export const toFields = (value: unknown): Fields => (isFields(value) ? value : {});
/** Of a text that may be no JSON at all. */
export function parseFields(json: string): Fields | undefined {
  try {
    return toFields(JSON.parse(json));
  } catch {
    return undefined;
  }
}
export const toText = (value: unknown): string => String(value ?? '');
export const toNumber = (value: unknown): number => Number(value ?? 0);
/** The server writes 0 and 1, sometimes as text. */
export const toBoolean = (value: unknown): boolean => toNumber(value) !== 0;
