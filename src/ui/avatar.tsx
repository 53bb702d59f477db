import User from 'lucide-react-native/icons/user-round';
import { CoverPicture } from './cover-picture';
import { Icon } from './icon';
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
  return (
    <CoverPicture
      address={uri}
      placeholder={<Icon color={figure} icon={User} size={Math.round(size * share)} />}
      style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: ground }}
      transition={120}
    />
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
