import { relay } from './relay';
import type { DataOf } from './relay-protocol';
import { TUIStore } from './store';

/** The service's client, whoever is logged in. */
export const chat = {
  /** Up to its last message that is known here: one that is on its way hasn't been seen. */
  setMessageRead({ conversationID }: { conversationID: string }) {
    const { lastMessage } = TUIStore.getConversationModel(conversationID) ?? {};
    return relay.call('setMessageRead', {
      conversationID,
      sequence: lastMessage?.lastSequence ?? 0,
    });
  },

  markConversation: (options: DataOf<'markConversation'>) =>
    relay.call('markConversation', options),
};
