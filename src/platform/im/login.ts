import { accountData } from './account-data';
import { chat } from './chat';
import { TUIConstants, TUICore } from './core-events';
import { keepTextsIn, type TextStore } from './kept-texts';
import { relay } from './relay';
import type { Credentials } from './relay-protocol';
import { resumeTexts } from './send-message';

interface LoginOptions extends Credentials {
  framework: 'rn';
  useUploadPlugin: boolean;
  /** Keeps texts that couldn't be sent before the app ended. */
  textStore?: TextStore;
}

const { LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS } = TUIConstants.TUILogin;

export const TUILogin = {
  /** Fails when the service refuses, is out of reach, or a newer login or logout began meanwhile. */
  async login({ SDKAppID, textStore, userID, userSig }: LoginOptions) {
    accountData.belongTo(userID);
    keepTextsIn(textStore);
    await relay.login({ SDKAppID, userID, userSig }, accountData);
    resumeTexts(userID);
    TUICore.notifyEvent(LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS);
  },

  async logout() {
    relay.logout();
  },

  getContext() {
    return { chat, ...(relay.credentials ?? { SDKAppID: 0, userID: '', userSig: '' }) };
  },
};
