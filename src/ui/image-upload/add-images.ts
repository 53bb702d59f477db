/*
 * Lets the user pick pictures, uploads them and pairs each result with the local address it was
 * picked from. An empty pick ends before any upload.
 */
import { getAccount } from '@/core/storage';
import { type PickedImage, pickMultipleImages, pickSingleImage } from '@/services/uploads';
import { uploadPicked } from './upload-picked';
import type { UploadedImage } from './uploaded-image';

/** Gives no pictures when none were picked, and none of a batch that was given up. */
export async function addImages(room: number, single: boolean): Promise<UploadedImage[]> {
  // Read before the picker opens, so the upload is given the account that was there when picking
  // began.
  const account = getAccount();
  const picked = await pick(room, single);
  if (picked.length === 0) return [];
  const results = await uploadPicked(picked, {
    account,
    showLoading: true,
    loadingText: '正在上传...',
  });
  // Results are matched to picks by position. The key is preferred, and url stands in only where
  // key is null or undefined.
  return results.map(({ key, url }, index) => ({ uri: picked[index].uri, url: key ?? url }));
}

async function pick(room: number, single: boolean): Promise<PickedImage[]> {
  try {
    // The await keeps a rejection inside this try; a failed picker then counts as nothing picked.
    if (!single) return await pickMultipleImages(room);
    const image = await pickSingleImage();
    return image ? [image] : [];
  } catch {
    return [];
  }
}
