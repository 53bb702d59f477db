import { isPassingTrouble, notifyUnauthorized } from '@/core/http';
import { type AppRole, getCurrentRole, getRoleStorage, getSessionEpoch } from '@/core/storage';
import { otherWindowsWritten } from '@/platform/other-windows';
import { refreshLoginToken, toApiSmsLoginRole } from '@/services/api/login';
import { belongsToAnother, getRoleUserInfo } from './role-records';
import { clearRoleSession, updateRoleTokens } from './save-session';

const REFRESH_AHEAD_MS = 5 * 60_000;

let running: Promise<void> | null = null;

/**
 * Concurrent callers share one refresh. A failure has ended the session by the time it arrives, unless
 * only the network or the server failed: the tokens still hold then, and the next refresh tries again.
 */
export function refreshAccessTokenIfNeeded(force = false): Promise<void> {
  running ??= refreshCurrentRole(force).finally(() => {
    running = null;
  });
  return running;
}

/** Ends with the refresh that is under way, if any, whatever its outcome. */
export async function runningRefreshEnded(): Promise<void> {
  await running?.catch(() => undefined);
}

async function refreshCurrentRole(force: boolean): Promise<void> {
  const role = getCurrentRole();
  const storage = getRoleStorage(role);
  if (!storage.getRefreshToken()) return;
  const expiresAt = storage.getAccessExpiresAt();
  if (!force && expiresAt && Date.now() < expiresAt - REFRESH_AHEAD_MS) return;

  try {
    await refreshRoleTokens(role, role);
  } catch (error) {
    // As text: the error's data is the answer, which may hold a token.
    console.warn('[Session] refresh token failed:', String(error));
    if (!isPassingTrouble(error)) await notifyUnauthorized(role);
    throw error;
  }
}

/**
 * Gets new tokens for `target` with the refresh token of `owner`. An answer or failure that comes
 * after one of the two sessions was ended or replaced changes nothing, and gives false.
 */
export async function refreshRoleTokens(target: AppRole, owner: AppRole): Promise<boolean> {
  const refreshToken = getRoleStorage(owner).getRefreshToken() ?? '';
  const epoch = getSessionEpoch(target);
  const isLate = () =>
    getRoleStorage(owner).getRefreshToken() !== refreshToken || getSessionEpoch(target) !== epoch;

  try {
    const tokens = await refreshLoginToken({ refreshToken, role: toApiSmsLoginRole(target) });
    if (isLate()) return false;
    // The tokens are the owner's, so records of another account can't stay beside them.
    const userId = getRoleUserInfo(owner)?.userId;
    if (userId && belongsToAnother(target, userId)) clearRoleSession(target);
    updateRoleTokens(target, tokens);
    return true;
  } catch (error) {
    // A refused token may be one that another window has just used, and replaced.
    if (!isLate()) await otherWindowsWritten();
    if (isLate()) return false;
    throw error;
  }
}
