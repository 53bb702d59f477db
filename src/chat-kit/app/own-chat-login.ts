import { getIMLoginUserId, initIMAutoLogin, isIMLoggedIn } from '@/services/im-login';
import { getCurrentImInfo } from '@/session';

/** The app has one chat login. After a change of the role it can still be the other role's. */
export const isInOwnChat = () =>
  isIMLoggedIn() && getIMLoginUserId() === getCurrentImInfo()?.userId;

export const enterOwnChat = async () => isInOwnChat() || initIMAutoLogin();
