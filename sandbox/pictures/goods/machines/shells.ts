import { between, type Point } from '../vectors';
import { refine, ring, type Stage } from './stage';
import { CARBON, type Style } from './style';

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
// biome-ignore format: one shell a line.
export const SHELLS: readonly Shell[] = [
  // An egg.
  { power: 2.3, wide: 1, long: 1.08, profile: [[-11, 0.62], [-8, 0.86], [-3, 0.98], [2, 1], [7, 0.95], [11, 0.85], [14, 0.72], [16.5, 0.54], [18, 0.32], [18.6, 0.12]] },
  // A case with bevelled edges.
  { power: 7, wide: 0.94, long: 1, profile: [[-11, 0.84], [-8, 0.96], [-7, 1], [7, 1], [8, 0.98], [13, 0.8], [14, 0.76]] },
  // A helmet that leans back.
  { power: 3, wide: 0.96, long: 1.16, profile: [[-11, 0.76], [-8, 0.92], [-3, 1], [1, 1], [5, 0.9, 0.06], [9, 0.78, 0.13], [13, 0.65, 0.2], [16.5, 0.5, 0.26], [18.5, 0.36, 0.3]] },
  // A flat disc with a dome.
  { power: 2, wide: 1.08, long: 1.08, profile: [[-9, 0.7], [-5, 0.94], [-1, 1], [3, 1], [5, 0.94], [6, 0.66], [10, 0.63], [13.5, 0.54], [16, 0.38], [17, 0.18]] },
  // A long one with a ridge.
  { power: 3.6, wide: 0.8, long: 1.3, profile: [[-11, 0.8], [-8, 0.95], [-4, 1], [4, 1], [7, 0.95], [11, 0.78], [14, 0.6], [16, 0.56], [17, 0.5]] },
];

/** Stands around a point; `size` is half its width. */
export const shellRings = ({ power, wide, long, profile }: Shell, [x, y, z]: Point, size: number) =>
  refine(
    profile.map(([height, share, back = 0]) => {
      const middle: Point = [x, y + back * size * 1.1 * long, z + height];
      return ring(middle, size * wide * share, size * 1.1 * long * share, power, 28);
    }),
  );

/** How far its edge is from its middle in a direction. */
export function shellReach({ power, wide, long }: Shell, size: number, angle: number) {
  const radians = (angle * Math.PI) / 180;
  const across = Math.abs(Math.cos(radians) / wide) ** power;
  const along = Math.abs(Math.sin(radians) / (1.1 * long)) ** power;
  return size / (across + along) ** (1 / power);
}

export function drawShell(stage: Stage, style: Style, rings: Point[][]) {
  const { look, dice } = style;
  const [body, detail] = look.colors;
  const last = rings.length - 1;
  const [belt, crown] = [Math.round(last * 0.4), Math.round(last * 0.74)];
  const livery = dice[0] % 5;
  stage.loft(
    rings,
    (layer) => {
      if (layer < last * 0.2) return CARBON;
      if (livery === 1 && layer >= crown) return detail;
      return livery === 2 && layer < belt ? detail : body;
    },
    0.4,
  );
  if (livery === 3) {
    for (const side of [6, 20]) stage.patch(rings, [belt, last], [side, side + 2], detail);
  }
  if (livery === 4) {
    for (const side of [4, 9, 18, 23]) {
      stage.patch(rings, [belt, last - 2], [side, side + 1], detail);
    }
  }
  // What it sees with.
  const eye = Math.round(last * 0.25);
  stage.patch(rings, [eye, eye + 3], [20, 22], '#1B1D22');
  drawWear(stage, style, rings);
}

/** Scratches, and a sticker over the worst of them. */
export function drawWear(stage: Stage, { look, marks }: Style, rings: Point[][]) {
  const wear = look.wear ?? 0;
  const last = rings.length - 1;
  const scale = rings[0].length / 28;
  const scratches = Array.from({ length: wear * 4 }, (_, index): [Point, Point] => {
    const layer = Math.round(last * 0.3) + (marks[index] % Math.round(last * 0.5));
    const place = Math.round((17 + (marks[index + 2] % 10)) * scale);
    const [from, next] = [rings[layer][place], rings[layer + 1][place + 1]];
    return [from, between(from, next, 0.5 + (marks[index + 1] % 4) / 4)];
  });
  stage.lines(scratches, '#F4F1EA', 0.7, ' stroke-opacity=".7"');
  if (wear > 1) {
    const layer = Math.round(last * 0.45);
    const place = Math.round(24 * scale);
    stage.patch(
      rings,
      [layer, layer + 3],
      [place, place + 2],
      marks[3] % 2 ? '#E9C14A' : '#F4F1EA',
    );
  }
}
