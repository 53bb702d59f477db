export { takeBackPress } from './back-button';

/** The browser still knows the page before when a reload has made the router forget it. */
export function goBackInBrowser(): boolean {
  const { navigation } = window;
  const pageBefore = navigation?.entries()[(navigation.currentEntry?.index ?? 0) - 1];
  // Before a typed address stands another start of the app: going there would end this one with its toasts.
  if (!pageBefore?.sameDocument) return false;
  navigation.back();
  return true;
}
