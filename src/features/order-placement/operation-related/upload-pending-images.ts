import { uploadImages } from '@/services/uploads';
import type { UploadedImage } from '@/ui/image-upload';

/** Gives the keys of all pictures in their order, after uploading those that have none yet. */
export async function uploadPendingImages(images: UploadedImage[]): Promise<string[]> {
  const pending = images.filter(({ url }) => !url);
  if (pending.length === 0) return images.map(({ url }) => url);

  const uploaded = await uploadImages(pending, 'cos', {
    showLoading: true,
    loadingText: '上传图片中...',
  });
  return images.map((image) => image.url || uploaded[pending.indexOf(image)].url);
}
