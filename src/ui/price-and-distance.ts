/** An amount of fen as yuan with two decimals, without a currency sign. */
export function formatPrice(fen: number): string {
  return (fen / 100).toFixed(2);
}

export function formatDistance(km: number): string {
  return km < 1 ? `${Math.round(km * 1000)}m` : `${km.toFixed(1)}km`;
}
