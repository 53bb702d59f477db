/*
 * Draws the animated spinner in the chosen colour, scaled to fit whatever size the caller's style
 * gives.
 */
import type { ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import type { LoadingVariant } from '@/core/loading';
import { spinnerImages } from '@/ui/images/spinner';
import { Picture } from '@/ui/picture';

/**
 * An undefined variant counts as `white`, which is how `LoadingGif` can pass its own optional one
 * straight on.
 */
export function getLoadingGifSource(variant: LoadingVariant = 'white') {
  return spinnerImages[variant];
}

interface LoadingGifProps {
  variant?: LoadingVariant;
  style?: StyleProp<ImageStyle>;
}

export function LoadingGif({ variant, style }: LoadingGifProps) {
  return <Picture contentFit="contain" source={getLoadingGifSource(variant)} style={style} />;
}
