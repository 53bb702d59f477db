export function formatViewCount(count: number): string {
  if (count < 10_000) return String(count);
  if (count % 10_000 === 0) return `${count / 10_000}万`;
  // Rounded before the decimal point is set: fractions such as 1.15 are stored as a little less.
  return `${(Math.round(count / 1000) / 10).toFixed(1)}万`;
}
