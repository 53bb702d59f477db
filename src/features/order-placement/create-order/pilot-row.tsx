import UserRound from 'lucide-react-native/icons/user-round';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { resolveImageUrl } from '@/ui/image-url';
import { Picture } from '@/ui/picture';
import { firstLevelTheme, spacing, typography } from '@/ui/theme';
import { RowChevron } from './icon-row';
import { RowHead, rowStyles } from './row-head';

interface PilotRowProps {
  name: string;
  /** Object key or address. */
  avatar: string;
  /** The user came from this pilot, who stays. */
  locked: boolean;
  onPress: () => void;
}

export function PilotRow({ name, avatar, locked, onPress }: PilotRowProps) {
  return (
    <Pressable
      disabled={locked}
      onPress={onPress}
      role="button"
      style={({ pressed }) => [
        rowStyles.row,
        pressed && rowStyles.pressed,
        locked && styles.locked,
      ]}
    >
      <RowHead icon={UserRound} label="指定飞手" />
      <View style={styles.pilot}>
        {avatar !== '' && (
          <Picture contentFit="cover" source={resolveImageUrl(avatar)} style={styles.avatar} />
        )}
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </View>
      {!locked && <RowChevron />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  locked: { opacity: 0.5 },
  pilot: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.xs,
  },
  avatar: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: firstLevelTheme.surfaceMuted,
  },
  name: { flexShrink: 1, color: firstLevelTheme.text, fontSize: typography.caption },
});
