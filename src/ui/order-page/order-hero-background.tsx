import { StyleSheet } from 'react-native';
import { o } from '@/ui/order-tokens';
import { HeroBackground } from '@/ui/page-frame/hero-background';
import { heroFrame } from '@/ui/page-frame/hero-frame';

/** The evening sky for a header alone, which shows a higher part of the picture. */
export function OrderHeroBackground() {
  return <HeroBackground pictureStyle={styles.picture} />;
}

const { width, height } = heroFrame;

const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    left: o.heroImageLeftRatio * width,
    top: o.heroImageTopRatio * height,
    width: o.heroImageWidthRatio * width,
    height: o.heroImageHeightRatio * height,
  },
});
