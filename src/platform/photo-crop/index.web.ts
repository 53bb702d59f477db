import { launchImageLibraryAsync } from 'expo-image-picker';
import { choosePart } from './crop-window';
import { drawPart } from './draw-part';
import type { PhotoCrop } from './photo-crop';

export type { PhotoCrop } from './photo-crop';

/**
 * Gives the address of the cropped photo, or nothing when the person chose none. Browsers open their
 * file window only after a press: without one this never ends.
 */
export async function pickCroppedPhoto(crop: PhotoCrop): Promise<string | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: 'images' });
  if (!assets) return undefined;
  const [{ uri }] = assets;
  try {
    const photo = new Image();
    photo.src = uri;
    // Fails when the file is no picture, whatever its name says.
    await photo.decode();
    const part = await choosePart(photo, crop);
    return part && (await drawPart(photo, part, crop));
  } finally {
    URL.revokeObjectURL(uri);
  }
}
