import { chat } from './chat';
import { findConversation } from './conversation-list';
import { type ConversationModel, toConversationModel } from './conversation-model';
import {
  confirmMessages,
  forgetFailed,
  placeInPage,
  putMessages,
  showMessages,
} from './open-messages';
import { readConversation } from './read-conversation';
import { relay } from './relay';
import { CHECK_MS, RelayRefusal } from './relay-connection';
import type { MessageRecord } from './relay-protocol';
import { StoreName, TUIStore } from './store';
import { isUploading } from './upload-file';

const NONE = {
  id: '',
  /** The newest messages have come. */
  isLoaded: false,
  /** The last change of its messages that is known. */
  version: 0,
  /** The `sequence` from which on all messages are known. */
  loadedFrom: 0,
};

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
  open = { ...NONE, id };
  for (const key of ['messageList', 'knownMessages', 'isCompleted', 'quoteMessage'] as const) {
    TUIStore.update(StoreName.CHAT, key, undefined);
  }
  TUIStore.update(StoreName.CONV, 'currentConversation', findConversation(id));
  TUIStore.update(StoreName.CONV, 'currentConversationID', id);
  // A line that has died unseen is found out soon, and then there is more time.
  await loadOpenConversation(isUploading() ? undefined : CHECK_MS);
}

/**
 * Its newest messages, or what has changed since they were loaded. After a lost connection it must be
 * called before anything else arrives, or what was missed would seem to be known.
 */
export async function loadOpenConversation(patience?: number) {
  const asked = open;
  if (!asked.id) return;
  // The next connection loads it.
  if (!relay.isOpen) return relay.hurry();
  const since = asked.isLoaded ? asked.version : undefined;
  try {
    const data = { conversationID: asked.id, since };
    const answer = await relay.call('openConversation', data, patience);
    if (asked !== open) return;
    const { conversation, isCompleted, messages } = answer;
    showConversation(findConversation(asked.id) ?? toConversationModel(conversation));
    if (isCompleted === undefined) receiveMessages(asked.id, messages);
    else showNewestPage(messages, isCompleted);
  } catch (error) {
    // Where only the connection was lost, the next one loads it.
    const isRefused = asked === open && error instanceof RelayRefusal;
    // A group that this account had to leave meanwhile still shows what was said.
    if (isRefused && !asked.isLoaded) showNewestPage([], true);
  }
}

function showNewestPage(messages: MessageRecord[], isCompleted: boolean) {
  open.isLoaded = true;
  open.loadedFrom = messages[0]?.sequence ?? 0;
  TUIStore.update(StoreName.CHAT, 'knownMessages', undefined);
  TUIStore.update(StoreName.CHAT, 'isCompleted', isCompleted);
  placeInPage(open.id, messages, isCompleted);
  receiveMessages(open.id, messages);
}

/** The next older page. */
export async function loadOlderMessages() {
  const asked = open;
  if (!asked.isLoaded || TUIStore.getData(StoreName.CHAT, 'isCompleted')) return;
  const { id, loadedFrom } = asked;
  const page = await relay.call('getMessageList', { conversationID: id, before: loadedFrom });
  if (asked !== open || asked.loadedFrom !== loadedFrom) return;
  open.loadedFrom = page.messages[0]?.sequence ?? 0;
  TUIStore.update(StoreName.CHAT, 'isCompleted', page.isCompleted);
  confirmMessages(page.messages);
  putMessages(id, page.messages);
}

/** New or changed ones. */
export function receiveMessages(conversationID: string, messages: MessageRecord[]) {
  confirmMessages(messages);
  // Newest messages that are still on their way bring these along.
  if (conversationID !== open.id || !open.isLoaded) return;
  open.version = Math.max(open.version, ...messages.map(({ version }) => version));
  // An own one can be confirmed when the history up to it has been cleared.
  const isKnown = ({ ID, sequence }: MessageRecord) =>
    sequence >= open.loadedFrom || TUIStore.getMessageModel(ID) !== undefined;
  putMessages(conversationID, messages.filter(isKnown));
  markRead();
}

/** The list of conversations has changed. */
export function followOpenConversation() {
  const conversation = findConversation(open.id);
  if (conversation) showConversation(conversation);
}

/** Another device, or the list, has deleted it. */
export async function clearOpenConversation(conversationID: string) {
  forgetFailed(conversationID);
  if (conversationID === open.id) await beginConversation(conversationID);
}

export function forgetOpenConversation() {
  open = NONE;
}

function showConversation(conversation: ConversationModel) {
  const before = TUIStore.getData(StoreName.CONV, 'currentConversation');
  TUIStore.update(StoreName.CONV, 'currentConversation', conversation);
  const isSame =
    conversation.peerReadSequence === before?.peerReadSequence &&
    conversation.clearedSequence === before.clearedSequence;
  // Going through thousands of messages for each change of the conversation would be felt.
  if (open.isLoaded && !isSame) showMessages(open.id);
  markRead();
}

/** Nothing of a conversation counts as read before its messages are there. */
function markRead() {
  if (!TUIStore.getData(StoreName.APP, 'enableAutoMessageRead')) return;
  const conversation = TUIStore.getData(StoreName.CONV, 'currentConversation');
  // A call that fails is made again when the lost connection has come back.
  if (conversation && open.isLoaded) readConversation(chat, conversation);
}
