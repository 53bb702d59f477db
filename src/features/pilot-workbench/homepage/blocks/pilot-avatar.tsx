import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Avatar } from '@/ui/avatar';
import { resolveImageUrl } from '@/ui/image-url';
import { AVATAR_SIZE, colors } from '../homepage-theme';

interface PilotAvatarProps {
  /** Key, path or address; may be empty. */
  avatarUrl: string | undefined;
  extraTop?: number;
}

/** The portrait between the sky and the sheet below, over whose upper edge it hangs. */
export function PilotAvatar({ avatarUrl, extraTop = 80 }: PilotAvatarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.block, { paddingTop: top + extraTop }]}>
      <View style={styles.ring}>
        <Avatar size={AVATAR_SIZE - 2 * RING} tone="homepage" uri={resolveImageUrl(avatarUrl)} />
      </View>
    </View>
  );
}

const RING = 4;

const styles = StyleSheet.create({
  block: { zIndex: 1, alignItems: 'center', paddingBottom: 8 },
  ring: {
    marginBottom: -(AVATAR_SIZE / 2 + 10),
    padding: RING,
    borderRadius: AVATAR_SIZE / 2,
    backgroundColor: colors.white,
  },
});
