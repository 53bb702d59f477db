export type RouteParams = Record<string, string | number | null | undefined>;

/**
 * The router undoes one encoding on the way in and one more when a screen reads its parameters, so a
 * text with "%" in it, such as an address with its own query, only arrives whole when it is encoded
 * here too. Empty members stay behind.
 */
export function toRouteParams(params: RouteParams): Record<string, string> {
  return Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value != null)
      .map(([name, value]) => [name, encodeURIComponent(String(value))]),
  );
}
