import { getCurrentRole, getSessionEpoch } from '@/core/storage';
import type { UserInfo } from '@/services/api/login-answers';
import { getUserProfile } from '@/services/api/profile';
import { saveCurrentUserInfo } from './save-session';

let changes = 0;
let refreshes = 0;
/** The refresh that brought what is stored. */
let stored = 0;

/** Asks for the current role's person, and stores the answer unless it comes too late for that. */
export async function refreshUserInfo(): Promise<void> {
  const isSameLogin = rememberLogin();
  const changesBefore = changes;
  refreshes += 1;
  const number = refreshes;
  const info = await getUserProfile();
  if (!isSameLogin() || changes !== changesBefore || number < stored) return;
  stored = number;
  saveCurrentUserInfo(info);
}

/** For calls that change the person and answer with the new record, which is then stored. */
export async function changeUserInfo(
  change: () => Promise<{ userInfo?: UserInfo }>,
): Promise<void> {
  const isSameLogin = rememberLogin();
  const { userInfo } = await change();
  if (!isSameLogin()) return;
  // A refresh that is on its way may bring the record as it was before.
  changes += 1;
  if (userInfo) saveCurrentUserInfo(userInfo);
  else await refreshUserInfo();
}

/** Gives a function that tells whether the login of now is still the current one. */
export function rememberLogin(): () => boolean {
  const role = getCurrentRole();
  const epoch = getSessionEpoch(role);
  return () => getCurrentRole() === role && getSessionEpoch(role) === epoch;
}
