import type { ImageSource } from 'expo-image';
import decode from 'expo-image/src/utils/blurhash/decode';

const SIZE = 32;
const drawn = new Map<string, ImageSource>();

/**
 * Each is drawn once. The image library draws one for each picture that shows it, under an address
 * that it doesn't give back: the browser would keep them all.
 */
export function drawBlurHash(blurhash: string): ImageSource {
  const known = drawn.get(blurhash) ?? { uri: draw(blurhash) };
  drawn.set(blurhash, known);
  return known;
}

function draw(blurhash: string): string | undefined {
  const canvas = document.createElement('canvas');
  canvas.width = SIZE;
  canvas.height = SIZE;
  const context = canvas.getContext('2d');
  if (!context) return undefined;
  const picture = context.createImageData(SIZE, SIZE);
  picture.data.set(decode(blurhash, SIZE, SIZE));
  context.putImageData(picture, 0, 0);
  return canvas.toDataURL();
}
