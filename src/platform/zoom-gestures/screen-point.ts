import type { Point } from './zoom-actions';

export function screenPoint({ clientX, clientY }: Touch | MouseEvent): Point {
  return { x: clientX, y: clientY };
}

/** Counts a point of the screen from the element's top left. */
export function pointIn(element: HTMLElement, { x, y }: Point): Point {
  const { left, top } = element.getBoundingClientRect();
  return { x: x - left, y: y - top };
}
