import { changeMessage, type MessageModel, toMessageModel } from './message-model';
import type { MessageRecord } from './relay-protocol';
import { StoreName, TUIStore } from './store';

/** The `sequence` of what is on its way: no clearing of its conversation takes it along. */
export const AT_THE_END = Number.MAX_SAFE_INTEGER;

/**
 * Where own messages were written, by `ID`: `at` lies between the sequences of the others, and `count`
 * grows with each. They stay there until the app starts anew, even if the service has them in another
 * order.
 */
const places = new Map<string, { at: number; count: number }>();
let count = 0;
/** Whoever else logs in here sees the order of the service. */
const findPlace = (message: MessageRecord) =>
  isOwnAccount(message) ? places.get(message.ID) : undefined;
const placeOf = (message: MessageModel) => findPlace(message)?.at ?? message.sequence;
const countOf = (message: MessageModel) => findPlace(message)?.count ?? 0;
/** Where the last own message of each conversation stands. */
const lastPlaces = new Map<string, number>();

/** What the service hasn't confirmed, of all accounts and conversations, oldest first. */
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

/** As it is now; nothing once the service has it. */
export const findUnsent = ({ ID }: MessageModel) => unsent.get(ID);

/** Puts a new one at the end of the conversation, or changes one. */
export function putUnsent(message: MessageModel) {
  const { conversationID, ID } = message;
  if (!unsent.has(ID)) place(message, findEnd(conversationID));
  unsent.set(ID, message);
  if (conversationID === TUIStore.getData(StoreName.CONV, 'currentConversationID')) {
    showMessages(conversationID);
  }
}

/** Behind all that the conversation has. What others write later comes below it. */
export function findEnd(conversationID: string) {
  const conversation = TUIStore.getConversationModel(conversationID);
  if (!conversation) return AT_THE_END;
  const { clearedSequence, lastMessage } = conversation;
  const isOpen = conversationID === TUIStore.getData(StoreName.CONV, 'currentConversationID');
  const last = isOpen ? TUIStore.getData(StoreName.CHAT, 'messageList')?.at(-1) : undefined;
  const end = Math.max(
    clearedSequence,
    lastMessage?.lastSequence ?? 0,
    last ? placeOf(last) : 0,
    lastPlaces.get(conversationID) ?? 0,
  );
  return Math.min(Math.floor(end) + 0.5, AT_THE_END);
}

/**
 * The newest page has come. What was written before there was one has no place yet, and would stay at the
 * end for ever. What was written before a long break can stand above the page, out of sight.
 */
export function placeInPage(
  conversationID: string,
  page: readonly MessageRecord[],
  isCompleted: boolean,
) {
  const top = isCompleted ? 0 : (page.find((message) => !findPlace(message))?.sequence ?? 0);
  const waiting = listUnsent(conversationID);
  const onTheirWay = waiting.filter(({ status }) => status === 'unSend');
  const isAbove = (message: MessageRecord) =>
    message.sequence > top && (findPlace(message)?.at ?? top) < top;
  const isTorn = page.some(isAbove) || onTheirWay.some(isAbove);

  const isEarly = (message: MessageRecord) => findPlace(message)?.at === AT_THE_END;
  for (const message of page) if (isTorn || isEarly(message)) places.delete(message.ID);
  const end = Math.max((page.at(-1)?.sequence ?? 0) + 0.5, lastPlaces.get(conversationID) ?? 0);
  for (const message of waiting) {
    if (isEarly(message) || (isTorn && message.status === 'unSend')) place(message, end);
  }
}

function place({ conversationID, ID }: MessageModel, at: number) {
  count += 1;
  places.set(ID, { at, count });
  if (at !== AT_THE_END) lastPlaces.set(conversationID, at);
}

/** What is still on its way comes back with its conversation. */
export function forgetFailed(conversationID: string) {
  for (const { ID, status } of listUnsent(conversationID)) {
    if (status === 'fail') unsent.delete(ID);
  }
}

/** Another account can have a conversation of the same name. What this one has written waits for its return. */
export const forgetLastPlaces = () => lastPlaces.clear();

export const isOwnAccount = ({ from }: MessageRecord) =>
  from === TUIStore.getData(StoreName.USER, 'accountID');

const listUnsent = (conversationID: string) =>
  [...unsent.values()].filter(
    (message) => message.conversationID === conversationID && isOwnAccount(message),
  );

/** Each with its receipt, and none that has been deleted here or on another device. */
export function showMessages(conversationID: string, known = new Map(getKnown())) {
  const { peerReadSequence = 0, clearedSequence = 0 } =
    TUIStore.getData(StoreName.CONV, 'currentConversation') ?? {};
  for (const message of listUnsent(conversationID)) known.set(message.ID, message);
  const shown: MessageModel[] = [];
  for (let message of known.values()) {
    const { flow, ID, isDeleted, isPeerRead, sequence, status } = message;
    if (flow === 'out' && status === 'success' && !isPeerRead && sequence <= peerReadSequence) {
      message = changeMessage(message, { isPeerRead: true });
      known.set(ID, message);
    }
    if (!isDeleted && sequence > clearedSequence) shown.push(message);
  }
  shown.sort((a, b) => placeOf(a) - placeOf(b) || countOf(a) - countOf(b));
  TUIStore.update(StoreName.CHAT, 'knownMessages', known);

  const before = TUIStore.getData(StoreName.CHAT, 'messageList');
  const isSame =
    before?.length === shown.length && shown.every((one, place) => one === before[place]);
  if (!isSame) TUIStore.update(StoreName.CHAT, 'messageList', shown);
}

const getKnown = () => TUIStore.getData(StoreName.CHAT, 'knownMessages');
