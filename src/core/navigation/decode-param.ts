/** Encoding leaves no other characters. */
const ENCODED = /^[\w.!~*'()%-]*$/;

/** A parameter that is encoded once more by itself; addresses from outside may do without. */
export function decodeParam(text = ''): string {
  try {
    return ENCODED.test(text) ? decodeURIComponent(text) : text;
  } catch {
    return text;
  }
}
