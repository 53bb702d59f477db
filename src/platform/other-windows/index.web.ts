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

/** Drops all that this window shows and is about to do, and opens its start page. */
export function startWindowAnew(): void {
  window.location.replace('/');
}
