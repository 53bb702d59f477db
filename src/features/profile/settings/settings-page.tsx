/*
 * Shows the person's record with the ways to change it, log out or give up the account. Each press
 * goes through `press`, which reports it and then starts a picture pick or opens the one window
 * kept in `openWindow`. Changes made in the windows land in the stored record, and `redraw` makes
 * the page read it again. On every focus the record is fetched anew, after which a picked picture
 * gives way to the stored one.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useOwnRecord } from '@/features/profile/use-own-record';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { Heading } from '@/ui/heading';
import { BarPage } from '@/ui/page-frame/bar-page';
import { PillButton } from '@/ui/pill-button';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { AboutModal } from './about-modal';
import { CancellationDialog } from './cancellation-dialog';
import { LogoutDialog } from './logout-dialog';
import { NicknameDialog } from './nickname-dialog';
import { PersonCard } from './person-card';
import { useAvatarChange } from './use-avatar-change';
import { useLeaveAccount } from './use-leave-account';

/** What can be pressed, as analytics names it. */
type Item = 'avatar' | 'name' | 'about' | 'logout' | 'cancel_account';

export function SettingsPage() {
  const { role, person, refresh, redraw } = useOwnRecord();
  const { pickedAvatar, changeAvatar, forgetAvatar } = useAvatarChange(redraw);
  const leaveAccount = useLeaveAccount(role);
  // One value for all windows, so two can't be open at once; 'avatar' doesn't get here, as it
  // opens a pick instead.
  const [openWindow, setOpenWindow] = useState<Item>();
  // Not for as long as the pick lasts: where no file window opens, it never ends.
  const pickOnce = useNavigationGuard();
  const { bottom } = useSafeAreaInsets();
  useAutoPick(changeAvatar);

  // An effect event sees the latest `pickedAvatar` without being a dependency, so the focus effect
  // below can stay the same function and doesn't rerun on each render.
  const reload = useEffectEvent(async () => {
    // Noted before the wait: if 'blob:a' shows now and 'blob:b' is picked during the refresh,
    // `forgetAvatar('blob:a')` leaves the newer one alone. A failed refresh skips that call, and
    // the picked picture stays.
    const shown = pickedAvatar;
    try {
      await refresh();
      forgetAvatar(shown);
    } catch {
      // What is stored shows on.
    }
  });
  // `void` drops the promise, since an effect may return nothing but a cleanup function.
  useFocusEffect(useCallback(() => void reload(), []));

  function press(item: Item) {
    trackEventData(AnalyticsEvent.MySettingItemClick, { item_name: item });
    if (item === 'avatar') pickOnce(changeAvatar);
    else setOpenWindow(item);
  }
  const onClosed = () => setOpenWindow(undefined);

  return (
    <BarPage title="设置" tone="light">
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.lg }]}>
        <Heading style={styles.heading} title="个人信息" />
        <PersonCard onPress={press} person={person} pickedAvatar={pickedAvatar} />
        <PillButton onPress={() => press('logout')} style={styles.logout} title="退出登录" />
        <PressArea onPress={() => press('cancel_account')} style={styles.cancellation}>
          <Text style={styles.quiet}>注销账户</Text>
        </PressArea>
      </ScrollView>

      {openWindow === 'name' && (
        <NicknameDialog nickname={person.nickname} onChanged={redraw} onClosed={onClosed} />
      )}
      {openWindow === 'about' && <AboutModal onClosed={onClosed} />}
      {openWindow === 'logout' && <LogoutDialog onClosed={onClosed} onConfirmed={leaveAccount} />}
      {openWindow === 'cancel_account' && (
        <CancellationDialog onCancelled={leaveAccount} onClosed={onClosed} role={role} />
      )}
    </BarPage>
  );
}

/** For who comes to change their picture: once, as long as the page is open. */
function useAutoPick(changeAvatar: () => void) {
  const { autoPickAvatar } = useRouteParams<'/profile/settings'>();
  const started = useRef(false);
  const start = useEffectEvent(() => {
    // Route parameters are text, hence the comparison with 'true'. The ref outlasts the second
    // effect run of strict mode.
    if (autoPickAvatar !== 'true' || started.current) return;
    started.current = true;
    changeAvatar();
  });
  useEffect(() => start(), []);
}

const styles = StyleSheet.create({
  content: { padding: layout.pagePadding },
  heading: { marginBottom: spacing.sm },
  logout: { marginTop: spacing.xl },
  cancellation: {
    minHeight: layout.minTouchTarget,
    justifyContent: 'center',
    alignSelf: 'center',
    marginTop: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  quiet: { ...pageText.caption, color: firstLevelTheme.textTertiary },
});
