import { type AppRole, getSessionEpoch, setCurrentRole } from '@/core/storage';
import { trackSignIn } from '@/services/analytics';
import type { LoginResult } from '@/services/api/login-answers';
import { getIMLoginUserId, type ImInfo, loginIM } from '@/services/im-login';
import { leaveChat } from './leave-chat';
import { bindPushFor, resolvePushIdentityFromUserInfo, unbindPushOf } from './push-identity';
import { belongsToAnother, getRoleImInfo } from './role-records';
import { clearRoleSession, saveRoleSession } from './save-session';

/** A login counts only together with the chat: without it the role's session is cleared again. */
export async function completeLogin(role: AppRole, login: LoginResult): Promise<void> {
  // A login that merely lapsed has left its aliases, and that person's notifications would come on.
  if (belongsToAnother(role, login.userInfo.userId)) unbindPushOf(role);
  try {
    saveRoleSession(role, login);
    setCurrentRole(role);
  } catch (error) {
    // A full store keeps a part of it, which would count as a login at the next start.
    clearRoleSession(role);
    throw error;
  }
  const epoch = getSessionEpoch(role);

  const imInfo = getRoleImInfo(role);
  const isInChat = imInfo !== null && (await enterChat(imInfo));
  if (getSessionEpoch(role) !== epoch) throw new Error('登录已失效，请重试');
  if (!isInChat) {
    clearRoleSession(role);
    throw new Error(imInfo ? 'IM 登录失败，请重试' : '未获取到 IM 凭证，请重试');
  }

  bindPushFor(login.userInfo);
  const identity = resolvePushIdentityFromUserInfo(login.userInfo);
  const account = identity?.userId ?? identity?.phone;
  if (account) trackSignIn(account, role);
}

/** An expired session leaves its chat login in place: the last person's, or one that has gone stale. */
async function enterChat(imInfo: ImInfo): Promise<boolean> {
  if (getIMLoginUserId() !== null) await leaveChat();
  return loginIM(imInfo);
}
