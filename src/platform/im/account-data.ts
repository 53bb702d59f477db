import { changeConversations, forgetConversation, showConversations } from './conversation-list';
import {
  clearOpenConversation,
  followOpenConversation,
  forgetOpenConversation,
  loadOpenConversation,
  receiveMessages,
} from './open-conversation';
import { relay } from './relay';
import type { RelayEvent } from './relay-protocol';
import type { AccountKeeper } from './relay-session';
import { emptyAccountStores } from './store';

let owner = '';

/** Keeps the stores like the service. They belong to one account. */
export const accountData: AccountKeeper & { belongTo(userID: string): void } = {
  belongTo(userID) {
    if (userID === owner) return;
    owner = userID;
    forgetOpenConversation();
    emptyAccountStores();
  },

  async load() {
    showConversations(await relay.call('getConversationList'));
    followOpenConversation();
    await loadOpenConversation();
  },

  receive({ event, data }: RelayEvent) {
    switch (event) {
      case 'conversations':
        changeConversations(data);
        return followOpenConversation();
      case 'conversationDeleted':
        forgetConversation(data.conversationID);
        return clearOpenConversation(data.conversationID);
      case 'messages':
        return receiveMessages(data.conversationID, data.messages);
    }
  },
};
