import User from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { Icon } from './icon';
import { Picture } from './picture';
import { firstLevelTheme } from './theme';

interface AvatarProps {
  /** A complete address; empty for people without a picture. */
  uri: string;
  size: number;
  /** Of the ground on which it stands. */
  tone?: keyof typeof TONES;
}

export function Avatar({ uri, size, tone = 'light' }: AvatarProps) {
  const { figure, ground, share = 0.42 } = TONES[tone];
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor: ground };
  return (
    <View style={[styles.circle, circle]}>
      {uri ? (
        <Picture
          cachePolicy="memory-disk"
          contentFit="cover"
          source={uri}
          style={StyleSheet.absoluteFill}
          transition={120}
        />
      ) : (
        <Icon color={figure} icon={User} size={Math.round(size * share)} />
      )}
    </View>
  );
}

interface Tone {
  figure: string;
  ground: string;
  /** Of the circle, that the figure takes. */
  share?: number;
}

const TONES: Record<'light' | 'dark' | 'homepage', Tone> = {
  light: { figure: firstLevelTheme.textTertiary, ground: firstLevelTheme.border },
  dark: { figure: firstLevelTheme.chromeTextSecondary, ground: firstLevelTheme.chromeElevated },
  homepage: { figure: '#999', ground: '#333', share: 0.6 },
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
