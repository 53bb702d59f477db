/*
 * Plain arithmetic on points in space, where each function returns a new point and leaves its
 * arguments as they are.
 */
import { lerp } from './colors';

export type Point = readonly [x: number, y: number, z: number];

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

/**
 * The order matters: x cross y gives z, while y cross x gives -z.
 */
export const cross = (one: Point, other: Point): Point => [
  one[1] * other[2] - one[2] * other[1],
  one[2] * other[0] - one[0] * other[2],
  one[0] * other[1] - one[1] * other[0],
];

export const between = (from: Point, to: Point, share: number): Point => [
  lerp(from[0], to[0], share),
  lerp(from[1], to[1], share),
  lerp(from[2], to[2], share),
];

/**
 * Needs at least one point; an empty list divides zero by zero and gives NaN.
 */
export const average = (points: Point[]): Point => {
  const sum = points.reduce(plus, [0, 0, 0]);
  return [sum[0] / points.length, sum[1] / points.length, sum[2] / points.length];
};

/**
 * A zero vector stays zero, since its length is replaced by 1.
 */
export function unit(point: Point): Point {
  const length = Math.hypot(...point) || 1;
  return [point[0] / length, point[1] / length, point[2] / length];
}
