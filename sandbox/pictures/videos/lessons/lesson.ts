import { drawTitle } from '../../covers/title';
import { type Clip, ease, fade, move } from '../motion';

export const INK = '#232832';
export const GRAY = '#8C949F';
export const ORANGE = '#C9652A';
export const BLUE = '#2F5D8C';
export const GREEN = '#3F7D58';

interface Lesson extends Clip {
  /** What is said above the drawing, and from when on. */
  captions: readonly (readonly [from: number, words: string])[];
}

/** How long words take to come or go. */
const TURN = 0.25;

/** On a plate, where it would be hard to read on what lies below. */
export const drawLabel = (words: string, x: number, y: number, color: string) => {
  const width = words.length * 18 + 8;
  return `<path fill="#F4F1EA" fill-opacity=".88" d="M${x - width / 2} ${y - 18}h${width}v25h${-width}z"/>${drawTitle(words, x + 1, y, 16, color)}`;
};

/** A drawing of 480 × 232 below the words that explain it: players lay their controls over the lower edge. */
export const teach = ({ captions, draw, ...clip }: Lesson): Clip => ({
  ...clip,
  draw(time) {
    const words = captions.map(([from, said], index) => {
      const until = captions[index + 1]?.[0] ?? clip.seconds + 1;
      const shown = (from ? ease((time - from) / TURN) : 1) - ease((time - until + TURN) / TURN);
      return fade(shown, drawTitle(said, 241, 25, 17, '#FFF'));
    });
    return `<path fill="#F4F1EA" d="M0 0h480v270H0z"/>${move(0, 38, draw(time))}<path fill="${INK}" d="M0 0h480v38H0z"/>${words.join('')}`;
  },
});

/** None where it would have no length. */
export function drawArrow(x: number, y: number, dx: number, dy: number, color: string) {
  const length = Math.hypot(dx, dy);
  if (length < 3) return '';
  const head = Math.min(13, length);
  const angle = (Math.atan2(dy, dx) * 180) / Math.PI;
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${angle.toFixed(1)})" fill="${color}"><path d="M0-2.500H${(length - head + 1).toFixed(1)}v5H0z"/><path d="M${length.toFixed(1)} 0l${-head}-7v14z"/></g>`;
}
