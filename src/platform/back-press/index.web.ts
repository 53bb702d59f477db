export { takeBackPress } from './back-button';

/** The browser still knows the page before when a reload has made the router forget it. */
export function goBackInBrowser(): boolean {
  const canGoBack = window.navigation?.canGoBack ?? false;
  if (canGoBack) window.navigation.back();
  return canGoBack;
}
