/*
 * Draws the tab's title with its actions: settings for everybody, the scanner for all roles but
 * the pilot. Both presses send their event first and then open a page. Settings is a page of the
 * profile and goes through the given `push`; the scanner is a common route and goes through
 * `openOnce`.
 */
import Scan from 'lucide-react-native/icons/scan-line';
import Settings from 'lucide-react-native/icons/settings';
import { StyleSheet, View } from 'react-native';
import { commonRoutes } from '@/core/navigation/routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import type { AppRole } from '@/core/storage';
import { AnalyticsEvent, trackEvent, trackEventData } from '@/services/analytics';
import { Heading } from '@/ui/heading';
import { darkText } from '@/ui/text-styles';
import { firstLevelTheme, layout } from '@/ui/theme';
import { HeaderAction } from './header-action';
import type { ProfilePushes } from './profile-nav';

interface ProfileTopBarProps extends Pick<ProfilePushes, 'push'> {
  role: AppRole;
}

export function ProfileTopBar({ push, role }: ProfileTopBarProps) {
  const openOnce = useOpenOnce();

  // The event goes out before `openOnce` is asked, so the press is counted whether or not a page
  // opens. `source` tells this scan button from others that send the same event.
  function scan() {
    trackEventData(AnalyticsEvent.MyScanClick, { source: 'my_center' });
    openOnce(commonRoutes.scan);
  }

  function openSettings() {
    trackEvent(AnalyticsEvent.MySettingClick);
    push('settings');
  }

  return (
    <View style={styles.bar}>
      <Heading style={styles.title} title="我的" />
      {role !== 'pilot' && <HeaderAction icon={Scan} label="扫一扫" onPress={scan} />}
      <HeaderAction icon={Settings} label="设置" onPress={openSettings} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: layout.pagePadding,
    // The last icon, not its round area, stands in line with the page.
    paddingRight: layout.pagePadding - 11,
  },
  title: { ...darkText.display, flex: 1, color: firstLevelTheme.chromeText },
});
