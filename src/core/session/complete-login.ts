import { getIMLoginUserId, type ImInfo, loginIM } from '@/chat-kit/im-login';
import { type AppRole, getSessionEpoch, setCurrentRole } from '@/core/storage';
import { trackSignIn } from '@/services/analytics';
import type { LoginResult } from '@/services/api/login-answers';
import { bindPushAliases } from '@/services/push';
import { leaveChat } from './leave-chat';
import { resolvePushIdentityFromUserInfo } from './push-identity';
import { getRoleImInfo } from './role-records';
import { clearRoleSession, saveRoleSession } from './save-session';

/** A login counts only together with the chat: without it the role's session is cleared again. */
export async function completeLogin(role: AppRole, login: LoginResult): Promise<void> {
  saveRoleSession(role, login);
  setCurrentRole(role);
  const epoch = getSessionEpoch(role);

  const imInfo = getRoleImInfo(role);
  const isInChat = imInfo !== null && (await enterChat(imInfo));
  if (getSessionEpoch(role) !== epoch) throw new Error('登录已失效，请重试');
  if (!isInChat) {
    clearRoleSession(role);
    throw new Error(imInfo ? 'IM 登录失败，请重试' : '未获取到 IM 凭证，请重试');
  }

  const identity = resolvePushIdentityFromUserInfo(login.userInfo);
  if (!identity) return;
  void bindPushAliases(identity);
  trackSignIn(identity.userId ?? identity.phone ?? '', role);
}

/** An expired session leaves its chat login in place, and that would serve the next person too. */
async function enterChat(imInfo: ImInfo): Promise<boolean> {
  const chatUserId = getIMLoginUserId();
  if (chatUserId !== null && chatUserId !== imInfo.userId) await leaveChat();
  return loginIM(imInfo);
}
