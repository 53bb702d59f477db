const LONGEST_DELAY_MS = 1000;

/** What another window has stored by now can be read here when this completes. */
export function otherWindowsWritten(): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, LONGEST_DELAY_MS));
}

/** Calls the listener each time another window has changed the store. */
export function onOtherWindowWrite(listener: () => void): () => void {
  window.addEventListener('storage', listener);
  return () => window.removeEventListener('storage', listener);
}

let isStartingAnew = false;

/** Drops all that this window shows and is about to do, and opens its start page. */
export function startWindowAnew(): void {
  // Each write of the other window asks for it. Interrupted by a second one, Chromium can crash.
  if (isStartingAnew) return;
  isStartingAnew = true;
  window.location.replace('/');
}
