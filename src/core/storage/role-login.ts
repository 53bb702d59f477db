import type { AppRole } from './app-role';
import { getRoleStorage } from './role-storage';
import { USER_INFO_KEY } from './storage-keys';

/** An expired access token counts as logged out, whatever the refresh token. */
export function isRoleLoggedIn(role: AppRole): boolean {
  const storage = getRoleStorage(role);
  if (!storage.getAccessToken()) return false;
  const expiresAt = storage.getAccessExpiresAt();
  return expiresAt === null || expiresAt <= 0 || expiresAt > Date.now();
}

/** The id of whoever is, or was last, logged in under the role. */
export function getRoleUserId(role: AppRole): string | undefined {
  return getRoleStorage(role).getJSON<{ userId?: string }>(USER_INFO_KEY)?.userId;
}
