import type { ContentOf, Size } from '@/platform/im';
import { getMediaSize } from '../elements/media-size';

/** The box in which a picture shows whole: never enlarged, unless its size isn't known. */
export function getPreviewSize(image: ContentOf<'image'>, window: Size): Size {
  const { width, height } = getMediaSize(image);
  if (!width || !height) return window;
  return { width: Math.min(width, window.width), height: Math.min(height, window.height) };
}
