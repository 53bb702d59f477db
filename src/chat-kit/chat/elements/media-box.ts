import { useAppWidth } from '@/platform/app-frame';
import type { Size } from '@/platform/im';
import { computeSkeletonSize } from '../../core/compute-skeleton-size';
import { getMediaSize } from './media-size';

/** What the avatar and the free side of a row take. */
const BESIDE = 160;

/** Known before anything is loaded, so that nothing jumps. */
export function useMediaBox(media: Size & { url: string }): Size {
  const { width, height } = getMediaSize(media);
  const limit = useAppWidth() - BESIDE;
  return computeSkeletonSize(width, height, limit, limit);
}
