import { chat } from './chat';
import { TUIConstants, TUICore } from './core-events';
import type { Credentials } from './types';

interface LoginOptions extends Credentials {
  framework: 'rn';
  useUploadPlugin: boolean;
}

const { LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS } = TUIConstants.TUILogin;

export const TUILogin = {
  /** Fails when the service refuses, is out of reach, or a newer login or logout began meanwhile. */
  async login({ SDKAppID, userID, userSig }: LoginOptions) {
    await chat.login({ SDKAppID, userID, userSig });
    TUICore.notifyEvent(LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS);
  },

  async logout() {
    chat.logout();
  },

  getContext() {
    return { chat, ...(chat.credentials ?? { SDKAppID: 0, userID: '', userSig: '' }) };
  },
};

export type LoginContext = ReturnType<typeof TUILogin.getContext>;
