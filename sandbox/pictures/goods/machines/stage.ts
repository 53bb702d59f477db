import { areAlike, mix } from '../colors';
import { type Bounds, drawPipe, type Flat, hull, path } from '../outlines';
import { average, between, cross, dot, minus, type Point, plus, unit } from '../vectors';

/** From where it is seen, in degrees: `pitch` looks down on it. */
export interface Camera {
  yaw: number;
  pitch: number;
}

/** Of a whole body, or of each of its layers from the bottom. */
type Paint = string | ((layer: number) => string);

const DISTANCE = 900;
/** Where the light comes from, as the camera sees it: right, up, towards it. */
const LIGHT: Point = unit([-0.5, 0.78, 0.42]);
const GLEAM: Point = unit([LIGHT[0], LIGHT[1], LIGHT[2] + 1]);

/**
 * Solid things in one light, seen by one camera, as SVG. They are measured to the right, away from
 * whoever stands before their front, and up.
 */
export class Stage {
  private readonly parts: { depth: number; svg: string }[] = [];
  private readonly gradients = new Map<string, string>();
  private svg = '';
  readonly bounds: Bounds = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  private readonly turn: readonly number[];

  constructor(readonly camera: Camera) {
    this.turn = [camera.yaw, camera.pitch].flatMap((angle) => {
      const radians = (angle * Math.PI) / 180;
      return [Math.cos(radians), Math.sin(radians)];
    });
  }

  /** Which of a thing's sides it sees: -1 for the front, 1 for the back. */
  get side() {
    return Math.abs(this.camera.yaw) < 90 ? -1 : 1;
  }

  /** What `draw` adds is painted over all parts whose middle lies farther off. */
  part(middle: Point, draw: () => void) {
    const outer = this.svg;
    this.svg = '';
    draw();
    this.parts.push({ depth: this.see(middle)[2], svg: this.svg });
    this.svg = outer;
  }

  /** Adds what may reach beyond the picture, such as a spray. */
  beyond(draw: () => void) {
    const bounds = { ...this.bounds };
    draw();
    Object.assign(this.bounds, bounds);
  }

  /** A body through rings of equal length, from its bottom to its top. */
  loft(rings: Point[][], paint: Paint, gloss = 0.35) {
    const isFromAbove = this.camera.pitch >= 0;
    const layers = rings.slice(1).map((upper, index) => ({ lower: rings[index], upper, index }));
    if (!isFromAbove) layers.reverse();
    const colorAt = (layer: number) => (typeof paint === 'string' ? paint : paint(layer));
    for (const { lower, upper, index } of layers) {
      const fill = this.shadeLayer(lower, upper, colorAt(index), gloss);
      this.outline(hull([...lower, ...upper].map((point) => this.flat(point))), fill);
    }
    const cap = isFromAbove ? rings.length - 1 : 0;
    this.face(rings[cap], this.shade(colorAt(cap), [0, 0, isFromAbove ? 1 : -1], gloss));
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
    const edge = [
      ...across.map((place) => [low, place]),
      ...up.map((layer) => [layer, to]),
      ...across.reverse().map((place) => [high, place]),
      ...up.reverse().map((layer) => [layer, from]),
    ];
    const count = rings[0].length;
    const at = (layer: number, place: number) => rings[layer][(place + count) % count];
    const seen = edge.flatMap(([layer, place]) => {
      const around = minus(at(layer, place + 1), at(layer, place - 1));
      const rise = minus(at(Math.min(layer + 1, rings.length - 1), place), at(layer - 1, place));
      const normal = unit(cross(around, rise));
      return this.rotate(normal)[2] < 0.02 ? [{ point: at(layer, place), normal }] : [];
    });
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
    const width = 2 * radius * this.nearness(middle);
    this.svg += drawPipe(this.trace(points), width, color, isRound);
  }

  face(points: Point[], fill: string, more = '') {
    this.outline(
      points.map((point) => this.flat(point)),
      fill,
      more,
    );
  }

  line(from: Point, to: Point, color: string, width: number, more = '') {
    this.lines([[from, to]], color, width, more);
  }

  /** As wide as is right for the first. */
  lines(ends: [from: Point, to: Point][], color: string, width: number, more = '') {
    if (ends.length === 0) return;
    const size = width * this.nearness(ends[0][0]);
    const ways = ends.map((line) => this.trace(line)).join('');
    this.svg += `<path stroke="${color}" stroke-width="${size.toFixed()}" stroke-linecap="round"${more} d="${ways}"/>`;
  }

  /** Puts a flat drawing on a surface that the camera sees; one unit of it goes `right` and `down`. */
  decal(origin: Point, right: Point, down: Point, svg: string) {
    if (this.rotate(cross(down, right))[2] > 0) return;
    const [x, y] = this.flat(origin);
    const matrix = [right, down].flatMap((step) => {
      const [toX, toY] = this.flat(plus(origin, step));
      return [toX - x, toY - y];
    });
    this.svg += `<g transform="matrix(${[...matrix, x, y].map((value) => value.toFixed(2)).join(' ')})">${svg}</g>`;
  }

  /** A drawing that always faces the camera, such as a glow. */
  sprite(point: Point, draw: (x: number, y: number, scale: number) => string) {
    const [x, y] = this.flat(point);
    this.svg += draw(x, y, this.nearness(point));
  }

  shade(color: string, normal: Point, gloss: number) {
    const [x, y, depth] = this.rotate(normal);
    const facing: Point = [x, y, -depth];
    const light = 0.42 + 0.64 * Math.max(0, dot(facing, LIGHT));
    const gleam = gloss * Math.max(0, dot(facing, GLEAM)) ** 18;
    const matt =
      light < 1 ? mix('#17181D', color, light) : mix(color, '#FFFFFF', (light - 1) * 1.2);
    return mix(matt, '#FFFFFF', gleam);
  }

  flat(point: Point): Flat {
    const [x, y] = this.see(point);
    return [x, y];
  }

  /** How long one unit is there. */
  nearness(point: Point) {
    return (10 * DISTANCE) / (DISTANCE + this.rotate(point)[2]);
  }

  /** Everything, the farthest part first. */
  render() {
    const defs = [...this.gradients].map(
      ([stops, id]) => `<linearGradient id="${id}">${stops}</linearGradient>`,
    );
    const parts = [...this.parts].sort((one, other) => other.depth - one.depth);
    return `<defs>${defs.join('')}</defs>${parts.map(({ svg }) => svg).join('\n')}`;
  }

  private rotate([x, y, z]: Point): Point {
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
    const scale = (10 * DISTANCE) / (DISTANCE + depth);
    return [x * scale, -y * scale, depth];
  }

  /** A plain colour, or a gradient with no more steps than can be seen. */
  private shadeLayer(lower: Point[], upper: Point[], color: string, gloss: number) {
    const count = lower.length;
    const middle = this.see(average(lower))[2];
    const seen = lower.flatMap((point, index) => {
      const [x, , depth] = this.see(point);
      if (depth > middle) return [];
      const around = minus(lower[(index + 1) % count], lower[(index + count - 1) % count]);
      const normal = unit(cross(around, minus(upper[index], point)));
      return [{ x, color: this.shade(color, normal, gloss) }];
    });
    seen.sort((one, other) => one.x - other.x);
    const [left, right] = [seen[0].x, seen[seen.length - 1].x];
    const shades = seen.map(({ x, color }) => ({ place: (x - left) / (right - left || 1), color }));
    const stops: typeof shades = [];
    shades.forEach((here, index) => {
      const [before, next] = [stops[stops.length - 1], shades[index + 1]];
      if (before && next) {
        const share = (here.place - before.place) / (next.place - before.place || 1);
        if (areAlike(here.color, mix(before.color, next.color, share))) return;
      }
      stops.push(here);
    });
    if (stops.every((stop) => areAlike(stop.color, stops[0].color))) return stops[0].color;
    const key = stops
      .map(
        ({ place, color }) => `<stop offset="${Number(place.toFixed(2))}" stop-color="${color}"/>`,
      )
      .join('');
    const id = this.gradients.get(key) ?? `g${this.gradients.size}`;
    this.gradients.set(key, id);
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
  const bend = (value: number) => Math.sign(value) * Math.abs(value) ** (2 / power);
  return Array.from({ length: count }, (_, index) => {
    const angle = (index * 2 * Math.PI) / count;
    return [x + wide * bend(Math.cos(angle)), y + long * bend(Math.sin(angle)), z] as const;
  });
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
