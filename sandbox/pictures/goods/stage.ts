/*
 * Turns bodies in space into shaded SVG for one camera. Drawing methods project their points,
 * append markup to a shared buffer and, for outlines and lines, widen `bounds`; `part` cuts out
 * what one callback appended and files it under a depth. `render` sorts these parts from far to
 * near and puts the collected gradients before them, so it comes after all drawing, and only what
 * was drawn inside a `part` appears in it. Rings run counterclockwise seen from above, on which
 * the outward normals depend.
 */
import { lerp, mix } from './colors';

/** To the right, away from whoever stands before its front, and up. */
export type Point = readonly [x: number, y: number, z: number];

/** From where it is seen, in degrees: `pitch` looks down on it. */
export interface Camera {
  yaw: number;
  pitch: number;
}

export type Flat = readonly [x: number, y: number];
type Paint = string | ((angle: number, layer: number) => string);

/**
 * From the eye to the origin. A point at depth 100 shrinks to 0.9 and one at -100 grows to 1.125;
 * depths must stay above -900, where the scale divides by zero.
 */
const DISTANCE = 900;
/** Where the light comes from, as the camera sees it: right, up, towards it. */
const LIGHT: Point = unit([-0.5, 0.78, 0.42]);
/**
 * Halfway between the light and the direction to the viewer, so a surface facing this way shines
 * most. `unit` has to remain a hoisted function, because these constants call it while the module
 * loads.
 */
const GLEAM: Point = unit([LIGHT[0], LIGHT[1], LIGHT[2] + 1]);

/** Solid things in one light, seen by one camera, as SVG. */
export class Stage {
  private readonly parts: { depth: number; svg: string }[] = [];
  /**
   * From the text of the stops to an id, so that equally shaded layers share one gradient.
   */
  private readonly gradients = new Map<string, string>();
  private svg = '';
  /**
   * Infinite until the first point is reached. Lines count by their middle, without their width,
   * and decals and sprites do not count at all.
   */
  readonly bounds = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  /**
   * Cosine and sine of the yaw, then of the pitch, worked out once for `rotate`.
   */
  private readonly turn: readonly number[];

  constructor(readonly camera: Camera) {
    this.turn = [camera.yaw, camera.pitch].flatMap((angle) => {
      const radians = (angle * Math.PI) / 180;
      return [Math.cos(radians), Math.sin(radians)];
    });
  }

  /** Which of a thing's sides it sees: -1 for the front, 1 for the back. */
  get side() {
    // Expects a yaw between -180 and 180; 350 would count as the back, though it looks the same
    // way as -10.
    return Math.abs(this.camera.yaw) < 90 ? -1 : 1;
  }

  /** What `draw` adds is painted over all parts whose middle lies farther off. */
  part(middle: Point, draw: () => void) {
    // The outer buffer is set aside and put back, so a part drawn within another is filed on its
    // own and the outer one goes on where it was.
    const outer = this.svg;
    this.svg = '';
    draw();
    this.parts.push({ depth: this.see(middle)[2], svg: this.svg });
    this.svg = outer;
  }

  /** Adds what may reach beyond the picture, such as a spray. */
  beyond(draw: () => void) {
    // A copy is needed because `reach` changes the object itself. The drawing stays; only its
    // effect on the bounds is undone.
    const bounds = { ...this.bounds };
    draw();
    Object.assign(this.bounds, bounds);
  }

  /** A body through rings of equal length, from its bottom to its top. */
  loft(rings: Point[][], paint: Paint, gloss = 0.35) {
    const isFromAbove = this.camera.pitch >= 0;
    // The index is fixed before any reversal, so `paint` gets the same layer number from above and
    // from below.
    const layers = rings.slice(1).map((upper, index) => ({ lower: rings[index], upper, index }));
    // Later layers cover earlier ones, so the end nearer to the camera must come last: the top
    // from above, the bottom from below.
    if (!isFromAbove) layers.reverse();
    for (const { lower, upper, index } of layers) {
      const fill = this.shadeLayer(lower, upper, gloss, (angle) => pick(paint, angle, index));
      this.outline(hull([...lower, ...upper].map((point) => this.flat(point))), fill);
    }
    // Only the end facing the camera is painted, after all layers. It takes its colour from the
    // front, at -90 degrees; the top cap's layer number is one more than that of the last layer.
    const cap = isFromAbove ? rings[rings.length - 1] : rings[0];
    const color = pick(paint, -90, isFromAbove ? rings.length - 1 : 0);
    this.face(cap, this.shade(color, [0, 0, isFromAbove ? 1 : -1], gloss));
  }

  /** Paints what can be seen of a piece of a loft's surface, between two rings and two places on them. */
  patch(
    rings: Point[][],
    [low, high]: readonly [number, number],
    [from, to]: readonly [number, number],
    color: string,
    more = '',
  ) {
    const across = Array.from({ length: to - from + 1 }, (_, index) => from + index);
    const up = Array.from({ length: high - low + 1 }, (_, index) => low + index);
    // Walks once around the piece: along the low ring, up, back along the high ring and down.
    // `reverse` works in place, so the forward uses have to come first. Corners occur twice, which
    // `path` drops as steps of zero.
    const edge = [
      ...across.map((place) => [low, place]),
      ...up.map((layer) => [layer, to]),
      ...across.reverse().map((place) => [high, place]),
      ...up.reverse().map((layer) => [layer, from]),
    ];
    const count = rings[0].length;
    // Places wrap around the ring, so -1 is the last one and a piece may cross the start.
    const at = (layer: number, place: number) => rings[layer][(place + count) % count];
    const seen = edge.flatMap(([layer, place]) => {
      const around = minus(at(layer, place + 1), at(layer, place - 1));
      // Above the last ring the slope is taken from the last two. Below there is no such limit, so
      // `low` must be at least 1.
      const rise = minus(at(Math.min(layer + 1, rings.length - 1), place), at(layer - 1, place));
      const normal = unit(cross(around, rise));
      // A negative depth faces the camera; the small margin keeps points just on the rim.
      return this.rotate(normal)[2] < 0.02 ? [{ point: at(layer, place), normal }] : [];
    });
    // A piece with less than half its edge in sight is left out whole.
    if (seen.length < edge.length / 2) return;
    const normal = unit(seen.reduce<Point>((sum, one) => plus(sum, one.normal), [0, 0, 0]));
    this.face(
      seen.map(({ point }) => point),
      this.shade(color, normal, 0.2),
      more,
    );
  }

  /** A body with flat sides between two outlines. */
  block(bottom: Point[], top: Point[], color: string) {
    // Outlines run counterclockwise from above, which turns the normals outward: from (0, 0) to
    // (1, 0) the side faces -y, the front. The bottom is reversed to face down. Visible sides of a
    // convex body do not overlap, so they need no sorting.
    const sides = bottom.map((point, index) => {
      const next = (index + 1) % bottom.length;
      return [point, bottom[next], top[next], top[index]];
    });
    for (const side of [...sides, [...bottom].reverse(), top]) {
      const normal = cross(minus(side[1], side[0]), minus(side[2], side[0]));
      if (this.rotate(normal)[2] < 0) {
        this.face(side, this.shade(color, unit(normal), 0.1));
      }
    }
  }

  /** A straight round bar. */
  bar(from: Point, to: Point, radius: number, color: string) {
    this.tube([from, to], radius, color);
  }

  /** A round bar or hose along points. */
  tube(points: Point[], radius: number, color: string, isRound = false) {
    const middle = points[points.length >> 1];
    // One width for the whole line, taken at its middle point; with two points that is the second.
    const width = 2 * radius * this.nearness(middle);
    const line = this.trace(points);
    const cap = isRound ? ' stroke-linecap="round" stroke-linejoin="round"' : '';
    // A dark line with a narrower, lighter one shifted up and left, towards the light. At width 10
    // the lighter one is 4.5 wide.
    this.svg += `<g fill="none"${cap}><path stroke="${mix(color, '#15161A', 0.38)}" stroke-width="${short(width)}" d="${line}"/><path stroke="${mix(color, '#FFFFFF', 0.1)}" stroke-width="${short(width * 0.45)}" transform="translate(${short(-width * 0.08)} ${short(-width * 0.16)})" d="${line}"/></g>`;
  }

  face(points: Point[], fill: string, more = '') {
    this.outline(
      points.map((point) => this.flat(point)),
      fill,
      more,
    );
  }

  line(from: Point, to: Point, color: string, width: number, more = '') {
    const size = width * this.nearness(from);
    this.svg += `<path stroke="${color}" stroke-width="${short(size)}" stroke-linecap="round"${more} d="${this.trace([from, to])}"/>`;
  }

  /** Puts a flat drawing on a surface that the camera sees; one unit of it goes `right` and `down`. */
  decal(origin: Point, right: Point, down: Point, svg: string) {
    // `down` cross `right` points out of the surface, so a positive depth means that it faces
    // away.
    if (this.rotate(cross(down, right))[2] > 0) return;
    const [x, y] = this.flat(origin);
    // The images of the two unit steps form the matrix. It is exact only at the origin, as
    // perspective does not bend the rest of the drawing.
    const matrix = [right, down].flatMap((step) => {
      const [toX, toY] = this.flat(plus(origin, step));
      return [toX - x, toY - y];
    });
    this.svg += `<g transform="matrix(${[...matrix, x, y].map((value) => value.toFixed(3)).join(' ')})">${svg}</g>`;
  }

  /** A drawing that always faces the camera, such as a glow. */
  sprite(point: Point, draw: (x: number, y: number, scale: number) => string) {
    const [x, y] = this.flat(point);
    this.svg += draw(x, y, this.nearness(point));
  }

  shade(color: string, normal: Point, gloss: number) {
    const [x, y, depth] = this.rotate(normal);
    // Depth grows away from the viewer but the light's third number grows towards him, hence the
    // sign.
    const facing: Point = [x, y, -depth];
    // Runs from 0.42 in shadow to 1.06 facing the light; above 1 the colour goes towards white.
    // `normal` must have length 1.
    const light = 0.42 + 0.64 * Math.max(0, dot(facing, LIGHT));
    // The high power keeps the shine small: at 0.9 only 0.15 of it is left.
    const gleam = gloss * Math.max(0, dot(facing, GLEAM)) ** 18;
    const matt =
      light < 1 ? mix('#17181D', color, light) : mix(color, '#FFFFFF', (light - 1) * 1.2);
    return mix(matt, '#FFFFFF', gleam);
  }

  flat(point: Point): Flat {
    const [x, y] = this.see(point);
    return [x, y];
  }

  nearness(point: Point) {
    return DISTANCE / (DISTANCE + this.rotate(point)[2]);
  }

  /** Everything, the farthest part first. */
  render() {
    const defs = [...this.gradients].map(
      ([stops, id]) => `<linearGradient id="${id}">${stops}</linearGradient>`,
    );
    // Sorts a copy; parts of equal depth keep the order in which they were filed.
    const parts = [...this.parts].sort((one, other) => other.depth - one.depth);
    return `<defs>${defs.join('')}</defs>${parts.map(({ svg }) => svg).join('\n')}`;
  }

  private rotate([x, y, z]: Point): Point {
    // Yaw first, then pitch. The result is right, up and depth; with a positive pitch, farther
    // points rise in the picture and higher ones come nearer.
    const [cosYaw, sinYaw, cosPitch, sinPitch] = this.turn;
    const away = y * cosYaw - x * sinYaw;
    return [
      x * cosYaw + y * sinYaw,
      z * cosPitch + away * sinPitch,
      away * cosPitch - z * sinPitch,
    ];
  }

  private see(point: Point): Point {
    const [x, y, depth] = this.rotate(point);
    const scale = DISTANCE / (DISTANCE + depth);
    // SVG counts y downwards, so it is negated. Depth stays unscaled for sorting and comparing.
    return [x * scale, -y * scale, depth];
  }

  private shadeLayer(
    lower: Point[],
    upper: Point[],
    gloss: number,
    colorAt: (angle: number) => string,
  ) {
    const count = lower.length;
    const middle = this.see(average(lower))[2];
    const seen = lower.flatMap((point, index) => {
      const [x, , depth] = this.see(point);
      // Only the near half of the ring gives colours; the far half is hidden behind it.
      if (depth > middle) return [];
      const around = minus(lower[(index + 1) % count], lower[(index + count - 1) % count]);
      const normal = unit(cross(around, minus(upper[index], point)));
      const paint = colorAt((index * 360) / count);
      return [{ x, paint, color: this.shade(paint, normal, gloss) }];
    });
    seen.sort((one, other) => one.x - other.x);
    const [left, right] = [seen[0].x, seen[seen.length - 1].x];
    // Offsets go from the leftmost to the rightmost visible point. If both coincide, dividing by 1
    // gives 0 instead of NaN.
    const stop = (x: number, color: string) =>
      `<stop offset="${((x - left) / (right - left || 1)).toFixed(2).replace(/^0/, '')}" stop-color="${color}"/>`;
    const stops = seen
      .map(({ x, paint, color }, index) => {
        const before = seen[index - 1];
        if (before && before.paint !== paint) {
          // Two stops at one offset make a sharp edge between paints: for points at 10 and 14 it
          // lies at 12.
          const edge = (before.x + x) / 2;
          return stop(edge, before.color) + stop(edge, color);
        }
        // Within one paint every fourth point is enough; the last closes the gradient.
        return index % 4 === 0 || index === seen.length - 1 ? stop(x, color) : '';
      })
      .join('');
    const id = this.gradients.get(stops) ?? `g${this.gradients.size}`;
    this.gradients.set(stops, id);
    return `url(#${id})`;
  }

  private outline(points: Flat[], fill: string, more = '') {
    for (const [x, y] of points) this.reach(x, y);
    this.svg += `<path fill="${fill}"${more} d="${path(points)}z"/>`;
  }

  private trace(points: Point[]) {
    const flat = points.map((point) => this.flat(point));
    for (const [x, y] of flat) this.reach(x, y);
    return path(flat);
  }

  private reach(x: number, y: number) {
    const { bounds } = this;
    bounds.left = Math.min(bounds.left, x);
    bounds.right = Math.max(bounds.right, x);
    bounds.top = Math.min(bounds.top, y);
    bounds.bottom = Math.max(bounds.bottom, y);
  }
}

/** A ring around a point: of power 2 it is an ellipse, and the higher, the more it is a box. */
export function ring([x, y, z]: Point, wide: number, long: number, power = 2, count = 24): Point[] {
  // The sign is taken apart because a fractional power of a negative number is NaN. With power 4,
  // 0.71 becomes 0.84, which pushes the corners out.
  const bend = (value: number) => Math.sign(value) * Math.abs(value) ** (2 / power);
  return Array.from({ length: count }, (_, index) => {
    const angle = (index * 2 * Math.PI) / count;
    return [x + wide * bend(Math.cos(angle)), y + long * bend(Math.sin(angle)), z] as const;
  });
}

/** Twice as many rings, so that no layer of the light can be told from the next. */
export const refine = (rings: Point[][]) =>
  rings.flatMap((points, index) => {
    // Three rings become five, and ring 3 becomes ring 6, so layer numbers must be counted on the
    // refined rings. The first and last gaps lack an outer neighbour and get the plain middle.
    const [before, next, after] = [rings[index - 1], rings[index + 1], rings[index + 2]];
    if (!next) return [points];
    const middle = points.map((point, place) => {
      const half = between(point, next[place], 0.5);
      if (!before || !after) return half;
      // Where the outline bends, its middle lies outside the straight line.
      const outer = between(before[place], after[place], 0.5);
      // The negative share steps away from `outer`: widths of 10, 14, 14 and 10 give 14.5 in the
      // middle.
      return between(half, outer, -0.125);
    });
    return [points, middle];
  });

export const between = (from: Point, to: Point, share: number): Point => [
  lerp(from[0], to[0], share),
  lerp(from[1], to[1], share),
  lerp(from[2], to[2], share),
];

export const plus = (one: Point, other: Point): Point => [
  one[0] + other[0],
  one[1] + other[1],
  one[2] + other[2],
];

export const minus = (one: Point, other: Point): Point => [
  one[0] - other[0],
  one[1] - other[1],
  one[2] - other[2],
];
export const dot = (one: Point, other: Point) =>
  one[0] * other[0] + one[1] * other[1] + one[2] * other[2];
export const cross = (one: Point, other: Point): Point => [
  one[1] * other[2] - one[2] * other[1],
  one[2] * other[0] - one[0] * other[2],
  one[0] * other[1] - one[1] * other[0],
];
export const average = (points: Point[]): Point => {
  const sum = points.reduce(plus, [0, 0, 0]);
  return [sum[0] / points.length, sum[1] / points.length, sum[2] / points.length];
};

export function unit(point: Point): Point {
  const length = Math.hypot(...point) || 1;
  return [point[0] / length, point[1] / length, point[2] / length];
}

const pick = (paint: Paint, angle: number, layer: number) =>
  typeof paint === 'string' ? paint : paint(angle, layer);

/**
 * Drops the zero before the point: 0.44 becomes `.4` and -0.5 becomes `-.5`.
 */
export const short = (value: number) =>
  String(Math.round(value * 10) / 10).replace(/^(-?)0\./, '$1.');

/** In tenths and in steps, which halves the file. */
export function path(points: Flat[]) {
  // Points are rounded before steps are taken, so rounding errors do not add up along the path. At
  // least one point is needed.
  const [[startX, startY], ...rest] = points.map(([x, y]) => [
    Math.round(x * 10),
    Math.round(y * 10),
  ]);
  let [beforeX, beforeY] = [startX, startY];
  const steps = rest.flatMap(([x, y]) => {
    const step = [x - beforeX, y - beforeY];
    [beforeX, beforeY] = [x, y];
    return step[0] || step[1] ? step.map((value) => short(value / 10)) : [];
  });
  const start = `${short(startX / 10)} ${short(startY / 10)}`;
  // A minus sign separates numbers by itself, so the space before it can go.
  return `M${start}l${steps.join(' ')}`.replaceAll(' -', '-');
}

/** The outline around points. */
export function hull(points: Flat[]) {
  // Sorted by x, then y, on a copy, so that one sweep finds one side of the outline and the
  // reversed sweep the other.
  const sorted = [...points].sort((one, other) => one[0] - other[0] || one[1] - other[1]);
  const half = (ordered: Flat[]) => {
    const edge: Flat[] = [];
    for (const point of ordered) {
      // Drops the last point while it lies inside the turn or nearly on a straight line.
      while (edge.length > 1 && !turnsLeft(edge[edge.length - 2], edge[edge.length - 1], point)) {
        edge.pop();
      }
      edge.push(point);
    }
    // Each half ends where the other begins, so its last point is left out.
    return edge.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.reverse())];
}

const turnsLeft = (from: Flat, over: Flat, to: Flat) =>
  (over[0] - from[0]) * (to[1] - from[1]) - (over[1] - from[1]) * (to[0] - from[0]) > 0.02;
