/*
 * Lays a picture and a black shade over a black base that takes no touches. The picture's place
 * comes from the window's size at loading, so it doesn't move when the window changes.
 */
import type { ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { orderImages } from '@/ui/images/order';
import { Picture } from '@/ui/picture';
import { palette } from '@/ui/theme';
import { heroFrame } from './hero-frame';

/**
 * A given `pictureStyle` replaces the default place as a whole; nothing of it is merged in.
 */
interface HeroBackgroundProps {
  overlayOpacity?: number;
  /** Where the picture lies. */
  pictureStyle?: ImageProps['style'];
}

/** Fills its parent with the dusk sky of the order pages, darkened for what stands on it. */
export function HeroBackground({
  overlayOpacity = 0.35,
  pictureStyle = styles.picture,
}: HeroBackgroundProps) {
  return (
    <View style={styles.base}>
      <Picture contentFit="cover" source={orderImages.headerBg} style={pictureStyle} />
      <View style={[styles.shade, { backgroundColor: `rgba(0,0,0,${overlayOpacity})` }]} />
    </View>
  );
}

/**
 * In a window of 375 × 812 the picture is 525 wide from -75, so 75 is cut off at each side, and it
 * ends at 0.35 × 812 = 284.2.
 */
const { width, height } = heroFrame;

const styles = StyleSheet.create({
  base: {
    ...StyleSheet.absoluteFill,
    overflow: 'hidden',
    backgroundColor: palette.black,
    pointerEvents: 'none',
  },
  picture: {
    position: 'absolute',
    top: -0.15 * height,
    left: -0.2 * width,
    width: 1.4 * width,
    height: 0.5 * height,
  },
  shade: StyleSheet.absoluteFill,
});
