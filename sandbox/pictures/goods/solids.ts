/*
 * Models things as lists of prisms and tubes and draws them as SVG without any 3D library.
 * Builders such as box, rod and ring make solids standing on or lying around 0; move, turn and
 * enlarge return changed copies, so a thing can be reused. drawThing turns the thing towards the
 * viewer, after which z is the nearness and is dropped in drawing, without perspective. It then
 * sorts the solids from far to near and paints them over each other. Heights grow upwards in the
 * model and are negated only where SVG is written.
 */
import { mix } from './colors';

/** To the right, up, and towards whoever looks from the front. */
export type Point = readonly [x: number, y: number, z: number];
/**
 * Points run counterclockwise as seen from the front. The normals of all faces are worked out from
 * this order, so a reversed outline would show its inside.
 */
export type Outline = (readonly [x: number, y: number])[];

/** Something flat on a solid, drawn around its middle in the solid's measures. */
interface Print {
  middle: Point;
  /**
   * This and down are directions, not places: turning and enlarging change them, moving does not.
   */
  right: Point;
  down: Point;
  art: string;
}

/** An outline that runs from one end to the other; it has no dents. */
interface Prism {
  /**
   * Has as many points as the front, and the same index means the same corner; the sides are built
   * from these pairs.
   */
  back: Point[];
  front: Point[];
  color: string;
  /**
   * Picks one gradient across all sides instead of flat, separate tones.
   */
  isRound?: boolean;
  prints: Print[];
}

/** A hose, a cable or a bent rod. */
interface Tube {
  line: Point[];
  width: number;
  color: string;
}

export type Thing = (Prism | Tube)[];

const isTube = (solid: Prism | Tube): solid is Tube => 'line' in solid;

/**
 * More corners for larger circles: a radius of 12 gets 12, one of 30 gets 20 and one of 31 gets
 * 36. The first point is not repeated at the end.
 */
const circle = (radius: number, count = radius > 30 ? 36 : radius > 12 ? 20 : 12): Outline =>
  Array.from({ length: count }, (_, index) => {
    const angle = (index / count) * 2 * Math.PI;
    return [radius * Math.cos(angle), radius * Math.sin(angle)];
  });

/**
 * Four points for each corner, sixteen in all, starting at the right and going counterclockwise.
 * For 100 by 60 with a radius of 5, the first corner runs from 50, 25 to 45, 30. The radius must
 * not be more than half the shorter side, or the corners would cross.
 */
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
  // For each face its middle, and which way is right and down for someone looking straight at it.
  // Down crossed with right has to point out of the solid, because drawPrint uses that to tell
  // whether the face can be seen; hence the back has its right at -x.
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
  // The prism is centered on 0, so half its height lifts the base to 0.
  return move([{ ...solid, prints }], 0, height / 2);
}

/** An outline that lies on 0 and rises; `taper` makes its upper end smaller, and `top` is drawn there. */
export function rise(outline: Outline, height: number, color: string, taper = 1, top = ''): Thing {
  const solid = prism(outline, height, color, taper);
  // Placed on the front end, which the turn by -90 degrees makes the upper one. Down then points
  // towards the viewer.
  const print: Print = { art: top, middle: [0, 0, height / 2], right: [1, 0, 0], down: [0, -1, 0] };
  return move(turn([{ ...solid, prints: top ? [print] : [] }], 'x', -90), 0, height / 2);
}

/** Stands on 0. */
export const rod = (radius: number, height: number, color: string, taper = 1, top = ''): Thing =>
  rise(circle(radius), height, color, taper, top).map((solid) => ({ ...solid, isRound: true }));

export const tube = (line: Point[], width: number, color: string): Thing => [
  { line, width, color },
];

/** Its points lie flat, around 0. */
export const ring = (radius: number, width: number, color: string): Thing =>
  tube(
    [...circle(radius, 36), [radius, 0] as const].map(([x, z]) => [x, 0, z]),
    width,
    color,
  );

/**
 * Copies a thing with all its points replaced. Directions of prints go through `direct`, which is
 * the same function unless given: right for turning and enlarging, but a move has to pass one that
 * leaves them alone, or the art would be distorted.
 */
const mapPoints = (thing: Thing, place: (point: Point) => Point, direct = place): Thing =>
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

/**
 * Turns around an axis through 0, not through the thing's own middle: turn first and then move to
 * turn it on the spot, move first to swing it around 0. More than 0 degrees brings the front to
 * the right around y, tips the top forward around x, and goes counterclockwise around z.
 */
export function turn(thing: Thing, axis: 'x' | 'y' | 'z', degrees: number): Thing {
  const sin = Math.sin((degrees * Math.PI) / 180);
  const cos = Math.cos((degrees * Math.PI) / 180);
  return mapPoints(thing, ([x, y, z]) => {
    if (axis === 'x') return [x, y * cos - z * sin, y * sin + z * cos];
    if (axis === 'y') return [x * cos + z * sin, y, z * cos - x * sin];
    return [x * cos - y * sin, x * sin + y * cos, z];
  });
}

/**
 * The width of a tube is a plain number that mapPoints does not touch, so it is multiplied
 * separately.
 */
export const enlarge = (thing: Thing, factor: number): Thing =>
  mapPoints(thing, ([x, y, z]) => [x * factor, y * factor, z * factor]).map((solid) =>
    isTube(solid) ? { ...solid, width: solid.width * factor } : solid,
  );

const subtract = (a: Point, b: Point): Point => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
const dot = (a: Point, b: Point) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
const cross = (a: Point, b: Point): Point => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];

/**
 * Corners run counterclockwise when seen from outside, and the normal points outwards with a
 * length of 1.
 */
interface Face {
  corners: Point[];
  normal: Point;
}

function face(corners: Point[]): Face {
  // Only the first three corners count, so they must not lie on one line.
  const normal = cross(subtract(corners[1], corners[0]), subtract(corners[2], corners[1]));
  // When corners coincide the length is 0; dividing by 1 instead keeps the normal at 0 rather than
  // NaN, and such a face counts as not seen.
  const length = Math.hypot(...normal) || 1;
  return { corners, normal: [normal[0] / length, normal[1] / length, normal[2] / length] };
}

const sidesOf = ({ back, front }: Prism) =>
  back.map((point, index) => {
    const next = (index + 1) % back.length;
    return face([point, back[next], front[next], front[index]]);
  });
/**
 * The back is reversed so that its normal points backwards, on a copy because reverse changes the
 * list itself.
 */
const endsOf = ({ back, front }: Prism) => [face(front), face([...back].reverse())];
/**
 * An empty list would give NaN.
 */
const average = (points: Point[]): Point => {
  const sum = (axis: 0 | 1 | 2) => points.reduce((total, point) => total + point[axis], 0);
  return [sum(0) / points.length, sum(1) / points.length, sum(2) / points.length];
};
const pointsOf = (solid: Prism | Tube) =>
  isTube(solid) ? solid.line : [...solid.back, ...solid.front];

interface Seen {
  solid: Prism | Tube;
  points: Point[];
  faces: Face[];
  depth: number;
}

/**
 * Points and faces are worked out once here, since sorting compares many pairs. A tube has no
 * faces, so its order comes from the faces of the other solid or from its mean depth.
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
 * The small tolerance lets solids that touch, such as a box standing on another, still count as
 * parted by the face between them.
 */
const isBeyond = ({ corners, normal }: Face, points: Point[]) =>
  points.every((point) => dot(subtract(point, corners[0]), normal) > -0.05);

/** Whether a plane between both has the first one on its far side. */
const isBehind = (far: Seen, near: Seen) =>
  far.faces.some((side) => side.normal[2] > 0.001 && isBeyond(side, near.points)) ||
  near.faces.some((side) => side.normal[2] < -0.001 && isBeyond(side, far.points));

/** The far ones first. */
function sortByDepth(solids: Thing) {
  // Sorted by mean depth first, which settles the order of solids that no face separates.
  const waiting = new Set(solids.map(see).sort((a, b) => a.depth - b.depth));
  const sorted: Seen[] = [];
  // Before a solid is placed, all those still waiting behind it are placed. With A at depth -5 and
  // B at -3 but behind A, adding A first adds B, giving B, A. The solid leaves the waiting ones
  // before the loop, so that a ring of solids overlapping each other ends instead of recursing
  // forever. Pairs that seem to be behind each other both ways are left to the depth.
  const add = (near: Seen) => {
    waiting.delete(near);
    for (const far of waiting) if (isBehind(far, near) && !isBehind(near, far)) add(far);
    sorted.push(near);
  };
  // A Set skips what was deleted during the loop, so solids placed by the recursion are not placed
  // twice.
  for (const next of waiting) add(next);
  return sorted.map(({ solid }) => solid);
}

/** Where the light comes from, for whoever looks. */
const LIGHT: Point = [-0.45, 0.74, 0.5];

/**
 * A light of 0.5, as on a face turned straight to the viewer, leaves the color as it is. A level
 * top has 0.74 and gets 0.132 of white; darkening stops at 0.42, reached at a light of -0.34.
 */
function shade(color: string, normal: Point) {
  const light = dot(normal, LIGHT);
  if (light > 0.5) return mix(color, '#FFFFFF', (light - 0.5) * 0.55);
  return mix(color, '#0B0D12', Math.min(0.42, (0.5 - light) * 0.5));
}

const round = (value: number) => Math.round(value * 10) / 10;
/**
 * Pairs that follow the first one after M are read as lines. The path stays open, so filled shapes
 * add the z themselves.
 */
const toPath = (points: Point[]) =>
  `M${points.map(([x, y]) => `${round(x)} ${round(-y)}`).join(' ')}`;

/** The line around points, as seen. */
function surround(points: Point[]) {
  // The convex outline in two halves: once from left to right for the lower edge, then back for
  // the upper one. The copy protects the caller's list from being sorted.
  const sorted = [...points].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (all: Point[]) => {
    const line: Point[] = [];
    for (const point of all) {
      while (line.length > 1) {
        const [a, b] = line.slice(-2);
        // Keeps b only where the line turns left at it. For 0, 0 then 1, 0 then 2, 0 the result is
        // 0, so the middle point is dropped as needless.
        if ((b[0] - a[0]) * (point[1] - a[1]) - (b[1] - a[1]) * (point[0] - a[0]) > 0.01) break;
        line.pop();
      }
      line.push(point);
    }
    // The last point is the first one of the other half.
    return line.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.reverse())];
}

/**
 * A dark line at full width with a lighter, thinner one on top, shifted left and up to where the
 * light comes from: for a width of 10 it is 4.5 wide and shifted by -1 and -2.
 */
function drawTube({ line, width, color }: Tube) {
  const path = toPath(line);
  const lit = width / 5;
  return `<g fill="none" stroke-linecap="round" stroke-linejoin="round"><path stroke="${mix(color, '#0B0D12', 0.25)}" stroke-width="${round(width)}" d="${path}"/>
<path stroke="${mix(color, '#FFFFFF', 0.12)}" stroke-width="${round(width * 0.45)}" transform="translate(${round(-lit / 2)} ${round(-lit)})" d="${path}"/></g>`;
}

const fill = (color: string, points: Point[]) => `<path fill="${color}" d="${toPath(points)}z"/>`;

/**
 * Only faces turned to the viewer are drawn. The outline filled for the sides can reach over the
 * end, so the ends have to come after the sides, and the prints after both.
 */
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
  // From dark to light. Each fill covers its own side and all lighter ones, which are then painted
  // over it.
  const sorted = [...sides].sort((a, b) => dot(a.normal, LIGHT) - dot(b.normal, LIGHT));
  let last = -1;
  return sorted
    .map(({ normal }, index) => {
      const light = dot(normal, LIGHT);
      // Sides almost as bright as the last one painted keep its tone: of 0.1, 0.2 and 0.5, the
      // second is skipped and the third painted.
      if (light - last < 0.16) return '';
      last = light;
      return fill(
        shade(color, normal),
        surround(sorted.slice(index).flatMap(({ corners }) => corners)),
      );
    })
    .join('');
}

/** Its light changes from one edge to the other. */
function drawRoundSide({ color, back, front }: Prism, sides: Face[]) {
  // Seen exactly from an end, a straight rod shows no sides.
  if (sides.length === 0) return '';
  const [from, to] = [back, front].map((points) => average(points));
  const length = Math.hypot(to[0] - from[0], to[1] - from[1]) || 1;
  // A direction on the screen at right angles to the axis, with a length of 1. The place of each
  // side along it tells where its tone belongs in the gradient.
  const across = [(from[1] - to[1]) / length, (to[0] - from[0]) / length] as const;
  const placed = sides
    .map(({ corners, normal }) => {
      const [x, y] = average(corners);
      return { place: (x - from[0]) * across[0] + (y - from[1]) * across[1], normal };
    })
    .sort((a, b) => a.place - b.place);
  const [first, last] = [placed[0].place, placed[placed.length - 1].place];
  const edges = [first, last].flatMap((place) => [
    round(from[0] + across[0] * place),
    round(-from[1] - across[1] * place),
  ]);
  // Gradients are found by id across the whole page, so the id holds the color and both edges to
  // keep different rods apart. The color has to start with #, which is cut off.
  const id = `${color.slice(1)}_${edges.join('_')}`;
  // Five samples stand for all sides: of 18 they take the indexes 0, 3, 7, 12 and 17.
  const stops = [0, 0.2, 0.4, 0.7, 1].map((part) => {
    const { place, normal } = placed[Math.round(part * (placed.length - 1))];
    const offset = ((place - first) / (last - first || 1)).toFixed(2);
    return `<stop offset="${offset}" stop-color="${shade(color, normal)}"/>`;
  });
  const [x1, y1, x2, y2] = edges;
  return `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stops.join('')}</linearGradient>${fill(
    `url(#${id})`,
    surround(sides.flatMap(({ corners }) => corners)),
  )}`;
}

function drawPrint({ middle, right, down, art }: Print) {
  // Skips art that faces away or is seen almost from its edge.
  if (cross(down, right)[2] < 0.05) return '';
  // The images of right and down are the columns of the matrix, with the heights negated for the
  // screen. A front seen straight on gives 1, 0, 0, 1, so its art stays upright.
  const matrix = [right[0], -right[1], down[0], -down[1]].map((value) => value.toFixed(3));
  return `<g transform="matrix(${matrix} ${round(middle[0])} ${round(-middle[1])})">${art}</g>`;
}

/**
 * How far a shadow shifts for each unit of height: a point 100 up falls 35 to the right and 30
 * back.
 */
const FLOOR_LIGHT: Point = [0.35, -1, -0.3];

/** How much room a thing takes. */
export function measure(thing: Thing) {
  // Counts the points alone, without the width of tubes. An empty thing has no sensible size and
  // gives -Infinity.
  const points = thing.flatMap(pointsOf);
  const [width, height, depth] = ([0, 1, 2] as const).map((axis) => {
    const places = points.map((point) => point[axis]);
    return Math.max(...places) - Math.min(...places);
  });
  return { width, height, depth };
}

/** From where a thing is seen, in degrees. */
interface Sight {
  side: number;
  above: number;
}

/** A thing on the floor with its shadow, as large as fits into a frame. */
export function drawThing(
  thing: Thing,
  { side, above }: Sight,
  [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
): string {
  // Around the upright axis first and tilted afterwards, so that the floor stays level from left
  // to right.
  const turned = turn(thing, 'y', side);
  const solids = turn(turned, 'x', above);
  // Made from the thing before the tilt, while the second number is still the height above the
  // floor. It is pressed flat onto 0 and then tilted like the thing itself.
  const shadow = turn(
    mapPoints(turned, ([right, up, forward]) => [
      right + FLOOR_LIGHT[0] * up,
      0,
      forward + FLOOR_LIGHT[2] * up,
    ]),
    'x',
    above,
  );
  // Only the points of the thing decide the scale; the shadow and half the width of tubes may
  // reach out of the frame.
  const points = solids.flatMap(pointsOf);
  const [left, right] = [Math.min, Math.max].map((find) =>
    find(...points.map((point) => point[0])),
  );
  const [top, bottom] = [Math.min, Math.max].map((find) =>
    find(...points.map((point) => -point[1])),
  );
  // The tighter direction wins: 200 by 100 in a frame of 290 by 280 is scaled by 1.45, and the
  // room left over is split evenly above and below. The thing needs some width and height, or this
  // divides by 0.
  const scale = Math.min(width / (right - left), height / (bottom - top));
  const place = [
    x + width / 2 - ((left + right) / 2) * scale,
    y + height / 2 - ((top + bottom) / 2) * scale,
  ];
  // The opacity belongs to the group, so shadows that overlap do not get darker.
  return `<g transform="translate(${place.map(round)}) scale(${scale.toFixed(3)})"><g fill="#2B241C" opacity=".15">${shadow.map(drawShadow).join('')}</g>
${sortByDepth(solids)
  .map((solid) => (isTube(solid) ? drawTube(solid) : drawPrism(solid)))
  .join('\n')}</g>`;
}

/**
 * A tube turns off the fill it would inherit from the group, or the bend of a hose would be filled
 * in.
 */
const drawShadow = (solid: Prism | Tube) =>
  isTube(solid)
    ? `<path fill="none" stroke="#2B241C" stroke-width="${round(solid.width * 0.7)}" d="${toPath(solid.line)}"/>`
    : `<path d="${toPath(surround(pointsOf(solid)))}z"/>`;
