import { type ReactNode, useEffect } from 'react';
import { moveInGroup } from './choice-groups';
import { keepPageBelowWindows, keepPageFocus, showFocused } from './page-focus';

/**
 * What keys press everywhere else, but react-native-web doesn't: it leaves choices to Enter, and
 * links to the browser, which presses only those with an address.
 */
const PRESSED_BY: Record<string, string> = {
  ' ': '[role="checkbox"], [role="radio"], [role="switch"], [role="tab"]',
  Enter: '[role="link"]:not([href])',
};

/** The browser moves a focused field into view by itself; here only some keys need help. */
export function KeyboardProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    // On the way down: what can be pressed keeps the keys that it knows from going up.
    document.addEventListener('keydown', handleKey, true);
    return () => document.removeEventListener('keydown', handleKey, true);
  }, []);
  useEffect(keepPageFocus, []);
  useEffect(keepPageBelowWindows, []);
  return children;
}

/** The one that lies on the screen. No browser tells: a phone's opens for each field that is written in. */
export const isKeyboardOpen = () =>
  matchMedia('(pointer: coarse)').matches &&
  document.activeElement?.matches('input, textarea') === true;

/** The browser does it. */
export function showWrittenField(..._views: unknown[]): void {}

function handleKey(event: KeyboardEvent) {
  pressByKey(event);
  moveInGroup(event);
  // The browser moves the focus only after this.
  if (event.key === 'Tab') requestAnimationFrame(showFocused);
}

function pressByKey(event: KeyboardEvent) {
  const { key, target } = event;
  const pressed = PRESSED_BY[key];
  if (!pressed || !(target instanceof HTMLElement) || !target.matches(pressed)) return;
  event.preventDefault();
  target.click();
}
