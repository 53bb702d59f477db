import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { type ImagePickerAsset, launchImageLibraryAsync } from 'expo-image-picker';
import { coverFrame, findPart } from './crop-pose';
import type { PhotoCrop } from './photo-crop';

export type { PhotoCrop } from './photo-crop';

/** Gives the address of the cropped photo, or nothing when the person chose none. */
export async function pickCroppedPhoto(crop: PhotoCrop): Promise<string | undefined> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    allowsEditing: true,
    aspect: [crop.width, crop.height],
    shape: crop.circular ? 'oval' : 'rectangle',
  });
  return assets?.length === 1 ? bringToSize(assets[0], crop) : undefined;
}

/** The system's crop leaves the photo's own size, and that of iOS is always a square. */
async function bringToSize(photo: ImagePickerAsset, { width, height, quality }: PhotoCrop) {
  const size = { width, height };
  const part = findPart(coverFrame(photo, size), photo, size);
  const work = ImageManipulator.manipulate(photo.uri)
    .crop({
      originX: Math.round(part.left),
      originY: Math.round(part.top),
      width: Math.round(part.width),
      height: Math.round(part.height),
    })
    .resize(size);
  const image = await work.renderAsync();
  const { uri } = await image.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  // Both hold a whole photo in memory.
  work.release();
  image.release();
  return uri;
}
