import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNetworkReturn } from '@/platform/network-return';
import { Picture } from './picture';

interface CoverPictureProps {
  /** Complete, or empty. */
  address: string;
  /** Stands in the middle where there is no picture, or none that can be had. */
  placeholder?: ReactNode;
  /** So many milliseconds it fades in. */
  transition?: number;
  style?: StyleProp<ViewStyle>;
}

export function CoverPicture({ address, placeholder, transition, style }: CoverPictureProps) {
  const [failedAddress, setFailedAddress] = useState<string>();
  useNetworkReturn(failedAddress !== undefined, () => setFailedAddress(undefined));
  return (
    <View style={[styles.box, style]}>
      {address && address !== failedAddress ? (
        <Picture
          cachePolicy="memory-disk"
          contentFit="cover"
          onError={() => setFailedAddress(address)}
          source={address}
          style={StyleSheet.absoluteFill}
          transition={transition}
        />
      ) : (
        placeholder
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
