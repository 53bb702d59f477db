import { relay } from './relay';
import type { MessageRecord } from './relay-protocol';

/** A message at one moment: every change of it makes a new one. */
export interface MessageModel extends Readonly<MessageRecord> {
  readonly flow: 'in' | 'out';
  /** An own message of a one-to-one conversation that the other one has read. */
  readonly isPeerRead: boolean;
}

export const toMessageModel = (record: MessageRecord): MessageModel => ({
  ...record,
  flow: record.from === relay.credentials?.userID ? 'out' : 'in',
  isPeerRead: false,
});
