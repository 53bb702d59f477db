/**
 * Passes events between parts of the app: `notifyEvent` calls the listeners whose event and
 * sub-key both match, in the order in which they registered.
 */
export const TUIConstants = {
  TUILogin: {
    LOGIN_STATE_CHANGED: 'loginStateChanged',
    USER_LOGIN_SUCCESS: 'userLoginSuccess',
  },
} as const;

interface CoreListener {
  onNotifyEvent(event: string, subKey: string): void;
}

const registrations: { event: string; subKey: string; listener: CoreListener }[] = [];

export const TUICore = {
  registerEvent(event: string, subKey: string, listener: CoreListener) {
    registrations.push({ event, subKey, listener });
  },

  notifyEvent(event: string, subKey: string) {
    // Listeners are called before this returns, so `TUILogin.login` completes after them.
    for (const one of registrations) {
      if (one.event === event && one.subKey === subKey) one.listener.onNotifyEvent(event, subKey);
    }
  },
};
