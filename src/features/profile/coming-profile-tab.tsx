import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ComingTab } from '@/ui/coming-tab';
import { firstLevelTheme, layout, spacing, typography } from '@/ui/theme';
import { useAccountActions } from './account/use-account-actions';

/** The profile tab until its screen exists: the two things that nobody should wait for. */
export function ComingProfileTab() {
  const { switchRole, logOut } = useAccountActions();
  return (
    <ComingTab tab="profile">
      <View style={styles.rows}>
        <Row onPress={switchRole} title="切换身份" />
        <View style={styles.line} />
        <Row onPress={logOut} title="退出登录" />
      </View>
    </ComingTab>
  );
}

function Row({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Pressable
      onPress={onPress}
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  rows: {
    margin: spacing.md,
    borderRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
    overflow: 'hidden',
  },
  row: {
    minHeight: layout.minTouchTarget,
    justifyContent: 'center',
    paddingHorizontal: layout.cardPadding,
  },
  pressed: { backgroundColor: firstLevelTheme.surfaceMuted },
  line: {
    height: StyleSheet.hairlineWidth,
    marginLeft: layout.cardPadding,
    backgroundColor: firstLevelTheme.border,
  },
  title: { color: firstLevelTheme.text, fontSize: typography.body },
});
