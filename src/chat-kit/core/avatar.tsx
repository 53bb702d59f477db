import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
  const [failedUri, setFailedUri] = useState<string>();
  const address = uri === failedUri ? '' : handleImageUrl(uri);
  return (
    <View style={[styles.frame, { width: size, height: size, borderRadius: radius }, style]}>
      <Picture
        contentFit="cover"
        onError={() => setFailedUri(uri)}
        source={address || USER_AVATAR_DEFAULT}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: '#F2F7FF' },
});
