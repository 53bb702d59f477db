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
import { emptyAccountStores, StoreName, TUIStore } from './store';

/** Keeps the stores like the service. They belong to one account. */
export const accountData: AccountKeeper & { belongTo(userID: string): void } = {
  belongTo(userID) {
    if (userID === TUIStore.getData(StoreName.USER, 'accountID')) return;
    // First, so that no view of the last account sees what the next one has.
    TUIStore.update(StoreName.USER, 'accountID', userID);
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
