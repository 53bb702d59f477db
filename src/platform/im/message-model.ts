import { releaseAddress } from '@/platform/files';
import { type ContentOf, toMessageContent } from './message-content';
import { relay } from './relay';
import type { MessageBody, MessageRecord } from './relay-protocol';
import { StoreName, TUIStore } from './store';
import { TYPES } from './types';

/** A message at one moment: every change of it makes a new one. */
export type MessageModel = Operations &
  Readonly<
    MessageRecord & {
      conversationID: string;
      conversationType: typeof TYPES.CONV_C2C | typeof TYPES.CONV_GROUP;
      flow: 'in' | 'out';
      status: 'unSend' | 'success' | 'fail';
      /** An own message of a one-to-one conversation that the other one has read. */
      isPeerRead: boolean;
    }
  >;

interface Operations {
  /** What it shows. */
  getMessageContent<Type extends MessageBody['type']>(this: { type: Type }): ContentOf<Type>;
  /** For this account alone. */
  deleteMessage(): Promise<void>;
  revokeMessage(): Promise<void>;
  /** The next text answers it. */
  quoteMessage(): void;
}

const operations: ThisType<MessageModel> & Operations = {
  getMessageContent<Type extends MessageBody['type']>(this: { type: Type }) {
    const message = this as unknown as MessageModel;
    const localAddress = message.flow === 'out' ? localAddresses.get(message.ID) : undefined;
    return toMessageContent(message, localAddress) as ContentOf<Type>;
  },

  async deleteMessage() {
    const { conversationID, ID } = this;
    await relay.call('deleteMessage', { conversationID, ID });
  },

  async revokeMessage() {
    const { conversationID, ID } = this;
    await relay.call('revokeMessage', { conversationID, ID });
  },

  quoteMessage() {
    TUIStore.update(StoreName.CHAT, 'quoteMessage', { message: this, type: 'quote' });
  },
};

type Changes = Partial<Pick<MessageModel, 'status' | 'isPeerRead' | 'sequence'>>;

export const toMessageModel = (
  record: MessageRecord,
  conversationID: string,
  changes: Changes = {},
): MessageModel =>
  Object.assign(Object.create(operations), record, {
    conversationID,
    conversationType: conversationID.startsWith(TYPES.CONV_GROUP)
      ? TYPES.CONV_GROUP
      : TYPES.CONV_C2C,
    flow: record.from === TUIStore.getData(StoreName.USER, 'accountID') ? 'out' : 'in',
    status: 'success',
    isPeerRead: false,
    ...changes,
  });

export const changeMessage = (message: MessageModel, changes: Changes): MessageModel =>
  Object.assign(Object.create(operations), message, changes);

/** Files that were sent from here, by their message: loading them back would only make them flash. */
const localAddresses = new Map<string, string>();
const MOST_LOCAL_FILES = 50;

export function keepLocalAddress(ID: string, address: string) {
  localAddresses.set(ID, address);
  if (localAddresses.size <= MOST_LOCAL_FILES) return;
  const [[oldest, oldAddress]] = localAddresses;
  localAddresses.delete(oldest);
  releaseAddress(oldAddress);
}
