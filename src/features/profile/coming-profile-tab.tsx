import { StyleSheet, Text, View } from 'react-native';
import { ComingTab } from '@/ui/coming-tab';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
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
    <PressArea onPress={onPress} pressedColor={firstLevelTheme.surfaceMuted} style={styles.row}>
      <Text style={pageText.body}>{title}</Text>
    </PressArea>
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
  line: {
    height: StyleSheet.hairlineWidth,
    marginLeft: layout.cardPadding,
    backgroundColor: firstLevelTheme.border,
  },
});
