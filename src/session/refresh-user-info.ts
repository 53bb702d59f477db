import { type Account, getAccount, getCurrentRole, isStillLoggedIn } from '@/core/storage';
import type { UserInfo } from '@/services/api/login-answers';
import { getUserProfile } from '@/services/api/profile';
import { saveCurrentUserInfo } from './save-session';

/** Counts refreshes and changes in their order: an answer never takes the place of a later one's. */
let latest = 0;
/** The one that brought what is stored. */
let stored = 0;

/** Asks for the current role's person, and stores the answer unless it comes too late for that. */
export async function refreshUserInfo(): Promise<void> {
  const account = getAccount();
  latest += 1;
  const number = latest;
  const info = await getUserProfile();
  if (!isCurrent(account) || number < stored) return;
  stored = number;
  saveCurrentUserInfo(info);
}

/** For calls that change the person and answer with the new record, which is then stored. */
export async function changeUserInfo(
  change: () => Promise<{ userInfo?: UserInfo }>,
  account = getAccount(),
): Promise<void> {
  const { userInfo } = await change();
  if (!isCurrent(account)) return;
  // After every refresh that is on its way: it may bring the record as it was before.
  latest += 1;
  stored = latest;
  if (userInfo) saveCurrentUserInfo(userInfo);
  else await refreshUserInfo();
}

const isCurrent = (account: Account) =>
  getCurrentRole() === account.role && isStillLoggedIn(account);
