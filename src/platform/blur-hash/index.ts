import type { ImageSource } from 'expo-image';

/** The blurred picture that a short text describes, for the time until the real one is there. */
export function drawBlurHash(blurhash: string): ImageSource {
  return { blurhash };
}
