import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNetworkReturn } from '@/platform/network-return';
import { Picture } from '@/ui/picture';
import { USER_AVATAR_DEFAULT } from './default-avatars';
import { handleImageUrl } from './handle-image-url';

interface AvatarProps {
  uri?: string;
  size?: number;
  radius?: number;
  styles?: StyleProp<ViewStyle>;
}

export function Avatar({ uri = '', size = 40, radius = 20, styles: style }: AvatarProps) {
  const [failed, setFailed] = useState({ uri, addresses: [] as string[] });
  const failures = failed.uri === uri ? failed.addresses : [];
  const address = [handleImageUrl(uri), USER_AVATAR_DEFAULT].find(
    (candidate) => candidate && !failures.includes(candidate),
  );
  // Without the default face either, it was the network that failed.
  useNetworkReturn(!address, () => setFailed({ uri, addresses: [] }));
  return (
    <View style={[styles.frame, { width: size, height: size, borderRadius: radius }, style]}>
      {/* Browsers mark a picture that failed. */}
      {address && (
        <Picture
          contentFit="cover"
          // A picture that stays in place tells of its first failure only.
          key={failures.length}
          onError={() => setFailed({ uri, addresses: [...failures, address] })}
          source={address}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: '#F2F7FF' },
});
