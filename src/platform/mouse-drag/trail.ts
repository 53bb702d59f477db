export interface Moment {
  x: number;
  y: number;
  time: number;
}

const TRAIL_MS = 80;

/** The way of the last moments: a velocity is taken from it. */
export function recent(trail: Moment[]): Moment[] {
  const now = performance.now();
  return trail.filter(({ time }) => now - time < TRAIL_MS);
}

/** In points per second; a finger that rested before it left has none. */
export function velocityOf(trail: Moment[]): Pick<Moment, 'x' | 'y'> {
  const first = trail[0];
  const last = trail[trail.length - 1];
  if (!first || last.time === first.time) return { x: 0, y: 0 };
  const seconds = (last.time - first.time) / 1000;
  return { x: (last.x - first.x) / seconds, y: (last.y - first.y) / seconds };
}
