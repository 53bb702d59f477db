import type { ImageSource, ImageProps as LibraryProps } from 'expo-image';

/** What phones and browsers both can draw. */
export interface ImageProps
  extends Omit<LibraryProps, 'source' | 'placeholder' | 'contentPosition' | 'transition'> {
  source?: string | number | ImageSource | null;
  placeholder?: ImageSource;
  contentPosition?: 'left';
  /** So many milliseconds it fades in. */
  transition?: number;
}
