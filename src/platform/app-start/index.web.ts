import { watchBackButton } from '@/platform/back-press/back-button';
import { ignoreStrayClicks } from './double-click';
import { stepOverFrames } from './step-over-frames';

const BLOCKED =
  '浏览器不允许禾翼云途保存数据，因此无法登录。请在浏览器的设置里允许 Cookie 和网站数据，然后重新加载。';

/** Longer, and the splash shows before the first screen is there. */
const LONGEST_WAIT_MS = 500;

/**
 * Opens the site's root at once at the page that it would lead to: a redirect draws everything twice.
 * So does a screen that comes after the first drawing, which `loadFirst` brings before it.
 */
export function startApp(
  getStartPath: () => string,
  loadFirst: () => Promise<unknown> | undefined,
) {
  if (!hasStorage()) return showTrouble(BLOCKED);
  const { pathname, search } = window.location;
  const startPath = getStartPath();
  if (pathname === '/' && search === '') window.history.replaceState(null, '', startPath);
  ignoreStrayClicks();
  stepOverFrames();
  watchBackButton();

  require('@expo/metro-runtime');
  // What the router's entry does too, but there React stops every 5 ms, and the first page comes later.
  const { registerRootComponent } = require('expo') as typeof import('expo');
  const loading = window.location.pathname === startPath ? loadFirst() : undefined;
  const { App } = require('expo-router/build/qualified-entry');
  const draw = () => registerRootComponent(App);
  // At once where nothing is waited for: the browser would first draw the empty page.
  if (!loading) return draw();
  const waiting = new Promise((end) => setTimeout(end, LONGEST_WAIT_MS));
  // In a turn of its own, where the page's notice hears of a failure.
  Promise.race([loading.catch(() => {}), waiting]).then(() => setTimeout(draw));
}

/** Where cookies are blocked, even a look at it fails. */
function hasStorage(): boolean {
  try {
    return Boolean(window.localStorage);
  } catch {
    return false;
  }
}

/** `index.html` has this notice for whatever stops a start. */
function showTrouble(text: string) {
  const notice = document.querySelector('#trouble p');
  if (notice) notice.textContent = text;
  document.body.className = 'stopped';
}
