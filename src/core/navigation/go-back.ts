import { router } from 'expo-router';
import { goBackInBrowser } from '@/platform/back-press';

/** To the screen before; home from a page that the app was started at. */
export function goBack() {
  if (router.canGoBack()) router.back();
  else if (!goBackInBrowser()) router.replace('/');
}
