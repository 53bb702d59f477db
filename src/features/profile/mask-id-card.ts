/** Leaves only both ends of an ID card's number readable. */
export function maskIdCard(text: string): string {
  if (text.length < 8) return text;
  return `${text.slice(0, 4)} **** **** **** ${text.slice(-4)}`;
}
