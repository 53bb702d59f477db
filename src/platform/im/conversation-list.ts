import { type ConversationModel, toConversationModel } from './conversation-model';
import type { ConversationRecord } from './relay-protocol';
import { StoreName, TUIStore } from './store';

/** All that the account has now. */
export function showConversations(records: ConversationRecord[]) {
  const known = new Map(listed().map((model) => [model.conversationID, model]));
  show(records.map((record) => renew(known.get(record.conversationID), record)));
}

export function changeConversations(records: ConversationRecord[]) {
  // The list that is still on its way has them.
  if (!TUIStore.getData(StoreName.CONV, 'conversationList')) return;
  const list = new Map(listed().map((model) => [model.conversationID, model]));
  for (const record of records) {
    list.set(record.conversationID, renew(list.get(record.conversationID), record));
  }
  show([...list.values()]);
}

export function forgetConversation(id: string) {
  // An empty list would say that there is nothing, where the first one is still on its way.
  if (findConversation(id)) show(listed().filter(({ conversationID }) => conversationID !== id));
}

/** Views draw a row again only when its model is another one. */
function renew(known: ConversationModel | undefined, record: ConversationRecord) {
  const isSame = known && JSON.stringify(known) === JSON.stringify(record);
  return isSame ? known : toConversationModel(record);
}

function show(conversations: ConversationModel[]) {
  // One whose history was cleared keeps its place.
  const sequenceOf = ({ clearedSequence, lastMessage }: ConversationModel) =>
    lastMessage?.lastSequence ?? clearedSequence;
  conversations.sort(
    (a, b) => Number(b.isPinned) - Number(a.isPinned) || sequenceOf(b) - sequenceOf(a),
  );
  TUIStore.update(StoreName.CONV, 'conversationList', conversations);
}

const listed = () => TUIStore.getData(StoreName.CONV, 'conversationList') ?? [];

export const findConversation = (id: string) =>
  listed().find(({ conversationID }) => conversationID === id);
