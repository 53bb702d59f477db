import type { AppRole } from './app-role';

export const ROLE_STORAGE_PREFIX = {
  user: 'hyyt/user/',
  pilot: 'hyyt/pilot/',
} as const satisfies Record<AppRole, string>;

const TOKEN_KEYS = {
  user: { access: 'hyyt_user_access_token', refresh: 'hyyt_user_refresh_token' },
  pilot: { access: 'hyyt_pilot_access_token', refresh: 'hyyt_pilot_refresh_token' },
} as const satisfies Record<AppRole, { access: string; refresh: string }>;

/** Under the role's prefix: when its access token expires, in milliseconds since the epoch. */
export const ACCESS_EXPIRES_AT_KEY = 'auth/access_expires_at';

/** Under the role's prefix: the record of the person who is logged in. */
export const USER_INFO_KEY = 'auth/user_info';

export function getStorageKey(role: AppRole, key: string): string {
  return ROLE_STORAGE_PREFIX[role] + key;
}

export function getTokenKeys(role: AppRole): { access: string; refresh: string } {
  return TOKEN_KEYS[role];
}
