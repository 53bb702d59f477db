/** A browser reports no brand. */
export function getDeviceBrand(): string {
  return '';
}
