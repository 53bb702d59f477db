/*
 * Draws the top of a home: the place, a pill for switching roles and the row of tabs. It keeps no
 * state of its own. The place and the chosen tab come from the parent, the role from its context,
 * and what it doesn't use itself is passed on to `MainTabsRow` as it is.
 */
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRole } from '@/core/navigation/role-context';
import { MainTabsRow } from '@/features/home/home-shell';
import type { HomeMainTab } from '@/features/home/home-shell/home-main-tab';
import { homeShellStyles } from '@/features/home/home-shell/home-shell-styles';
import { useRoleSwitch } from '@/features/home/use-role-switch';
import { homeImages } from '@/ui/images/home';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';

interface HomeHeaderProps {
  place: string;
  onPlacePress: () => void;
  mainTab: HomeMainTab;
  onMainTabChange: (tab: HomeMainTab) => void;
  /**
   * May stay undefined all the way down, since the default in `MainTabsRow` then applies.
   */
  discoverLabel?: string;
}

/** Where the person is, the way to the other role, and the tabs. */
export function HomeHeader({ place, onPlacePress, ...tabs }: HomeHeaderProps) {
  // The pill names the version a press leads to, not the present one: a pilot reads 用户版, a user
  // 飞手版.
  const role = useRole();
  const switchRole = useRoleSwitch();
  // Added as padding inside the header, so that its dark background reaches up behind the status
  // bar.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[homeShellStyles.header, { paddingTop: top }]}>
      <LightStatusBar />
      <View style={homeShellStyles.headerTopRow}>
        <PressArea onPress={onPlacePress} style={homeShellStyles.locationRow}>
          <Text numberOfLines={1} style={homeShellStyles.locationText}>
            {place}
          </Text>
          <Picture source={homeImages.icLocationMarker} style={homeShellStyles.locationPin} />
        </PressArea>
        <PressArea
          onPress={switchRole}
          pressedOpacity={homeShellStyles.pressed.opacity}
          style={homeShellStyles.versionPill}
        >
          <Picture source={homeImages.icLocationPin} style={homeShellStyles.versionPin} />
          <Text style={homeShellStyles.versionText}>{role === 'pilot' ? '用户版' : '飞手版'}</Text>
        </PressArea>
      </View>
      <MainTabsRow {...tabs} />
    </View>
  );
}
