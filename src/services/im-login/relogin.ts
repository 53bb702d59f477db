import { getCurrentRole, getSessionEpoch, isRoleLoggedIn } from '@/core/storage';
import { TUILogin } from '@/platform/im';
import {
  ensureChatEngineLogin,
  getIMLoginUserId,
  isIMLoggedIn,
  loginIM,
  logoutIM,
  resetIMLoginState,
} from './login';
import { refreshIMUserSigIfNeeded } from './refresh-user-sig';

/** Brings the current role's chat login in place. */
export const initIMAutoLogin = (): Promise<boolean> => loginCurrentRole(false);

export const reloginIMAfterRoleSwitch = (): Promise<boolean> => loginCurrentRole(true);

async function loginCurrentRole(force: boolean): Promise<boolean> {
  const role = getCurrentRole();
  // The server would refuse the request, and that refusal leads to the login screen.
  if (!isRoleLoggedIn(role)) return false;
  const epoch = getSessionEpoch(role);
  const info = await refreshIMUserSigIfNeeded(force);
  if (!info) return false;

  // A login that still runs is shared by its own account only.
  const chatUserId = getIMLoginUserId();
  if (isIMLoggedIn() || (chatUserId !== null && chatUserId !== info.userId)) {
    if (loggedInUserSig() === info.userSig) {
      await ensureChatEngineLogin();
      return true;
    }
    await logoutIM();
    // Logged out, or in again, meanwhile: the chat is that flow's business now.
    if (getSessionEpoch(role) !== epoch) return false;
    // The other role has come back to the front, and found its own chat still there.
    if (getCurrentRole() !== role) return initIMAutoLogin();
    resetIMLoginState();
  }
  return loginIM(info);
}

function loggedInUserSig(): string | null {
  try {
    return TUILogin.getContext().userSig;
  } catch {
    return null;
  }
}
