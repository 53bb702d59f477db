import { router } from 'expo-router';

/** To the screen before; home from a page that the app was started at, as after a reload. */
export function goBack() {
  if (router.canGoBack()) router.back();
  else router.replace('/');
}
