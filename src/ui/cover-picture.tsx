import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from './picture';

interface CoverPictureProps {
  /** Complete, or empty. */
  address: string;
  /** Stands in the middle where there is no picture, or none that can be had. */
  placeholder?: ReactNode;
  /** For screen readers, which pass over a picture without one. */
  label?: string;
  /** So many milliseconds it fades in. */
  transition?: number;
  style?: StyleProp<ViewStyle>;
}

export function CoverPicture({
  address,
  placeholder,
  label,
  transition,
  style,
}: CoverPictureProps) {
  const [failedAddress, setFailedAddress] = useState<string>();
  return (
    <View style={[styles.box, style]}>
      {(!address || address === failedAddress) && placeholder}
      {address !== '' && (
        <Picture
          accessibilityLabel={label}
          cachePolicy="memory-disk"
          contentFit="cover"
          onError={() => setFailedAddress(address)}
          onLoad={() => setFailedAddress(undefined)}
          source={address}
          style={StyleSheet.absoluteFill}
          transition={transition}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
