/*
 * Sets up the stack for the shared screens: no built-in header, an entry animation by name, and a
 * wrapper around each screen except the login. The names are route paths relative to this layout,
 * so a renamed route file needs its entry here renamed too.
 */
import { Stack } from 'expo-router';
import { OpenersScreen } from './role-screens';

/** The stack of the screens that both roles reach; those not named here enter in the default way. */
export function CommonLayout() {
  // The wrapper gets route.key, which differs for each entry in the stack, so the same screen
  // opened twice has two keys. The test for "login" compares the route's name, not its address.
  // The fades are for login and scan; video-detail and vod-feed-demo rise from the bottom.
  return (
    <Stack
      screenLayout={({ route, children }) =>
        // The login's screens choose the role.
        route.name === 'login' ? (
          children
        ) : (
          <OpenersScreen pageKey={route.key}>{children}</OpenersScreen>
        )
      }
      screenOptions={{ headerShown: false }}
    >
      <Stack.Screen name="refresh-list-demo" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="caac/[feature]" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="news/[id]" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="login" options={{ animation: 'fade' }} />
      <Stack.Screen name="scan" options={{ animation: 'fade' }} />
      <Stack.Screen name="debug-view" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="profile/loading-debug" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="demo1" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="demo2" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="circle/post-detail" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="circle/video-detail" options={{ animation: 'slide_from_bottom' }} />
      <Stack.Screen name="vod-feed-demo" options={{ animation: 'slide_from_bottom' }} />
      <Stack.Screen name="vod-player-demo" options={{ animation: 'slide_from_right' }} />
      <Stack.Screen name="webview" options={{ animation: 'slide_from_right' }} />
    </Stack>
  );
}
