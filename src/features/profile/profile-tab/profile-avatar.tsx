/*
 * Shows a person's picture in a circle, or a plain user icon when there is no address.
 */
import User from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { Picture } from '@/ui/picture';
import { firstLevelTheme } from '@/ui/theme';

interface ProfileAvatarProps {
  /** A complete address, or nothing. */
  uri: string;
  size?: number;
}

/**
 * Everything scales with size: the default 52 gives a radius of 26 and an icon of 22, from 21.84
 * rounded. The circle clips its content, so a square picture gets round edges.
 */
export function ProfileAvatar({ uri, size = 52 }: ProfileAvatarProps) {
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
      {uri ? (
        <Picture
          cachePolicy="memory-disk"
          contentFit="cover"
          source={uri}
          style={StyleSheet.absoluteFill}
          transition={120}
        />
      ) : (
        <Icon
          color={firstLevelTheme.chromeTextSecondary}
          icon={User}
          size={Math.round(size * 0.42)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: firstLevelTheme.chromeElevated,
  },
});
