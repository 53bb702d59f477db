/*
 * Puts two working rows, for switching the role and for logging out, into the tab's placeholder;
 * both hand their press straight to useAccountActions.
 */
import { StyleSheet, View } from 'react-native';
import { ComingTab } from '@/ui/coming-tab';
import { Row } from '@/ui/row';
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

/**
 * The rows have no corners of their own to match the box, so overflow cuts them to its radius. The
 * line between them is indented by the card padding.
 */
const styles = StyleSheet.create({
  rows: {
    margin: spacing.md,
    borderRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
    overflow: 'hidden',
  },
  line: {
    height: StyleSheet.hairlineWidth,
    marginLeft: layout.cardPadding,
    backgroundColor: firstLevelTheme.border,
  },
});
