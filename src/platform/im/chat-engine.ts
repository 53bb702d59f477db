import type { LoginContext } from './login';

export const TUIChatEngine = {
  /** Completes when the stores hold the account's data. */
  async login({ chat }: LoginContext) {
    await chat.loadConversations();
  },
};
