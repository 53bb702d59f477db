/** What another chat program sent along with a message: an empty record unless it is one. */
export function parseJSON(text?: string): Record<string, unknown> {
  // Most messages have none, and every failure to read it costs time.
  if (!text) return {};
  try {
    const value: unknown = JSON.parse(text);
    return value && typeof value === 'object' && !Array.isArray(value) ? { ...value } : {};
  } catch {
    return {};
  }
}
