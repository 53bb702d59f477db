import { isExpiredLogin, notifyUnauthorized } from '@/core/http';
import {
  type AppRole,
  getCurrentRole,
  getRoleStorage,
  getSessionEpoch,
  isRoleLoggedIn,
  setCurrentRole,
  USER_INFO_KEY,
} from '@/core/storage';
import { ROLE_IM_INFO_KEY, reloginIMAfterRoleSwitch } from '@/services/im-login';
import { refreshRoleTokens, runningRefreshEnded } from './refresh-tokens';
import { belongsToAnother, getRoleUserInfo } from './role-records';

/**
 * Makes the role current, with new tokens where the server gives them. The current role stays when
 * the session that asked has ended; callers then go to the login.
 */
export async function switchAppRole(role: AppRole): Promise<void> {
  const person = getRoleUserInfo(getCurrentRole())?.userId;
  // Somebody else's login stays theirs: new tokens would be this person's.
  if (isRoleLoggedIn(role) && belongsToAnother(role, person)) {
    setCurrentRole(role);
    return;
  }
  if (!(await shareLogin(role))) return;
  setCurrentRole(role);

  try {
    await reloginIMAfterRoleSwitch();
  } catch (error) {
    console.warn('[Session] IM relogin after role switch failed:', String(error));
  }
}

/**
 * Logs whoever uses the current role in to the other one as well, where the server gives tokens for it.
 * Completes with `false` when the session that asked has ended, or the role has become current.
 */
export async function shareLogin(role: AppRole): Promise<boolean> {
  const current = getCurrentRole();
  if (role === current) return false;
  // It replaces the refresh token that would be sent here.
  await runningRefreshEnded();

  const owner = [current, role].find((each) => getRoleStorage(each).getRefreshToken());
  if (!owner) return true;
  try {
    const epoch = getSessionEpoch(owner);
    if (!(await refreshRoleTokens(role, owner))) {
      // When only a refresh has replaced the token meanwhile, ask again with the new one.
      return getSessionEpoch(owner) === epoch && (await shareLogin(role));
    }
  } catch (error) {
    if (isExpiredLogin(error)) {
      console.warn('[Session] shareLogin: refresh token expired');
      await notifyUnauthorized(owner);
      return false;
    }
    console.warn('[Session] shareLogin failed, falling back:', String(error));
  }
  copySharedAuthProfile(current, role);
  return true;
}

/** One account serves both roles: a role without records takes those of the other. */
function copySharedAuthProfile(from: AppRole, to: AppRole): void {
  for (const key of [USER_INFO_KEY, ROLE_IM_INFO_KEY]) {
    const record = getRoleStorage(from).getJSON(key);
    if (record && !getRoleStorage(to).getJSON(key)) getRoleStorage(to).setJSON(key, record);
  }
}
