import { changeConversations, forgetConversation, showConversations } from './conversation-list';
import {
  changeGroup,
  changeMember,
  dropMember,
  leaveGroup,
  loadCurrentGroup,
} from './current-group';
import {
  clearOpenConversation,
  followOpenConversation,
  forgetOpenConversation,
  loadOpenConversation,
  receiveMessages,
} from './open-conversation';
import { forgetLastPlaces } from './open-messages';
import { relay } from './relay';
import type { RelayEvent } from './relay-protocol';
import type { AccountKeeper } from './relay-session';
import { emptyAccountStores, StoreName, TUIStore } from './store';
import { TYPES } from './types';

/** Keeps the stores like the service. They belong to one account. */
export const accountData: AccountKeeper & { belongTo(userID: string): void } = {
  belongTo(userID) {
    if (userID === TUIStore.getData(StoreName.USER, 'accountID')) return;
    // First, so that no view of the last account sees what the next one has.
    TUIStore.update(StoreName.USER, 'accountID', userID);
    forgetOpenConversation();
    forgetLastPlaces();
    emptyAccountStores();
  },

  async load() {
    // All are asked for at once, before anything else can arrive.
    const account = Promise.all([relay.call('getMyProfile'), relay.call('getConversationList')]);
    const messages = loadOpenConversation();
    const [profile, conversations] = await account;
    TUIStore.update(StoreName.USER, 'userProfile', profile);
    showConversations(conversations);
    followOpenConversation();
    await messages;
    await loadCurrentGroup();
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
      case 'group':
        return changeGroup(data);
      case 'groupMember':
        return changeMember(data.groupID, data.member);
      case 'groupMemberLeft':
        return dropMember(data.groupID, data.userID);
      case 'groupLeft':
        leaveGroup(data.groupID);
        // A chat that is open there still shows what was said.
        return forgetConversation(TYPES.CONV_GROUP + data.groupID);
    }
  },
};
