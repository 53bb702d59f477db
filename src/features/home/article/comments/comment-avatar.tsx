/*
 * Draws a round box of a given size that holds either a person's picture or, when the url is
 * empty, a grey person icon.
 */
import User from 'lucide-react-native/icons/user';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { resolveLocalImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { firstLevelTheme } from '@/ui/theme';

interface CommentAvatarProps {
  /** Empty for people without a picture. */
  url: string;
  size: number;
}

/**
 * Half the size as radius makes the square a circle, and the icon takes 0.6 of it: a size of 40
 * gives a radius of 20 and an icon of 24.
 */
export function CommentAvatar({ url, size }: CommentAvatarProps) {
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
      {url ? (
        <Picture
          contentFit="cover"
          source={resolveLocalImageUrl(url)}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <Icon color={firstLevelTheme.textTertiary} icon={User} size={size * 0.6} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: firstLevelTheme.border,
  },
});
