import { type ConversationModel, TYPES } from '@/platform/im';

/** Says that the account was mentioned; empty where it wasn't. */
export const getMentionText = (conversation: ConversationModel): string =>
  isGroup(conversation) && conversation.groupAtInfoList.length > 0
    ? conversation.getGroupAtInfo()
    : '';

/** In a group, words that begin with a mention stand without their sender. */
export function getLastMessageText(conversation: ConversationModel, isMentioned: boolean): string {
  const text = conversation.getLastMessage('text') || '';
  return isGroup(conversation) ? text.replace(/^.+:@/m, isMentioned ? ' @' : '@') : text;
}

const isGroup = ({ type }: ConversationModel) => type === TYPES.CONV_GROUP;
