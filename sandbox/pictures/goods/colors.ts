export const lerp = (from: number, to: number, share: number) => from + (to - from) * share;

/** Of a colour of the form `#RRGGBB`. */
const channels = (color: string) =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

export function mix(from: string, to: string, share: number): string {
  const part = Math.min(1, Math.max(0, share));
  const other = channels(to);
  const mixed = channels(from).map((value, index) => Math.round(lerp(value, other[index], part)));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** No eye tells them apart on a small thing. */
export function areAlike(one: string, other: string): boolean {
  const values = channels(other);
  return channels(one).every((value, index) => Math.abs(value - values[index]) < 6);
}

const brightness = (color: string) => channels(color).reduce((sum, value) => sum + value);

export const isDark = (color: string) => brightness(color) < 270;

/** For letters on a colour. */
export const inkOn = (color: string) => (brightness(color) < 440 ? '#F4F1EA' : '#3A3F47');
