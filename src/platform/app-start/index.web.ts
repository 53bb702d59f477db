import { ignoreStrayClicks } from './double-click';

/** Opens the site's root at once at the page that it would lead to: a redirect draws everything twice. */
export function startApp(getStartPath: () => string) {
  const { pathname, search } = window.location;
  if (pathname === '/' && search === '') window.history.replaceState(null, '', getStartPath());
  ignoreStrayClicks();

  require('@expo/metro-runtime');
  // What the router's entry does too, but there React stops every 5 ms, and the first page comes later.
  const { registerRootComponent } = require('expo') as typeof import('expo');
  registerRootComponent(require('expo-router/build/qualified-entry').App);
}
