import type { Point } from '@/platform/zoom-gestures';

export interface Size {
  width: number;
  height: number;
}

/** How a picture lies in its page: its scale, and how far it is moved from the middle. */
export interface Pose extends Point {
  scale: number;
}

export const MIN_SCALE = 1;
const MAX_SCALE = 5;
export const DOUBLE_TAP_SCALE = 2.5;
/** A scale that is above the least one by no more than this counts as not zoomed. */
const ZOOM_EPSILON = 0.01;
/** Fingers may go a little past both ends; the picture comes back when they leave. */
const PINCH_RANGE = { min: 0.85, max: MAX_SCALE * 1.08 } as const;

export const REST: Pose = { scale: MIN_SCALE, x: 0, y: 0 };
const MIDDLE: Point = { x: 0, y: 0 };

// Worklets become constants: each stands above those that call it.
export function isZoomed(scale: number): boolean {
  'worklet';
  return scale > MIN_SCALE + ZOOM_EPSILON;
}

export function clamp(value: number, min: number, max: number): number {
  'worklet';
  return Math.min(max, Math.max(min, value));
}

/** The size, grown or shrunk until it just fits into the box. */
export function fitInside(size: Size, box: Size): Size {
  'worklet';
  if (size.width <= 0 || size.height <= 0) return box;
  const factor = Math.min(box.width / size.width, box.height / size.height);
  return { width: size.width * factor, height: size.height * factor };
}

/** How far the picture may be moved to each side before its edge would come into the page. */
export function getPanBounds(base: Size, viewport: Size, scale: number): Point {
  'worklet';
  return {
    x: Math.max(0, (base.width * scale - viewport.width) / 2),
    y: Math.max(0, (base.height * scale - viewport.height) / 2),
  };
}

export function keepInBounds({ scale, x, y }: Pose, base: Size, viewport: Size): Pose {
  'worklet';
  const bounds = getPanBounds(base, viewport, scale);
  return { scale, x: clamp(x, -bounds.x, bounds.x), y: clamp(y, -bounds.y, bounds.y) };
}

/**
 * Scales so that what lay under the point `from` lies under the point `to`. Both are counted from the
 * middle of the page.
 */
export function scaleAbout(start: Pose, scale: number, from: Point, to: Point = from): Pose {
  'worklet';
  const ratio = scale / start.scale;
  return {
    scale,
    x: to.x - (from.x - start.x) * ratio,
    y: to.y - (from.y - start.y) * ratio,
  };
}

/** Where fingers that have spread by `factor` take the picture. */
export function getPinchedPose(start: Pose, factor: number, from: Point, to: Point): Pose {
  'worklet';
  const scale = clamp(start.scale * factor, PINCH_RANGE.min, PINCH_RANGE.max);
  return scaleAbout(start, scale, from, to);
}

/** Where a picture comes to rest after a pinch. */
export function getSettledPose(pose: Pose, base: Size, viewport: Size): Pose {
  'worklet';
  const scale = clamp(pose.scale, MIN_SCALE, MAX_SCALE);
  if (!isZoomed(scale)) return REST;
  return keepInBounds(scaleAbout(pose, scale, MIDDLE), base, viewport);
}
