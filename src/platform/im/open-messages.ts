import { changeMessage, type MessageModel, toMessageModel } from './message-model';
import type { MessageRecord } from './relay-protocol';
import { StoreName, TUIStore } from './store';

/** Own messages of all conversations that the service hasn't confirmed, oldest first. */
const unsent = new Map<string, MessageModel>();

/** Of the open conversation: what was known before stays, but for what has changed. */
export function putMessages(conversationID: string, records: readonly MessageRecord[]) {
  const messages = new Map(getKnown());
  for (const record of records) {
    const known = messages.get(record.ID);
    if (known?.status !== 'success' || known.version < record.version) {
      messages.set(record.ID, toMessageModel(record, conversationID));
    }
  }
  showMessages(conversationID, messages);
}

/** They are known to the service, so none of them is on its way any more. */
export function confirmMessages(records: readonly MessageRecord[]) {
  for (const { ID } of records) unsent.delete(ID);
}

export const isUnsent = ({ ID }: MessageModel) => unsent.has(ID);

/** Also shows a change of it. */
export function putUnsent(message: MessageModel) {
  unsent.set(message.ID, message);
  if (message.conversationID === TUIStore.getData(StoreName.CONV, 'currentConversationID')) {
    showMessages(message.conversationID);
  }
}

/** What is still on its way comes back with its conversation. */
export function forgetFailed(conversationID: string) {
  for (const message of unsent.values()) {
    if (message.conversationID === conversationID && message.status === 'fail') {
      unsent.delete(message.ID);
    }
  }
}

export const forgetUnsent = () => unsent.clear();

/** Each with its receipt, and none that has been deleted here or on another device. */
export function showMessages(conversationID: string, known = new Map(getKnown())) {
  const { peerReadSequence = 0, clearedSequence = 0 } =
    TUIStore.getData(StoreName.CONV, 'currentConversation') ?? {};
  for (const message of unsent.values()) {
    if (message.conversationID === conversationID) known.set(message.ID, message);
  }
  const shown: MessageModel[] = [];
  for (let message of known.values()) {
    const { flow, ID, isDeleted, isPeerRead, sequence, status } = message;
    if (flow === 'out' && status === 'success' && !isPeerRead && sequence <= peerReadSequence) {
      message = changeMessage(message, { isPeerRead: true });
      known.set(ID, message);
    }
    if (!isDeleted && sequence > clearedSequence) shown.push(message);
  }
  shown.sort((a, b) => a.sequence - b.sequence);
  TUIStore.update(StoreName.CHAT, 'knownMessages', known);

  const before = TUIStore.getData(StoreName.CHAT, 'messageList');
  const isSame =
    before?.length === shown.length && shown.every((one, place) => one === before[place]);
  if (!isSame) TUIStore.update(StoreName.CHAT, 'messageList', shown);
}

const getKnown = () => TUIStore.getData(StoreName.CHAT, 'knownMessages');
