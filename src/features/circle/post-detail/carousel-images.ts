import { MediaType } from '@/services/api/media-type';
import type { PublishPost } from '@/services/api/publish';

const MIN_HEIGHT = 200;

interface CarouselImage {
  url: string;
  /** Without a size the picture is drawn as a square. */
  width: number;
  height: number;
}

/** A post's pictures, else its cover. */
export function getCarouselImages({ mediaType, images, coverUrl }: PublishPost): CarouselImage[] {
  if (mediaType === MediaType.pictures && images?.length) return images;
  return coverUrl ? [{ url: coverUrl, width: 0, height: 0 }] : [];
}

/** How high a picture of that size is, drawn at that width. */
export function heightAt(drawnWidth: number, { width, height }: CarouselImage): number {
  const drawnHeight = width > 0 ? Math.round((height / width) * drawnWidth) : drawnWidth;
  return Math.max(MIN_HEIGHT, drawnHeight);
}
