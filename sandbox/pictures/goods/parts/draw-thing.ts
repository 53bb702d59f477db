/*
 * Turns solids into SVG, seen without perspective. The thing is scaled to tenths, turned to its
 * side and tilted towards the viewer; from then on z points at the viewer and is dropped when
 * drawing. Nothing hides by itself in SVG, so solids are sorted from far to near and painted over
 * each other, after their shadows. The bounds of the tilted solids decide the scale.
 */
import { mix } from '../colors';
import { drawPipe, type Flat, fitInto, hull, path } from '../outlines';
import { average, cross, dot, minus, type Point, unit } from '../vectors';
import {
  isTube,
  mapPoints,
  type Print,
  type Prism,
  pointsOf,
  type Thing,
  type Tube,
  turn,
} from './solids';

interface Face {
  corners: Point[];
  normal: Point;
}

/**
 * The first three corners give the normal, so they must not lie on one line and must run
 * counterclockwise as seen from outside. Otherwise the face counts as turned away and is not
 * drawn.
 */
const face = (corners: Point[]): Face => ({
  corners,
  normal: unit(cross(minus(corners[1], corners[0]), minus(corners[2], corners[1]))),
});

const sidesOf = ({ back, front }: Prism) =>
  back.map((point, index) => {
    const next = (index + 1) % back.length;
    return face([point, back[next], front[next], front[index]]);
  });
/**
 * The back is reversed so that its normal points outwards, and copied first because reverse would
 * change the solid itself.
 */
const endsOf = ({ back, front }: Prism) => [face(front), face([...back].reverse())];

interface Seen {
  solid: Prism | Tube;
  points: Point[];
  faces: Face[];
  depth: number;
}

/**
 * Tubes have no faces, so two tubes are never parted by a plane and keep their order by mean
 * depth.
 */
const see = (solid: Prism | Tube): Seen => {
  const points = pointsOf(solid);
  return {
    solid,
    points,
    faces: isTube(solid) ? [] : [...endsOf(solid), ...sidesOf(solid)],
    depth: average(points)[2],
  };
};

/**
 * The tolerance of half a tenth lets solids that touch still count as apart.
 */
const isBeyond = ({ corners, normal }: Face, points: Point[]) =>
  points.every((point) => dot(minus(point, corners[0]), normal) > -0.5);

/** Whether a plane between both has the first one on its far side. */
const isBehind = (far: Seen, near: Seen) =>
  far.faces.some((side) => side.normal[2] > 0.001 && isBeyond(side, near.points)) ||
  near.faces.some((side) => side.normal[2] < -0.001 && isBeyond(side, far.points));

/** The far ones first. */
function sortByDepth(solids: Thing) {
  const waiting = new Set(solids.map(see).sort((a, b) => a.depth - b.depth));
  const sorted: Seen[] = [];
  // Whatever lies behind a solid is added before it. The solid leaves `waiting` first, so a ring
  // of solids that each lie behind the next cannot recurse forever. If planes speak for both
  // orders, neither is forced. The loop below skips what was added on the way, as a Set does not
  // visit deleted entries.
  const add = (near: Seen) => {
    waiting.delete(near);
    for (const far of waiting) if (isBehind(far, near) && !isBehind(near, far)) add(far);
    sorted.push(near);
  };
  for (const next of waiting) add(next);
  return sorted.map(({ solid }) => solid);
}

/** Where the light comes from, for whoever looks. */
const LIGHT: Point = [-0.45, 0.74, 0.5];

/**
 * A light of 0.5 leaves the color as it is, 1 mixes in 27.5% white, 0 mixes in 25% dark, and below
 * -0.34 it gets no darker.
 */
function shade(color: string, normal: Point) {
  const light = dot(normal, LIGHT);
  if (light > 0.5) return mix(color, '#FFFFFF', (light - 0.5) * 0.55);
  return mix(color, '#0B0D12', Math.min(0.42, (0.5 - light) * 0.5));
}

const flatten = (points: Point[]) => points.map(([x, y]): Flat => [x, -y]);
/**
 * The hull fills dents, so only convex outlines keep their shape.
 */
const surround = (points: Point[]) => `${path(hull(flatten(points)))}z`;

const drawTube = ({ line, width, color }: Tube) => drawPipe(path(flatten(line)), 10 * width, color);

const fill = (color: string, points: Point[]) => `<path fill="${color}" d="${surround(points)}"/>`;

function drawPrism(solid: Prism) {
  const isSeen = ({ normal }: Face) => normal[2] > 0.001;
  const sides = sidesOf(solid).filter(isSeen);
  const ends = endsOf(solid).filter(isSeen);
  return [
    solid.isRound ? drawRoundSide(solid, sides) : drawFlatSides(solid, sides),
    ...ends.map(({ corners, normal }) => fill(shade(solid.color, normal), corners)),
    ...solid.prints.map(drawPrint),
  ].join('');
}

/** Each lighter side lies on the darker ones, so that no gaps show between them. */
function drawFlatSides({ color }: Prism, sides: Face[]) {
  const sorted = [...sides].sort((a, b) => dot(a.normal, LIGHT) - dot(b.normal, LIGHT));
  let last = -1;
  return sorted
    .map(({ normal }, index) => {
      const light = dot(normal, LIGHT);
      // A side hardly lighter than the last painted one keeps that one's color. With lights of
      // 0.1, 0.2 and 0.5 the first is painted under all three, the second is skipped and the third
      // is painted on top.
      if (light - last < 0.16) return '';
      last = light;
      return fill(
        shade(color, normal),
        sorted.slice(index).flatMap(({ corners }) => corners),
      );
    })
    .join('');
}

/** Its light changes from one edge to the other. */
function drawRoundSide({ color, back, front }: Prism, sides: Face[]) {
  if (sides.length === 0) return '';
  const [from, to] = [back, front].map((points) => average(points));
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  // At a right angle to the axis on the screen. If the axis points straight at the viewer, both
  // numbers are 0 and so is each place, which is why the divisions fall back to 1.
  const across = [(from[1] - to[1]) / length, (to[0] - from[0]) / length] as const;
  const placed = sides
    .map(({ corners, normal }) => {
      const [x, y] = average(corners);
      return { place: (x - from[0]) * across[0] + (y - from[1]) * across[1], normal };
    })
    .sort((a, b) => a.place - b.place);
  const [first, last] = [placed[0].place, placed[placed.length - 1].place];
  const edges = [first, last].flatMap((place) => [
    Math.round(from[0] + across[0] * place),
    Math.round(-from[1] - across[1] * place),
  ]);
  const id = `${color.slice(1)}_${edges.join('_')}`;
  const stops = [0, 0.2, 0.4, 0.7, 1].map((part) => {
    // Five samples stand for all sides: of nine sides, those at 0, 2, 3, 6 and 8.
    const { place, normal } = placed[Math.round(part * (placed.length - 1))];
    const offset = ((place - first) / (last - first || 1)).toFixed(2);
    return `<stop offset="${offset}" stop-color="${shade(color, normal)}"/>`;
  });
  const [x1, y1, x2, y2] = edges;
  return `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops.join('')}</linearGradient>${fill(
    `url(#${id})`,
    sides.flatMap(({ corners }) => corners),
  )}`;
}

function drawPrint({ middle, right, down, art }: Print) {
  // This shrinks as the print turns edge-on and is negative from behind, so such prints are left
  // out.
  if (cross(down, right)[2] < 5) return '';
  const matrix = [right[0], -right[1], down[0], -down[1], middle[0], -middle[1]];
  return `<g transform="matrix(${matrix.map((value) => value.toFixed(2)).join(' ')})">${art}</g>`;
}

const FLOOR_LIGHT: Point = [0.35, -1, -0.3];

/** From where a thing is seen, in degrees. */
interface Sight {
  side: number;
  above: number;
}

/** A thing on the floor with its shadow, as large as fits into a frame. */
export function drawThing(
  thing: Thing,
  { side, above }: Sight,
  frame: Parameters<typeof fitInto>[1],
): string {
  // In tenths, as outlines are.
  const turned = turn(
    mapPoints(thing, ([right, up, forward]) => [10 * right, 10 * up, 10 * forward]),
    'y',
    side,
  );
  const solids = turn(turned, 'x', above);
  // Flattened after the turn to the side but before the tilt, while the floor is still level. A
  // point 100 up lands 35 to the right and 30 further back.
  const shadow = turn(
    mapPoints(turned, ([right, up, forward]) => [
      right + FLOOR_LIGHT[0] * up,
      0,
      forward + FLOOR_LIGHT[2] * up,
    ]),
    'x',
    above,
  );
  const points = solids.flatMap(pointsOf);
  const [left, right] = [Math.min, Math.max].map((find) =>
    find(...points.map((point) => point[0])),
  );
  const [top, bottom] = [Math.min, Math.max].map((find) =>
    find(...points.map((point) => -point[1])),
  );
  // The opacity belongs to the group, so shadows that overlap do not get darker.
  return `<g transform="${fitInto({ left, right, top, bottom }, frame)}"><g fill="#2B241C" opacity=".15">${shadow.map(drawShadow).join('')}</g>
${sortByDepth(solids)
  .map((solid) => (isTube(solid) ? drawTube(solid) : drawPrism(solid)))
  .join('\n')}</g>`;
}

const drawShadow = (solid: Prism | Tube) =>
  isTube(solid)
    ? `<path fill="none" stroke="#2B241C" stroke-width="${(7 * solid.width).toFixed()}" d="${path(flatten(solid.line))}"/>`
    : `<path d="${surround(pointsOf(solid))}"/>`;
