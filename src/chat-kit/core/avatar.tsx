/*
 * Shows a picture in a round frame, with the default face in its place until there is one to show.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CoverPicture } from '@/ui/cover-picture';
import { Picture } from '@/ui/picture';
import { USER_AVATAR_DEFAULT } from './default-avatars';
import { handleImageUrl } from './handle-image-url';

interface AvatarProps {
  uri?: string;
  size?: number;
  radius?: number;
  styles?: StyleProp<ViewStyle>;
}

/**
 * The radius doesn't follow the size: 20 makes a circle of 40, but a size of 60 needs 30.
 */
export function Avatar({ uri = '', size = 40, radius = 20, styles: style }: AvatarProps) {
  return (
    <CoverPicture
      address={handleImageUrl(uri)}
      placeholder={
        <Picture contentFit="cover" source={USER_AVATAR_DEFAULT} style={StyleSheet.absoluteFill} />
      }
      style={[styles.frame, { width: size, height: size, borderRadius: radius }, style]}
    />
  );
}

const styles = StyleSheet.create({ frame: { backgroundColor: '#F2F7FF' } });
