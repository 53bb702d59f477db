import type { Account } from '@/core/storage';
import type { UserInfo } from '@/services/api/login-answers';
import { getUserProfile } from '@/services/api/profile';
import { changeUserInfo } from '@/session';

/** Asks the server for the account's record, and tells whether it has this by now. */
export async function isKnown(change: Partial<UserInfo>, account: Account): Promise<boolean> {
  const person = await getUserProfile(account);
  await changeUserInfo(async () => ({ userInfo: person }), account);
  return Object.entries(change).every(([name, value]) => person[name as keyof UserInfo] === value);
}
