export interface Size {
  width: number;
  height: number;
}

interface Point {
  x: number;
  y: number;
}

/** How the photo lies below the frame: its size in proportion to its pixels, and the way from middle to middle. */
export interface Pose extends Point {
  scale: number;
}

const MAX_ZOOM = 8;

/** In the middle, and as small as the frame allows. */
export function coverFrame(photo: Size, frame: Size): Pose {
  const scale = Math.max(frame.width / photo.width, frame.height / photo.height);
  return { scale, x: 0, y: 0 };
}

export function movePhoto(pose: Pose, way: Point, photo: Size, frame: Size): Pose {
  return keepCovered({ ...pose, x: pose.x + way.x, y: pose.y + way.y }, photo, frame);
}

/** What lies under the point `at`, counted from the frame's middle, stays there. */
export function zoomPhoto(pose: Pose, factor: number, at: Point, photo: Size, frame: Size): Pose {
  const least = coverFrame(photo, frame).scale;
  const scale = clamp(pose.scale * factor, least, least * MAX_ZOOM);
  const ratio = scale / pose.scale;
  const x = at.x - (at.x - pose.x) * ratio;
  const y = at.y - (at.y - pose.y) * ratio;
  return keepCovered({ scale, x, y }, photo, frame);
}

/** The part of the photo that the frame shows, in its pixels. */
export function findPart({ scale, x, y }: Pose, photo: Size, frame: Size) {
  const width = frame.width / scale;
  const height = frame.height / scale;
  return {
    left: (photo.width - width) / 2 - x / scale,
    top: (photo.height - height) / 2 - y / scale,
    width,
    height,
  };
}

function keepCovered({ scale, x, y }: Pose, photo: Size, frame: Size): Pose {
  const spareX = (photo.width * scale - frame.width) / 2;
  const spareY = (photo.height * scale - frame.height) / 2;
  return { scale, x: clamp(x, -spareX, spareX), y: clamp(y, -spareY, spareY) };
}

function clamp(value: number, min: number, max: number): number {
  return Math.min(max, Math.max(min, value));
}
