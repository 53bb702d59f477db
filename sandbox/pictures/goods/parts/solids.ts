import type { Point } from '../vectors';

export type Outline = (readonly [x: number, y: number])[];

/** Something flat on a solid, drawn around its middle in the solid's measures. */
export interface Print {
  middle: Point;
  right: Point;
  down: Point;
  art: string;
}

/**
 * An outline that runs from one end to the other; it has no dents. Solids are measured to the right,
 * up, and towards whoever looks from the front.
 */
export interface Prism {
  back: Point[];
  front: Point[];
  color: string;
  isRound?: boolean;
  prints: Print[];
}

/** A hose, a cable or a bent rod. */
export interface Tube {
  line: Point[];
  width: number;
  color: string;
}

export type Thing = (Prism | Tube)[];

export const isTube = (solid: Prism | Tube): solid is Tube => 'line' in solid;

const circle = (radius: number, count = radius > 30 ? 36 : radius > 12 ? 20 : 12): Outline =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI;
    return [radius * Math.cos(angle), radius * Math.sin(angle)];
  });

export const roundedCorners = (width: number, height: number, radius: number): Outline =>
  [0, 1, 2, 3].flatMap((corner) =>
    [0, 30, 60, 90].map((step) => {
      const angle = ((corner * 90 + step) * Math.PI) / 180;
      const [x, y] = [corner === 0 || corner === 3 ? 1 : -1, corner < 2 ? 1 : -1];
      return [
        x * (width / 2 - radius) + radius * Math.cos(angle),
        y * (height / 2 - radius) + radius * Math.sin(angle),
      ] as const;
    }),
  );

/** From the back to the front, around 0; `taper` makes the front end smaller. */
function prism(outline: Outline, depth: number, color: string, taper = 1): Prism {
  return {
    back: outline.map(([x, y]) => [x, y, -depth / 2]),
    front: outline.map(([x, y]) => [x * taper, y * taper, depth / 2]),
    color,
    prints: [],
  };
}

interface Faces {
  front?: string;
  back?: string;
  top?: string;
  left?: string;
  right?: string;
}

/** Stands on 0; its corners are round when seen from the front. */
export function box(
  [width, height, depth]: Point,
  color: string,
  { front, back, top, left, right }: Faces = {},
  radius = 5,
): Thing {
  const solid = prism(roundedCorners(width, height, radius), depth, color);
  const faces: [string | undefined, Point, Point, Point][] = [
    [front, [0, 0, depth / 2], [1, 0, 0], [0, -1, 0]],
    [back, [0, 0, -depth / 2], [-1, 0, 0], [0, -1, 0]],
    [top, [0, height / 2, 0], [1, 0, 0], [0, 0, 1]],
    [left, [-width / 2, 0, 0], [0, 0, 1], [0, -1, 0]],
    [right, [width / 2, 0, 0], [0, 0, -1], [0, -1, 0]],
  ];
  const prints = faces.flatMap(([art, middle, x, y]) =>
    art ? [{ art, middle, right: x, down: y }] : [],
  );
  return move([{ ...solid, prints }], 0, height / 2);
}

/** An outline that lies on 0 and rises; `taper` makes its upper end smaller, and `top` is drawn there. */
export function rise(outline: Outline, height: number, color: string, taper = 1, top = ''): Thing {
  const solid = prism(outline, height, color, taper);
  const print: Print = { art: top, middle: [0, 0, height / 2], right: [1, 0, 0], down: [0, -1, 0] };
  return move(turn([{ ...solid, prints: top ? [print] : [] }], 'x', -90), 0, height / 2);
}

/** Stands on 0. */
export const rod = (radius: number, height: number, color: string, taper = 1, top = ''): Thing =>
  rise(circle(radius), height, color, taper, top).map((solid) => ({ ...solid, isRound: true }));

export const tube = (line: Point[], width: number, color: string): Thing => [
  { line, width, color },
];

/** A straight one. */
export const bar = (from: Point, to: Point, width: number, color: string): Thing =>
  tube([from, to], width, color);

/** Its points lie flat, around 0. */
export const ring = (radius: number, width: number, color: string): Thing =>
  tube(
    [...circle(radius, 36), [radius, 0] as const].map(([x, z]) => [x, 0, z]),
    width,
    color,
  );

export const mapPoints = (thing: Thing, place: (point: Point) => Point, direct = place): Thing =>
  thing.map((solid) =>
    isTube(solid)
      ? { ...solid, line: solid.line.map(place) }
      : {
          ...solid,
          back: solid.back.map(place),
          front: solid.front.map(place),
          prints: solid.prints.map((print) => ({
            ...print,
            middle: place(print.middle),
            right: direct(print.right),
            down: direct(print.down),
          })),
        },
  );

export const move = (thing: Thing, right: number, up = 0, forward = 0): Thing =>
  mapPoints(
    thing,
    ([x, y, z]) => [x + right, y + up, z + forward],
    (direction) => direction,
  );

export function turn(thing: Thing, axis: 'x' | 'y' | 'z', degrees: number): Thing {
  const sin = Math.sin((degrees * Math.PI) / 180);
  const cos = Math.cos((degrees * Math.PI) / 180);
  return mapPoints(thing, ([x, y, z]) => {
    if (axis === 'x') return [x, y * cos - z * sin, y * sin + z * cos];
    if (axis === 'y') return [x * cos + z * sin, y, z * cos - x * sin];
    return [x * cos - y * sin, x * sin + y * cos, z];
  });
}

export const scale = (thing: Thing, factor: number): Thing =>
  mapPoints(thing, ([x, y, z]) => [factor * x, factor * y, factor * z]).map((solid) =>
    isTube(solid) ? { ...solid, width: factor * solid.width } : solid,
  );

export const pointsOf = (solid: Prism | Tube) =>
  isTube(solid) ? solid.line : [...solid.back, ...solid.front];

/** How much room a thing takes. */
export function measure(thing: Thing) {
  const points = thing.flatMap(pointsOf);
  const [width, height, depth] = ([0, 1, 2] as const).map((axis) => {
    const places = points.map((point) => point[axis]);
    return Math.max(...places) - Math.min(...places);
  });
  return { width, height, depth };
}
