import { repeat } from '../scenes/ground';
import { UPRIGHT } from './motion';

/** Where the camera stands above flat land: all in the units of the picture at a depth of `focus`. */
interface Eye {
  horizon: number;
  height: number;
  focus: number;
  /** Of the picture, if it isn't an upright one. */
  middle?: number;
}

export type Place = readonly [x: number, y: number, size: number];

/** Where a point of the land is in the picture, and how large things are there. */
export const see = (
  { horizon, height, focus, middle = UPRIGHT[0] / 2 }: Eye,
  x: number,
  depth: number,
  up = 0,
): Place => {
  const size = focus / depth;
  return [middle + x * size, horizon + (height - up) * size, size];
};

export const outline = (points: readonly (readonly [x: number, y: number, size?: number])[]) =>
  `M${points.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`;

/** Rows of a crop that run away from the camera; `turn` is how far it looks to their side. */
export function drawRows(eye: Eye, gap: number, count: number, color: string, turn = 0) {
  const [near, far] = [eye.focus * 0.3, eye.focus * 14];
  const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
  const at = (side: number, depth: number) =>
    see(eye, side / cos + (depth - eye.focus) * (sin / cos), depth);
  const rows = repeat(count, (index) => {
    const side = (index - (count - 1) / 2) * gap;
    const edge = gap * 0.25;
    return `${outline([at(side - edge, far), at(side + edge, far), at(side + edge, near), at(side - edge, near)])}z`;
  });
  return `<path fill="${color}" d="${rows}"/>`;
}
