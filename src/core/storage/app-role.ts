import { appKV } from './app-kv';

export const APP_ROLES = ['pilot', 'user'] as const;
export type AppRole = (typeof APP_ROLES)[number];

export const APP_ROLE_STORAGE_KEY = 'hyyt/app/current_role';

export function isAppRole(value: unknown): value is AppRole {
  return value === 'pilot' || value === 'user';
}

export function getCurrentRole(): AppRole {
  const stored = appKV.getString(APP_ROLE_STORAGE_KEY);
  return isAppRole(stored) ? stored : 'user';
}

export function setCurrentRole(role: AppRole): void {
  appKV.set(APP_ROLE_STORAGE_KEY, role);
}

export function clearCurrentRole(): void {
  appKV.remove(APP_ROLE_STORAGE_KEY);
}
