export interface PhotoCrop {
  /** Of the cropped photo, in pixels. */
  width: number;
  height: number;
  /** Shows a round frame; the photo keeps its corners. */
  circular: boolean;
  /** Of the compression, from 0 to 1. */
  quality: number;
}
