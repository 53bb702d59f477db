import { TUIChatEngine, TUIConstants, TUICore, TUILogin } from '@/platform/im';

const { LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS } = TUIConstants.TUILogin;

/** Logs the chat engine in after each login of the chat service, until the process ends. */
export class UIKitInit {
  private static instance: UIKitInit | undefined;

  static getInstance(): UIKitInit {
    if (!UIKitInit.instance) {
      UIKitInit.instance = new UIKitInit();
      UIKitInit.instance.syncEngineIfAlreadyLoggedIn();
    }
    return UIKitInit.instance;
  }

  private constructor() {
    TUICore.registerEvent(LOGIN_STATE_CHANGED, USER_LOGIN_SUCCESS, this);
  }

  onNotifyEvent(event: string, subKey: string) {
    if (event === LOGIN_STATE_CHANGED && subKey === USER_LOGIN_SUCCESS) this.login();
  }

  login() {
    // The next login tries again.
    TUIChatEngine.login(TUILogin.getContext()).catch(() => {});
  }

  syncEngineIfAlreadyLoggedIn() {
    try {
      const { chat, SDKAppID, userID, userSig } = TUILogin.getContext();
      if (chat && SDKAppID && userID && userSig) this.login();
    } catch {
      // It follows the next login all the same.
    }
  }
}
