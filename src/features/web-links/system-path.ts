/** The payment app returns with such an address; the payment kit reads the result by itself. */
export function isAlipaySafepayCallback(pathOrUrl: string): boolean {
  return /safepay/i.test(pathOrUrl);
}

/** Every path that the system hands to the router passes here first; null keeps the router still. */
export function redirectSystemPath({ path }: { path: string }): string | null {
  return isAlipaySafepayCallback(path) ? null : path;
}
