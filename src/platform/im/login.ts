import { accountData } from './account-data';
import { chat } from './chat';
import { TUIConstants, TUICore } from './core-events';
import { relay } from './relay';
import type { Credentials } from './relay-protocol';

interface LoginOptions extends Credentials {
  framework: 'rn';
  useUploadPlugin: boolean;
}

const { LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS } = TUIConstants.TUILogin;

export const TUILogin = {
  /** Fails when the service refuses, is out of reach, or a newer login or logout began meanwhile. */
  async login({ SDKAppID, userID, userSig }: LoginOptions) {
    accountData.belongTo(userID);
    await relay.login({ SDKAppID, userID, userSig }, accountData);
    TUICore.notifyEvent(LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS);
  },

  async logout() {
    relay.logout();
  },

  getContext() {
    return { chat, ...(relay.credentials ?? { SDKAppID: 0, userID: '', userSig: '' }) };
  },
};
