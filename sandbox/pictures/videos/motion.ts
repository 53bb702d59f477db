import { drawDrone, type TankColor } from '../drone-at-work';
import { repeat } from '../scenes/ground';

/** What fills an upright video, before it is drawn as large as its pixels. */
export const UPRIGHT = [270, 480] as const;
/** The same for a wide one that stands among the pictures of goods. */
export const WIDE = [480, 360] as const;
/** One that has a page to itself. */
export const FILM = [480, 270] as const;

export type Sound = 'birds' | 'rotors' | 'street' | 'water' | 'wind';

export interface Clip {
  seconds: number;
  draw: (time: number) => string;
  /** How loud each is, up to 1; a clip without any is silent. */
  sounds?: Partial<Record<Sound, number>>;
}

export interface Video extends Clip {
  /** When the picture is taken that stands for the video. */
  cover: number;
}

/** From 0 to 1, gently at both ends. */
export const ease = (part: number) => {
  const clamped = Math.min(1, Math.max(0, part));
  return clamped * clamped * (3 - 2 * clamped);
};

/** Back and forth, so often in a loop that goes from 0 to 1. */
export const sway = (part: number, times: number, size: number, start = 0) =>
  size * Math.sin(2 * Math.PI * (part * times + start));

export const move = (x: number, y: number, drawing: string, size = 1, turn = 0) => {
  const turned = turn ? ` rotate(${turn.toFixed(2)})` : '';
  const sized = size === 1 ? '' : ` scale(${size.toFixed(3)})`;
  return `<g transform="translate(${x.toFixed(2)} ${y.toFixed(2)})${turned}${sized}">${drawing}</g>`;
};

export const fade = (opacity: number, drawing: string) =>
  opacity > 0.01 ? `<g opacity="${Math.min(1, opacity).toFixed(2)}">${drawing}</g>` : '';

const JOIN = 0.6;
/** For what doesn't end as it begins: its last moments already show the next start. */
export const joinEnds = (seconds: number, draw: Video['draw']) => (time: number) => {
  const begun = time - seconds + JOIN;
  return begun > 0 ? draw(time) + fade(begun / JOIN, draw(time - seconds)) : draw(time);
};

const WING_LINE = /d="M(\S+) (\S+)L(\S+) (\S+)" stroke="#5F636A"/g;

/** Its rotors turn so fast that each picture finds them elsewhere. */
export function drawFlight(
  tank: TankColor,
  time: number,
  ...place: [x: number, y: number, scale: number, tilt?: number]
) {
  let rotor = 0;
  return drawDrone(tank, ...place).replace(WING_LINE, (_line, ...ends: string[]) => {
    const [x1, y1, x2, y2] = ends.map(Number);
    const [x, y, length] = [(x1 + x2) / 2, (y1 + y2) / 2, Math.abs(x2 - x1) / 2];
    const angle = time * 47 * (rotor % 2 ? 1 : -1) + rotor++;
    const [dx, dy] = [length * Math.cos(angle), length * 0.28 * Math.sin(angle)];
    return `d="M${x - dx} ${y - dy}L${x + dx} ${y + dy}" stroke="#5F636A"`;
  });
}

/** What repeats along the way, seen from something that passes it and has come so far. */
export const pass = (way: number, period: number, y: number, drawing: string, width = 480) =>
  repeat(Math.ceil(width / period) + 2, (index) =>
    move((index - 1) * period - (way % period), y, drawing),
  );

export function drawSpray(time: number, x: number, y: number) {
  const drops = repeat(42, (index) => {
    const fall = (time * 1.9 + index * 0.381) % 1;
    const spread = ((index * 29) % 83) - 41;
    const [left, top] = [x + spread * (0.7 + fall * 0.9) - fall * fall * 46, y + fall * 104];
    return `<circle cx="${left.toFixed(1)}" cy="${top.toFixed(1)}" r="${1 + (index % 3) * 0.5}" fill-opacity="${(1 - fall * 0.8).toFixed(2)}"/>`;
  });
  const fans = [-34, 0, 34]
    .map((side) => `<path fill-opacity=".34" d="M${x + side} ${y}q-10 50-62 106q34 14 72 0z"/>`)
    .join('');
  return `<g fill="#FFF">${fans}${drops}</g>`;
}
