import type { AppRole } from './app-role';
import { getRoleStorage } from './role-storage';

/** An expired access token counts as logged out, whatever the refresh token. */
export function isRoleLoggedIn(role: AppRole): boolean {
  const storage = getRoleStorage(role);
  if (!storage.getAccessToken()) return false;
  const expiresAt = storage.getAccessExpiresAt();
  return expiresAt === null || expiresAt <= 0 || expiresAt > Date.now();
}
