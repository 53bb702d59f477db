import { onKeptPageShown } from '@/platform/foreground';
import { windowMemory } from '@/platform/other-windows';
import { appKV } from './app-kv';

export const APP_ROLES = ['pilot', 'user'] as const;
export type AppRole = (typeof APP_ROLES)[number];

export const APP_ROLE_STORAGE_KEY = 'hyyt/app/current_role';

export function isAppRole(value: unknown): value is AppRole {
  return value === 'pilot' || value === 'user';
}

/** The role that this page has set. Shown again after another page of the window, it goes on with that one. */
let ownRole: AppRole | undefined;
// Here, so that it comes before the screens' own listeners, which load at once.
onKeptPageShown(() => ownRole && setWindowRole(ownRole));

/** Each window of a browser has a role of its own; the stored one is for new windows. */
export function getCurrentRole(): AppRole {
  const own = windowMemory?.getItem(APP_ROLE_STORAGE_KEY);
  if (isAppRole(own)) return own;
  const stored = appKV.getString(APP_ROLE_STORAGE_KEY);
  return isAppRole(stored) ? stored : 'user';
}

export function setCurrentRole(role: AppRole): void {
  ownRole = role;
  windowMemory?.setItem(APP_ROLE_STORAGE_KEY, role);
  appKV.set(APP_ROLE_STORAGE_KEY, role);
}

/** For use while drawing, which must not fail because the browser's store is full. */
export function setWindowRole(role: AppRole): void {
  ownRole = role;
  if (windowMemory) windowMemory.setItem(APP_ROLE_STORAGE_KEY, role);
  else appKV.set(APP_ROLE_STORAGE_KEY, role);
}

export function clearCurrentRole(): void {
  windowMemory?.removeItem(APP_ROLE_STORAGE_KEY);
  appKV.remove(APP_ROLE_STORAGE_KEY);
}
