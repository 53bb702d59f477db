/**
 * The box for a picture or video: its own size, made to fit the bounds. A square within them where the
 * size isn't known.
 */
export function computeSkeletonSize(
  width: number,
  height: number,
  maxWidth: number,
  maxHeight: number,
) {
  if (!(width > 0 && height > 0)) {
    const side = Math.min(maxWidth, maxHeight);
    return { width: side, height: side };
  }
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: width * scale, height: height * scale };
}
