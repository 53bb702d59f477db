import { type PhotoCrop, pickCroppedPhoto } from '@/platform/photo-crop';
import { explainBeforePermission } from '@/services/explain-before-permission';

/** Gives the address of the cropped photo, or nothing when the person chose none. */
export async function pickAndCropImage({
  width = 400,
  height = 400,
  circular = false,
  quality = 0.8,
}: Partial<PhotoCrop> = {}): Promise<string | undefined> {
  if (!(await explainBeforePermission('storage'))) return undefined;
  return pickCroppedPhoto({ width, height, circular, quality });
}
