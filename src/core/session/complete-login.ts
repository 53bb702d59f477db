import { getIMLoginUserId, type ImInfo, loginIM } from '@/chat-kit/im-login';
import { type AppRole, getSessionEpoch, setCurrentRole } from '@/core/storage';
import { trackSignIn } from '@/services/analytics';
import type { LoginResult } from '@/services/api/login-answers';
import { bindPushAliases, unbindPushAliases } from '@/services/push';
import { leaveChat } from './leave-chat';
import { resolvePushIdentityFromUserInfo } from './push-identity';
import { belongsToAnother, getRoleImInfo, getRoleUserInfo } from './role-records';
import { clearRoleSession, saveRoleSession } from './save-session';

/** A login counts only together with the chat: without it the role's session is cleared again. */
export async function completeLogin(role: AppRole, login: LoginResult): Promise<void> {
  unbindFormerPerson(role, login);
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

/** A login that merely lapsed has left its aliases, and that person's notifications would come on. */
function unbindFormerPerson(role: AppRole, login: LoginResult): void {
  if (!belongsToAnother(role, login.userInfo.userId)) return;
  const former = resolvePushIdentityFromUserInfo(getRoleUserInfo(role));
  if (former) void unbindPushAliases(former);
}

/** An expired session leaves its chat login in place: the last person's, or one that has gone stale. */
async function enterChat(imInfo: ImInfo): Promise<boolean> {
  if (getIMLoginUserId() !== null) await leaveChat();
  return loginIM(imInfo);
}
