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

/** Tells the other windows something. They hear it after all that was stored before. */
function tell(entry: string, text: string): void {
  try {
    localStorage.setItem(entry, text);
  } catch {
    // No space is left: they notice it when they open their next page.
  }
  localStorage.removeItem(entry);
}

function hear(entry: string, listener: (text: string) => void): () => void {
  const listen = ({ key, newValue }: StorageEvent) => {
    if (key === entry && newValue) listener(newValue);
  };
  window.addEventListener('storage', listen);
  return () => window.removeEventListener('storage', listen);
}

/** Tells that a role was logged out. */
export const tellLogout = (role: string) => tell('logout', role);

export const onLogoutElsewhere = (listener: (role: string) => void) => hear('logout', listener);

/** Tells what was changed on the server. */
export const tellChange = (subject: string) => tell('change', subject);

export const onChangeElsewhere = (listener: (subject: string) => void) => hear('change', listener);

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
