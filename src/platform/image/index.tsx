import { Image as LibraryImage } from 'expo-image';
import type { ImageProps } from './image-props';

export type { ImageProps };

export const Image = (props: ImageProps) => <LibraryImage {...props} />;

/** Tells whether all of them have come. */
export const loadAhead = (addresses: string[]): Promise<boolean> =>
  LibraryImage.prefetch(addresses, 'memory-disk').catch(() => false);
