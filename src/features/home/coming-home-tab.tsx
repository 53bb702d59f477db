/*
 * Fills the home tab with a placeholder and a few ways onward that depend on the role. A user gets
 * the invitation to order, a pilot a row that opens the hall of pending orders, and the row for
 * switching roles stands there for both.
 */
import { StyleSheet, View } from 'react-native';
import { useRole } from '@/core/navigation/role-context';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { ComingTab } from '@/ui/coming-tab';
import { Row } from '@/ui/row';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { OrderInvitation } from './order-invitation';
import { useRoleSwitch } from './use-role-switch';

/** The home of a role until its screen exists: the ways to the other role and to the next order. */
export function ComingHomeTab() {
  const role = useRole();
  const switchRole = useRoleSwitch();
  const openOnce = useOpenOnce();
  const { pendingOrderHall } = PROFILE_ROUTES;
  return (
    <ComingTab tab="home">
      {role === 'user' && <OrderInvitation />}
      <View style={styles.rows}>
        {role === 'pilot' && (
          <Row onPress={() => openOnce(pendingOrderHall.path)} title={pendingOrderHall.title} />
        )}
        <Row onPress={switchRole} title="切换身份" />
      </View>
    </ComingTab>
  );
}

/**
 * `overflow: 'hidden'` cuts the rows to the round corners; without it their pressed or filled
 * backgrounds could stick out.
 */
const styles = StyleSheet.create({
  rows: {
    margin: spacing.md,
    borderRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
    overflow: 'hidden',
  },
});
