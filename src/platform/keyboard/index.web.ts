import { type ReactNode, useEffect } from 'react';

/** Roles that the space bar presses everywhere, but react-native-web leaves to Enter. */
const PRESSED_BY_SPACE = '[role="checkbox"], [role="radio"], [role="switch"], [role="tab"]';

/** The browser moves a focused field into view by itself; here only the space bar needs help. */
export function KeyboardProvider({ children }: { children: ReactNode }) {
  useEffect(() => {
    document.addEventListener('keydown', pressBySpace);
    return () => document.removeEventListener('keydown', pressBySpace);
  }, []);
  return children;
}

function pressBySpace(event: KeyboardEvent) {
  const { key, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSED_BY_SPACE)) return;
  event.preventDefault();
  target.click();
}
