import type { ImageSource } from 'expo-image';
import decode from 'expo-image/src/utils/blurhash/decode';

const SIZE = 32;

/**
 * Call it once for all pictures that wait behind it. The image library would draw one for each, under
 * an address that it doesn't give back: the browser would keep them all.
 */
export function drawBlurHash(blurhash: string): ImageSource {
  const canvas = document.createElement('canvas');
  canvas.width = SIZE;
  canvas.height = SIZE;
  const context = canvas.getContext('2d');
  if (!context) return {};
  const picture = context.createImageData(SIZE, SIZE);
  picture.data.set(decode(blurhash, SIZE, SIZE));
  context.putImageData(picture, 0, 0);
  return { uri: canvas.toDataURL() };
}
