import { mix } from './colors';

/** In tenths of what a solid is measured in: whole numbers make a smaller file. */
export type Flat = readonly [x: number, y: number];

/** A line along points, without those that hardly bend it. */
export function path(points: Flat[]): string {
  const kept: Flat[] = [];
  points.forEach(([x, y], index) => {
    const point = [Math.round(x), Math.round(y)] as const;
    const [before, next] = [kept[kept.length - 1], points[index + 1]];
    if (!before || !next || Math.abs(bend(before, point, next)) > 3) kept.push(point);
  });
  const steps = kept.slice(1).flatMap(([x, y], index) => [x - kept[index][0], y - kept[index][1]]);
  return `M${kept[0].join(' ')}l${steps.join(' ')}`.replaceAll(' -', '-');
}

/** The outline around points. */
export function hull(points: Flat[]): Flat[] {
  const sorted = [...points].sort((one, other) => one[0] - other[0] || one[1] - other[1]);
  const half = (ordered: Flat[]) => {
    const edge: Flat[] = [];
    for (const point of ordered) {
      while (edge.length > 1 && bend(edge[edge.length - 2], edge[edge.length - 1], point) <= 0) {
        edge.pop();
      }
      edge.push(point);
    }
    return edge.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.reverse())];
}

/** How far the way over a point leaves the straight one, and to which side. */
function bend(from: Flat, over: Flat, to: Flat) {
  const [x, y] = [to[0] - from[0], to[1] - from[1]];
  const area = (over[0] - from[0]) * y - (over[1] - from[1]) * x;
  return area / (Math.hypot(x, y) || 1);
}

/** A round bar or hose along a path. */
export function drawPipe(way: string, width: number, color: string, isRound = true): string {
  const ends = isRound ? ' stroke-linecap="round" stroke-linejoin="round"' : '';
  const [shade, light] = [mix(color, '#15161A', 0.32), mix(color, '#FFFFFF', 0.1)];
  const [aside, up] = [width * -0.08, width * -0.17].map(Math.round);
  return `<g fill="none"${ends}><path stroke="${shade}" stroke-width="${width.toFixed()}" d="${way}"/><path stroke="${light}" stroke-width="${(width * 0.45).toFixed()}" transform="translate(${aside} ${up})" d="${way}"/></g>`;
}

export interface Bounds {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** Moves what lies within bounds into a frame, as large as it can be. */
export function fitInto(
  { left, right, top, bottom }: Bounds,
  [x, y, width, height]: readonly [x: number, y: number, width: number, height: number],
): string {
  const scale = Math.min(width / (right - left), height / (bottom - top));
  const toX = x + width / 2 - ((left + right) / 2) * scale;
  const toY = y + height / 2 - ((top + bottom) / 2) * scale;
  return `translate(${toX.toFixed(1)} ${toY.toFixed(1)}) scale(${scale.toFixed(4)})`;
}
