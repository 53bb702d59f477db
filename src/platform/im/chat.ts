import { relay } from './relay';
import type { DataOf } from './relay-protocol';

/** The service's client, whoever is logged in. */
export const chat = {
  setMessageRead: (options: DataOf<'setMessageRead'>) => relay.call('setMessageRead', options),
  markConversation: (options: DataOf<'markConversation'>) =>
    relay.call('markConversation', options),
};
