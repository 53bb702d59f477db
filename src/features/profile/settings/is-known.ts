import type { UserInfo } from '@/services/api/login-answers';
import { getCurrentUserInfo, refreshUserInfo } from '@/session';

/** Asks the server for the person's record, and tells whether it has this by now. */
export async function isKnown(change: Partial<UserInfo>): Promise<boolean> {
  await refreshUserInfo();
  const person = getCurrentUserInfo();
  return Object.entries(change).every(
    ([name, value]) => person?.[name as keyof UserInfo] === value,
  );
}
