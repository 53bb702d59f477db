import { StyleSheet, View } from 'react-native';
import { useRole } from '@/core/navigation/role-context';
import { ComingTab } from '@/ui/coming-tab';
import { Row } from '@/ui/row';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { OrderInvitation } from './order-invitation';
import { useRoleSwitch } from './use-role-switch';

/** The home of a role until its screen exists: the way to the other role, and the user's to an order. */
export function ComingHomeTab() {
  const switchRole = useRoleSwitch();
  return (
    <ComingTab tab="home">
      {useRole() === 'user' && <OrderInvitation />}
      <View style={styles.rows}>
        <Row onPress={switchRole} title="切换身份" />
      </View>
    </ComingTab>
  );
}

const styles = StyleSheet.create({
  rows: {
    margin: spacing.md,
    borderRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
    overflow: 'hidden',
  },
});
