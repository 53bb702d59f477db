/*
 * Fills its parent with the order header's picture under a dark, see-through shade. The black base
 * shows wherever the picture doesn't reach.
 */
import { StyleSheet, View } from 'react-native';
import { orderImages } from './images';
import { orderFrame } from './order-page-insets';
import { o } from './order-tokens';
import { Picture } from './picture';
import { palette } from './theme';

export function OrderHeroBackground() {
  return (
    <View style={styles.base}>
      <Picture contentFit="cover" source={orderImages.headerBg} style={styles.picture} />
      <View style={styles.shade} />
    </View>
  );
}

/**
 * Read once, when the module loads: the ratios become fixed sizes that don't follow a later change
 * of the frame.
 */
const { width, height } = orderFrame;

const styles = StyleSheet.create({
  base: { ...StyleSheet.absoluteFill, backgroundColor: palette.black },
  picture: {
    position: 'absolute',
    left: o.heroImageLeftRatio * width,
    top: o.heroImageTopRatio * height,
    width: o.heroImageWidthRatio * width,
    height: o.heroImageHeightRatio * height,
  },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.35)' },
});
