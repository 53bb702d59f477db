import { between, type Point, ring } from './stage';

/** A shell from its bottom to its top: height, size, and how far it has moved to the back. */
type Profile = readonly (readonly [height: number, size: number, back?: number])[];

export interface Shell {
  /** The higher, the more it is a box. */
  power: number;
  /** Width and length beside those of the others. */
  wide: number;
  long: number;
  profile: Profile;
}

/** Each brand keeps to one of them. */
export const SHELLS: readonly Shell[] = [
  // An egg.
  {
    power: 2.3,
    wide: 1,
    long: 1.08,
    profile: [
      [-11, 0.62],
      [-8, 0.86],
      [-3, 0.98],
      [2, 1],
      [7, 0.95],
      [11, 0.85],
      [14, 0.72],
      [16.5, 0.54],
      [18, 0.32],
      [18.6, 0.12],
    ],
  },
  // A case with bevelled edges.
  {
    power: 7,
    wide: 0.94,
    long: 1,
    profile: [
      [-11, 0.84],
      [-8, 0.96],
      [-7, 1],
      [7, 1],
      [8, 0.98],
      [13, 0.8],
      [14, 0.76],
    ],
  },
  // A helmet that leans back.
  {
    power: 3,
    wide: 0.96,
    long: 1.16,
    profile: [
      [-11, 0.76],
      [-8, 0.92],
      [-3, 1],
      [1, 1],
      [5, 0.9, 0.06],
      [9, 0.78, 0.13],
      [13, 0.65, 0.2],
      [16.5, 0.5, 0.26],
      [18.5, 0.36, 0.3],
    ],
  },
  // A flat disc with a dome.
  {
    power: 2,
    wide: 1.08,
    long: 1.08,
    profile: [
      [-9, 0.7],
      [-5, 0.94],
      [-1, 1],
      [3, 1],
      [5, 0.94],
      [6, 0.66],
      [10, 0.63],
      [13.5, 0.54],
      [16, 0.38],
      [17, 0.18],
    ],
  },
  // A long one with a ridge.
  {
    power: 3.6,
    wide: 0.8,
    long: 1.3,
    profile: [
      [-11, 0.8],
      [-8, 0.95],
      [-4, 1],
      [4, 1],
      [7, 0.95],
      [11, 0.78],
      [14, 0.6],
      [16, 0.56],
      [17, 0.5],
    ],
  },
];

export function shellRings(
  { power, wide, long, profile }: Shell,
  [x, y, z]: Point,
  width: number,
  length: number,
) {
  const rings = profile.map(([height, size, back = 0]) =>
    ring(
      [x, y + back * length * long, z + height],
      width * wide * size,
      length * long * size,
      power,
      28,
    ),
  );
  return refine(rings);
}

/** Twice as many rings, so that no layer of the light can be told from the next. */
export const refine = (rings: Point[][]) =>
  rings.flatMap((points, index) => {
    const [before, next, after] = [rings[index - 1], rings[index + 1], rings[index + 2]];
    if (!next) return [points];
    const middle = points.map((point, place) => {
      const half = between(point, next[place], 0.5);
      if (!before || !after) return half;
      // Where the outline bends, its middle lies outside the straight line.
      const outer = between(before[place], after[place], 0.5);
      return between(half, outer, -0.125);
    });
    return [points, middle];
  });
