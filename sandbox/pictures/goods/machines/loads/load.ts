import type { Point } from '../../vectors';
import { ring, type Stage } from '../stage';
import type { Style } from '../style';

/** What a machine carries beneath. */
export interface Load {
  /** How high the body is above the ground. */
  height: number;
  /** Half the room that it takes between the legs. */
  room: readonly [wide: number, long: number];
  /** Draws it below the body's middle. */
  draw: (stage: Stage, style: Style, height: number) => void;
  /** How much of it a picture shows from near by, and how far from its middle. */
  closeUp: readonly [wide: number, right: number];
  /** It hangs in the air over its load. */
  hovers?: boolean;
}

export const MILK = '#E9EBE6';
export const STEEL = '#B9BEC5';

interface Shape {
  /** Width and length at size 1. */
  wide?: number;
  long?: number;
  /** How much of a box it is, as in `ring`. */
  power?: number;
  count?: number;
}

/** A standing body: its size at each height. */
export const barrel = (
  [x, y]: readonly [x: number, y: number],
  heights: number[],
  sizes: number[],
  { wide = 1, long = wide, power = 2, count = 24 }: Shape = {},
) =>
  heights.map((height, index) =>
    ring([x, y, height], wide * sizes[index], long * sizes[index], power, count),
  );

/** The bottom and the top of a box that stands on a point. */
export function cuboid([x, y, z]: Point, wide: number, long: number, high: number) {
  const at = (height: number): Point[] => [
    [x - wide, y - long, height],
    [x + wide, y - long, height],
    [x + wide, y + long, height],
    [x - wide, y + long, height],
  ];
  return [at(z), at(z + high)] as const;
}
