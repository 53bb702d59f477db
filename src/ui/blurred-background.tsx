import { StyleSheet, View } from 'react-native';
import type { gradient } from '@/platform/gradient';
import { profileImages } from './images/profile';
import { Picture } from './picture';

interface BlurredBackgroundProps {
  blurRadius: number;
  shade: ReturnType<typeof gradient>;
}

/** Fills its parent with a van on its way, out of focus and shaded for what stands on it. */
export function BlurredBackground({ blurRadius, shade }: BlurredBackgroundProps) {
  return (
    <>
      <Picture
        blurRadius={blurRadius}
        contentFit="cover"
        source={profileImages.stickerAdBackground}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, shade]} />
    </>
  );
}
