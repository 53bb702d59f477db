/*
 * Uploads one picture as a PNG file.
 */
import { uploadImages } from '@/services/uploads';

/** Gives the object's key. */
export async function uploadSignature(image: string): Promise<string> {
  const asset = { uri: image, fileName: 'signature.png', mimeType: 'image/png' };
  const [{ key, url }] = await uploadImages([asset], 'cos', { showLoading: false });
  // An empty key gives way to the url.
  return key || url;
}
