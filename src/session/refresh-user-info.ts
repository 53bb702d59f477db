import { getCurrentRole, getSessionEpoch } from '@/core/storage';
import type { UserInfo } from '@/services/api/login-answers';
import { getUserProfile } from '@/services/api/profile';
import { saveCurrentUserInfo } from './save-session';

/** Asks for the current role's person, and stores the answer unless it comes too late for that. */
export async function refreshUserInfo(): Promise<UserInfo> {
  const role = getCurrentRole();
  const epoch = getSessionEpoch(role);
  const info = await getUserProfile();
  if (getCurrentRole() === role && getSessionEpoch(role) === epoch) saveCurrentUserInfo(info);
  return info;
}
