import { getIMLoginUserId, initIMAutoLogin, isIMLoggedIn } from '@/services/im-login';
import { getCurrentImInfo } from '@/session';

/** The app has one chat login. After a change of the role it can still be the other role's. */
export const isInOwnChat = () =>
  isIMLoggedIn() && getIMLoginUserId() === getCurrentImInfo()?.userId;

export async function enterOwnChat(): Promise<boolean> {
  if (isInOwnChat()) return true;
  const joinsLogin = !isIMLoggedIn() && getIMLoginUserId() !== null;
  // One that began earlier may fail for want of a network that is there by now.
  return (await initIMAutoLogin()) || (joinsLogin && initIMAutoLogin());
}
