export const lerp = (from: number, to: number, share: number) => from + (to - from) * share;

/** A colour between two of the form `#RRGGBB`. */
export function mix(from: string, to: string, share: number): string {
  const part = Math.min(1, Math.max(0, share));
  const channels = [1, 3, 5].map((start) => {
    const [one, other] = [from, to].map((color) =>
      Number.parseInt(color.slice(start, start + 2), 16),
    );
    return Math.round(lerp(one, other, part))
      .toString(16)
      .padStart(2, '0');
  });
  return `#${channels.join('')}`;
}

const brightness = (color: string) =>
  [1, 3, 5].reduce((sum, start) => sum + Number.parseInt(color.slice(start, start + 2), 16), 0);

export const isDark = (color: string) => brightness(color) < 270;

/** For letters on a colour. */
export const inkOn = (color: string) => (brightness(color) < 440 ? '#F4F1EA' : '#3A3F47');
