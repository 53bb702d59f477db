import { type PhotoCrop, pickCroppedPhoto } from '@/platform/photo-crop';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { keepPicked } from './picked-addresses';

/** Gives the address of the cropped photo, or nothing when the person chose none. */
export async function pickAndCropImage({
  width = 400,
  height = 400,
  circular = false,
  quality = 0.8,
}: Partial<PhotoCrop> = {}): Promise<string | undefined> {
  if (!(await explainBeforePermission('storage'))) return undefined;
  const uri = await pickCroppedPhoto({ width, height, circular, quality });
  if (uri) keepPicked([{ uri }]);
  return uri;
}
