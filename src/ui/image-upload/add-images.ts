import { getErrorText } from '@/core/http';
import { showAlert } from '@/platform/alert';
import {
  type PickedImage,
  pickMultipleImages,
  pickSingleImage,
  uploadImages,
} from '@/services/uploads';
import type { UploadedImage } from './uploaded-image';

/** Gives no pictures when none were picked, and none of a batch of which one failed. */
export async function addImages(room: number, single: boolean): Promise<UploadedImage[]> {
  const picked = await pick(room, single);
  if (picked.length === 0) return [];
  try {
    const results = await uploadImages(picked, 'cos', {
      showLoading: true,
      loadingText: '正在上传...',
    });
    return results.map(({ key, url }, index) => ({ uri: picked[index].uri, url: key ?? url }));
  } catch (error) {
    showAlert('上传失败', getErrorText(error, '请稍后重试'));
    return [];
  }
}

async function pick(room: number, single: boolean): Promise<PickedImage[]> {
  try {
    if (!single) return await pickMultipleImages(room);
    const image = await pickSingleImage();
    return image ? [image] : [];
  } catch {
    return [];
  }
}
