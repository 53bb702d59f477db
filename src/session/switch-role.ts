import { ApiError, notifyUnauthorized } from '@/core/http';
import {
  type AppRole,
  getCurrentRole,
  getRoleStorage,
  getSessionEpoch,
  isRoleLoggedIn,
  setCurrentRole,
} from '@/core/storage';
import { ROLE_IM_INFO_KEY, reloginIMAfterRoleSwitch } from '@/services/im-login';
import { refreshRoleTokens, runningRefreshEnded } from './refresh-tokens';
import { belongsToAnother, getRoleUserInfo, USER_INFO_KEY } from './role-records';

/**
 * Makes the role current, with new tokens where the server gives them. The current role stays when
 * the session that asked has ended; callers then go to the login.
 */
export async function switchAppRole(role: AppRole): Promise<void> {
  const current = getCurrentRole();
  if (role === current) return;
  // Somebody else's login stays theirs: new tokens would be this person's.
  if (isRoleLoggedIn(role) && belongsToAnother(role, getRoleUserInfo(current)?.userId)) {
    setCurrentRole(role);
    return;
  }
  // It replaces the refresh token that would be sent here.
  await runningRefreshEnded();

  const owner = [current, role].find((each) => getRoleStorage(each).getRefreshToken());
  if (owner) {
    try {
      const epoch = getSessionEpoch(owner);
      if (!(await refreshRoleTokens(role, owner))) {
        // When only a refresh has replaced the token meanwhile, ask again with the new one.
        return getSessionEpoch(owner) === epoch ? await switchAppRole(role) : undefined;
      }
    } catch (error) {
      if (isExpiredLogin(error)) {
        console.warn('[Session] switchAppRole: refresh token expired');
        await notifyUnauthorized(owner);
        return;
      }
      console.warn('[Session] switchAppRole failed, falling back:', String(error));
    }
    copySharedAuthProfile(current, role);
  }
  setCurrentRole(role);

  try {
    await reloginIMAfterRoleSwitch();
  } catch (error) {
    console.warn('[Session] IM relogin after role switch failed:', String(error));
  }
}

function isExpiredLogin(error: unknown): boolean {
  return error instanceof ApiError && (error.status === 401 || error.status === 40101);
}

/** One account serves both roles: a role without records takes those of the other. */
function copySharedAuthProfile(from: AppRole, to: AppRole): void {
  for (const key of [USER_INFO_KEY, ROLE_IM_INFO_KEY]) {
    const record = getRoleStorage(from).getJSON(key);
    if (record && !getRoleStorage(to).getJSON(key)) getRoleStorage(to).setJSON(key, record);
  }
}
