import { chat } from './chat';
import { findConversation } from './conversation-list';
import { type ConversationModel, toConversationModel } from './conversation-model';
import { type MessageModel, toMessageModel } from './message-model';
import { readConversation } from './read-conversation';
import { relay } from './relay';
import { RelayRefusal } from './relay-connection';
import type { MessageRecord } from './relay-protocol';
import { StoreName, TUIStore } from './store';

const NONE = { id: '', version: 0 };

/** Whose messages the store holds, and the last change of them that is known. */
let open = NONE;

TUIStore.watch(StoreName.APP, { enableAutoMessageRead: markRead });

export const TUIConversationService = {
  /** Makes it the current one, known or not; an empty id only closes the last one. */
  async switchConversation(conversationID: string) {
    if (conversationID !== open.id) await beginConversation(conversationID);
  },
};

/** Drops what is known of its messages. */
async function beginConversation(id: string) {
  open = { id, version: 0 };
  TUIStore.update(StoreName.CHAT, 'messageList', undefined);
  TUIStore.update(StoreName.CONV, 'currentConversation', findConversation(id));
  TUIStore.update(StoreName.CONV, 'currentConversationID', id);
  await loadOpenConversation();
}

/** Its newest messages, or what has changed since they were loaded. */
export async function loadOpenConversation() {
  const asked = open;
  if (!asked.id) return;
  const since = getMessages() && asked.version;
  try {
    const answer = await relay.call('openConversation', { conversationID: asked.id, since });
    if (asked !== open) return;
    showConversation(findConversation(asked.id) ?? toConversationModel(answer.conversation));
    mergeMessages(answer.messages);
  } catch (error) {
    // Where only the connection was lost, the next one loads it.
    if (asked === open && error instanceof RelayRefusal) mergeMessages([]);
  }
}

export function receiveMessages(conversationID: string, messages: MessageRecord[]) {
  // Newest messages that are still on their way bring these along.
  if (conversationID === open.id && getMessages()) mergeMessages(messages);
}

/** The list of conversations has changed. */
export function followOpenConversation() {
  const conversation = findConversation(open.id);
  if (conversation) showConversation(conversation);
}

/** Another device, or the list, has deleted it. */
export async function clearOpenConversation(conversationID: string) {
  if (conversationID === open.id) await beginConversation(conversationID);
}

export function forgetOpenConversation() {
  open = NONE;
}

function showConversation(conversation: ConversationModel) {
  TUIStore.update(StoreName.CONV, 'currentConversation', conversation);
  const messages = getMessages();
  if (messages) showMessages(messages);
  markRead();
}

function mergeMessages(records: MessageRecord[]) {
  const known = getMessages() ?? [];
  const messages = new Map(known.map((message) => [message.ID, message]));
  for (const record of records) {
    open.version = Math.max(open.version, record.version);
    // A change of one that is older than all that were loaded.
    if (known.length > 0 && record.sequence < known[0].sequence) continue;
    if (messages.get(record.ID)?.version !== record.version) {
      messages.set(record.ID, toMessageModel(record));
    }
  }
  showMessages([...messages.values()].sort((a, b) => a.sequence - b.sequence));
  markRead();
}

/** Each with its receipt, and none that has been deleted while the connection was lost. */
function showMessages(messages: MessageModel[]) {
  const { peerReadSequence = 0, clearedSequence = 0 } = getConversation() ?? {};
  const isNewlyRead = ({ flow, isPeerRead, sequence }: MessageModel) =>
    flow === 'out' && !isPeerRead && sequence <= peerReadSequence;
  const known = getMessages();
  const shown = messages
    .filter(({ sequence }) => sequence > clearedSequence)
    .map((message) => (isNewlyRead(message) ? { ...message, isPeerRead: true } : message));
  const isSame =
    known?.length === shown.length && shown.every((one, place) => one === known[place]);
  if (!isSame) TUIStore.update(StoreName.CHAT, 'messageList', shown);
}

/** Nothing of a conversation counts as read before its messages are there. */
function markRead() {
  const conversation = getConversation();
  if (!TUIStore.getData(StoreName.APP, 'enableAutoMessageRead')) return;
  // A call that fails is made again when the lost connection has come back.
  if (conversation && getMessages()) readConversation(chat, conversation);
}

function getConversation() {
  return TUIStore.getData(StoreName.CONV, 'currentConversation');
}

function getMessages() {
  return TUIStore.getData(StoreName.CHAT, 'messageList');
}
