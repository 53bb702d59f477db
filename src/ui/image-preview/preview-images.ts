import { PreviewPages } from './preview-pages';
import { openPreview } from './preview-slot';
import { clamp } from './zoom-numbers';

/** Opens pictures over the whole screen; their addresses must be complete. */
export function previewImages(images: readonly string[], index = 0): void {
  if (images.length === 0) return;
  const wanted = Number.isFinite(index) ? Math.trunc(index) : 0;
  const initialIndex = clamp(wanted, 0, images.length - 1);
  openPreview({ images: [...images], initialIndex, Pages: PreviewPages });
}
