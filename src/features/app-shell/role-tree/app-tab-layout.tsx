/*
 * Builds the tab bar of a role, with labels by role, an unread count on the message tab and a
 * background that blurs the screen behind it. The wrapper around each tab's screen gets a callback
 * for handing over its view, and the focus tells it whether it is active. That view goes into
 * state and becomes the source of the blur; until the first one arrives, the bar has no blur.
 */
import { BlurView } from 'expo-blur';
import { Tabs, useIsFocused } from 'expo-router';
import { type ReactNode, type RefObject, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTotalUnreadCount } from '@/chat-kit/conversation/use-total-unread-count';
import { APP_TABS, getTabLabel } from '@/core/navigation/app-tabs';
import { useRole } from '@/core/navigation/role-context';
import { firstLevelTheme } from '@/ui/theme';
import { ImageTabBarIcon } from './image-tab-bar-icon';
import { TabBlurTarget } from './tab-blur-target';
import { UnreadBadge } from './unread-badge';
import { useTabBarOptions } from './use-tab-bar-options';

/** The five tabs of a role. */
export function AppTabLayout() {
  const role = useRole();
  const unreadCount = useTotalUnreadCount();
  const barOptions = useTabBarOptions();
  // A new record for each view: the blur looks for its source only when the record changes.
  const [blurSource, setBlurSource] = useState<RefObject<View | null>>();
  // For the same view the old record is returned, so React has nothing to update. The function
  // itself stays the same between renders, so an effect that depends on it isn't run again.
  const blurFrom = useCallback(
    (view: View) => setBlurSource((last) => (last?.current === view ? last : { current: view })),
    [],
  );

  return (
    <Tabs
      screenLayout={({ children }) => <TabScreen onActivate={blurFrom}>{children}</TabScreen>}
      screenOptions={{
        ...barOptions,
        headerShown: false,
        sceneStyle: { backgroundColor: firstLevelTheme.content },
        // Android looks for the source of the blur only when the blur is mounted.
        tabBarBackground: () =>
          blurSource && (
            <BlurView
              blurMethod="dimezisBlurView"
              blurTarget={blurSource}
              intensity={70}
              style={StyleSheet.absoluteFill}
              tint="light"
            >
              <View style={styles.veil} />
            </BlurView>
          ),
      }}
    >
      {APP_TABS.map(({ route, icon }) => {
        const title = getTabLabel(icon, role);
        // With 3 unread, the spoken label of the message tab is its title followed by '，3条未读';
        // with 0 it is the title alone.
        const unread = icon === 'message' ? unreadCount : 0;
        return (
          <Tabs.Screen
            key={route}
            name={route}
            options={{
              title,
              tabBarAccessibilityLabel: unread > 0 ? `${title}，${unread}条未读` : title,
              tabBarIcon: ({ focused }) => (
                <View>
                  <ImageTabBarIcon focused={focused} tab={icon} />
                  <UnreadBadge count={unread} />
                </View>
              ),
            }}
          />
        );
      })}
    </Tabs>
  );
}

/**
 * A component of its own, because useIsFocused reports on the screen it is called in; called in
 * AppTabLayout, it would speak of the whole tab tree.
 */
function TabScreen(props: { onActivate: (view: View) => void; children: ReactNode }) {
  return <TabBlurTarget active={useIsFocused()} {...props} />;
}

const styles = StyleSheet.create({
  // The blur of a dark picture alone is as grey as the labels.
  veil: { flex: 1, backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});
