/*
 * Gives each role its own view of the shared store: tokens under fixed keys, everything else under
 * the role's prefix. getRoleStorage makes a role's object on first use and returns the same one
 * afterwards; the object holds no session data itself, so each read goes to the store. Clearing a
 * session starts a new epoch, but setSession doesn't, which lets a token refresh use it without
 * ending the session.
 */
import { appKV } from './app-kv';
import type { AppRole } from './app-role';
import { startSessionEpoch } from './session-epoch';
import {
  ACCESS_EXPIRES_AT_KEY,
  getStorageKey,
  getTokenKeys,
  ROLE_STORAGE_PREFIX,
} from './storage-keys';

interface SessionTokens {
  token: string;
  refreshToken?: string;
  /** Seconds. Without it the expiry stored before stays in force. */
  accessExpiresIn?: number;
}

export type RoleStorage = ReturnType<typeof createRoleStorage>;

export function createRoleStorage(role: AppRole) {
  const tokenKeys = getTokenKeys(role);

  const getItem = (key: string): string | null => appKV.getString(getStorageKey(role, key)) ?? null;
  const setItem = (key: string, text: string): void => appKV.set(getStorageKey(role, key), text);
  const removeItem = (key: string): void => appKV.remove(getStorageKey(role, key));

  return {
    getItem,
    setItem,
    removeItem,
    getJSON<T>(key: string): T | null {
      try {
        // A missing item is parsed as the text "null" and gives null without throwing. Nothing
        // checks that the parsed value fits T.
        return JSON.parse(getItem(key) ?? 'null');
      } catch {
        return null;
      }
    },
    setJSON(key: string, value: unknown): void {
      setItem(key, JSON.stringify(value));
    },
    getAccessToken: (): string | null => appKV.getString(tokenKeys.access) ?? null,
    getRefreshToken: (): string | null => appKV.getString(tokenKeys.refresh) ?? null,
    getAccessExpiresAt(): number | null {
      const text = getItem(ACCESS_EXPIRES_AT_KEY);
      const expiresAt = Number(text);
      // The text is tested as well, because Number(null) and Number('') are both 0 and would pass
      // as an expiry.
      return text && Number.isFinite(expiresAt) ? expiresAt : null;
    },
    setSession({ token, refreshToken, accessExpiresIn }: SessionTokens): void {
      appKV.set(tokenKeys.access, token);
      // Without a new refresh token the stored one goes, so that it can't be paired with an access
      // token it didn't come with.
      if (refreshToken) appKV.set(tokenKeys.refresh, refreshToken);
      else appKV.remove(tokenKeys.refresh);
      if (accessExpiresIn && accessExpiresIn > 0) {
        // Seconds from now become a point in time: 3600 at 1,700,000,000,000 is stored as
        // 1,700,003,600,000.
        setItem(ACCESS_EXPIRES_AT_KEY, String(Date.now() + accessExpiresIn * 1000));
      }
    },
    clearSession(): void {
      // From here on, slow work begun under this session finds another epoch and can drop its
      // results.
      startSessionEpoch(role);
      // The token keys start with "hyyt_", not with the role's prefix "hyyt/", so removeByPrefix
      // below would miss them.
      appKV.remove(tokenKeys.access);
      appKV.remove(tokenKeys.refresh);
      removeItem(ACCESS_EXPIRES_AT_KEY);
      appKV.removeByPrefix(ROLE_STORAGE_PREFIX[role]);
    },
  };
}

const storages: Partial<Record<AppRole, RoleStorage>> = {};

export function getRoleStorage(role: AppRole): RoleStorage {
  storages[role] ??= createRoleStorage(role);
  return storages[role];
}
