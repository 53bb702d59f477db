/*
 * Lets the user choose pictures or videos from the library, or take a photo, and returns them in
 * one plain shape. Each way in settles the permission first and launches nothing without it; to
 * the caller a refusal and a cancelled pick look the same, undefined or an empty list. Whatever
 * comes back runs through `toPicked` and then `keepPicked`, which remembers the addresses and
 * releases those of the oldest pick once more than 50 picks are held.
 */
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { explainBeforePermission } from '@/services/explain-before-permission';
import { AS_JPEG } from './as-jpeg';
import { keepPicked } from './picked-addresses';

export interface PickedImage {
  uri: string;
  /** In pixels; 0 when unknown. */
  width: number;
  height: number;
  /** The addresses that browsers give tell neither name nor type. */
  fileName?: string;
  mimeType?: string;
}

export interface PickedMedia extends PickedImage {
  type: 'image' | 'video';
}

const DEFAULT_SELECTION_LIMIT = 9;
const ONE_IMAGE: ImagePickerOptions = {
  ...AS_JPEG,
  mediaTypes: 'images',
  allowsEditing: false,
  aspect: [4, 3],
  quality: 1,
};

export async function pickSingleImage(): Promise<PickedImage | undefined> {
  if (!(await mayReadLibrary())) return undefined;
  return toImages(await launchImageLibraryAsync(ONE_IMAGE))[0];
}

/**
 * `toImages` hands every picture to `keepPicked` before the cut, so the addresses beyond the limit
 * are released in their turn, too.
 */
export async function pickMultipleImages(
  selectionLimit = DEFAULT_SELECTION_LIMIT,
): Promise<PickedImage[]> {
  if (!(await mayReadLibrary())) return [];
  const result = await launchImageLibraryAsync({
    ...AS_JPEG,
    mediaTypes: 'images',
    allowsMultipleSelection: true,
    selectionLimit,
    quality: 1,
  });
  // Browsers know no limit.
  return toImages(result).slice(0, selectionLimit);
}

/** Pictures and videos as they were picked; `kinds` can leave it at pictures. */
export async function pickMedia(
  kinds: ('images' | 'videos')[],
  selectionLimit: number,
): Promise<PickedMedia[]> {
  if (!(await mayReadLibrary())) return [];
  const { assets } = await launchImageLibraryAsync({
    ...AS_JPEG,
    mediaTypes: kinds,
    allowsMultipleSelection: selectionLimit > 1,
    selectionLimit,
    quality: 0.8,
  });
  // A cancelled pick has no assets and gives an empty list. Whatever is not marked as a video
  // counts as an image, a missing type included.
  const media = (assets ?? []).map(
    (asset): PickedMedia => ({
      ...toPicked(asset),
      type: asset.type === 'video' ? 'video' : 'image',
    }),
  );
  return keepPicked(media);
}

export async function takePhoto(): Promise<PickedImage | undefined> {
  // A permission that is already there skips the explanation, and a refused explanation skips the
  // system's request.
  const isAllowed =
    (await getCameraPermissionsAsync()).granted ||
    ((await explainBeforePermission('camera')) && (await requestCameraPermissionsAsync()).granted);
  return isAllowed ? toImages(await launchCameraAsync(ONE_IMAGE))[0] : undefined;
}

async function mayReadLibrary(): Promise<boolean> {
  if ((await getMediaLibraryPermissionsAsync()).granted) return true;
  // Systems show their own question only a limited number of times, so it is not spent on someone
  // who has just said no.
  if (!(await explainBeforePermission('storage'))) return false;
  return (await requestMediaLibraryPermissionsAsync()).granted;
}

/**
 * Leaves out videos and entries without an address, so the result can be shorter than the
 * selection.
 */
function toImages({ assets }: ImagePickerResult): PickedImage[] {
  return keepPicked(
    (assets ?? []).filter(({ uri, type }) => uri && type !== 'video').map(toPicked),
  );
}

const toPicked = ({ uri, width, height, fileName, mimeType }: ImagePickerAsset): PickedImage => ({
  uri,
  width: width ?? 0,
  height: height ?? 0,
  fileName: fileName ?? undefined,
  mimeType,
});
