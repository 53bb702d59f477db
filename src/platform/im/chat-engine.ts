import type { TUILogin } from './login';
import { relay } from './relay';
import { TYPES } from './types';

export const TUIChatEngine = {
  TYPES,

  getMyUserID: () => relay.credentials?.userID ?? '',

  /** Completes when the stores hold the account's data, however often it is called. */
  async login(_context: ReturnType<typeof TUILogin.getContext>) {
    await relay.whenLoaded();
  },
};
