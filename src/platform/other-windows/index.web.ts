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

const LOGOUT_ENTRY = 'logout';

/** Tells the other windows that a role was logged out. They hear it after all that was stored before. */
export function tellLogout(role: string): void {
  try {
    localStorage.setItem(LOGOUT_ENTRY, role);
  } catch {
    // No space is left: they notice it when they open their next page.
  }
  localStorage.removeItem(LOGOUT_ENTRY);
}

export function onLogoutElsewhere(listener: (role: string) => void): () => void {
  const hear = ({ key, newValue }: StorageEvent) => {
    if (key === LOGOUT_ENTRY && newValue) listener(newValue);
  };
  window.addEventListener('storage', hear);
  return () => window.removeEventListener('storage', hear);
}

let isStartingAnew = false;

/** Drops all that this window shows and is about to do, and opens its start page. */
export function startWindowAnew(): void {
  // Each write of the other window asks for it. Interrupted by a second one, Chromium can crash.
  if (isStartingAnew) return;
  isStartingAnew = true;
  window.location.replace('/');
}

/** What this window keeps for itself, also over a reload. A duplicated tab starts with a copy. */
export const windowMemory: Storage | undefined = window.sessionStorage;
