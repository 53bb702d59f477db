/** GCJ-02 degrees. */
export type Spot = [lon: number, lat: number];
/** Steps of 10 m to the east and to the south of the map's middle. */
export type Point = [x: number, y: number];

const MIDDLE: Spot = [117.25, 31.8];
const STEPS_PER_DEGREE: Spot = [9460, 11130];

export const toPoint = ([lon, lat]: Spot): Point => [
  Math.round((lon - MIDDLE[0]) * STEPS_PER_DEGREE[0]),
  Math.round((MIDDLE[1] - lat) * STEPS_PER_DEGREE[1]),
];

/** Counts how often a line from the point to the west crosses the outline. */
export function isInside([x, y]: Point, outline: Point[]): boolean {
  let inside = false;
  outline.forEach(([x1, y1], index) => {
    const [x2, y2] = outline.at(index - 1) as Point;
    if (y1 > y !== y2 > y && x > x1 + ((y - y1) / (y2 - y1)) * (x2 - x1)) inside = !inside;
  });
  return inside;
}

/** An SVG path that runs smoothly through all spots of a text such as `117.3,31.7 117.4,31.8`. */
export function smoothPath(spots: string, closed: boolean): string {
  const points = spots.split(' ').map((spot) => toPoint(spot.split(',').map(Number) as Spot));
  const last = points.length - 1;
  const at = (index: number) =>
    points[closed ? (index + last + 1) % (last + 1) : Math.min(Math.max(index, 0), last)];
  const curves = (closed ? points : points.slice(1)).map((_, step) => {
    const [before, from, to, after] = [at(step - 1), at(step), at(step + 1), at(step + 2)];
    const lean = (axis: 0 | 1) => [
      Math.round(from[axis] + (to[axis] - before[axis]) / 6),
      Math.round(to[axis] - (after[axis] - from[axis]) / 6),
    ];
    const [[x1, x2], [y1, y2]] = [lean(0), lean(1)];
    return `C${x1} ${y1} ${x2} ${y2} ${to.join(' ')}`;
  });
  return `M${points[0].join(' ')}${curves.join('')}${closed ? 'Z' : ''}`;
}
