import type { chat } from './chat';
import type { ConversationModel } from './conversation-model';
import { TYPES } from './types';

/** By hand; there may be nothing to read in it. */
export const isMarkedUnread = ({ markList }: ConversationModel) =>
  markList.includes(TYPES.CONV_MARK_TYPE_UNREAD);

/** Takes away whatever makes it look unread. Nobody waits for it: the stores hold what the service reports. */
export function readConversation(service: typeof chat, conversation: ConversationModel) {
  const { conversationID, unreadCount } = conversation;
  if (unreadCount > 0) service.setMessageRead({ conversationID }).catch(ignore);
  if (isMarkedUnread(conversation)) markUnread(service, conversation, false);
}

export function markUnread(
  service: typeof chat,
  { conversationID }: ConversationModel,
  enableMark: boolean,
) {
  const markType = TYPES.CONV_MARK_TYPE_UNREAD;
  const marks = { conversationIDList: [conversationID], markType, enableMark };
  service.markConversation(marks).catch(ignore);
}

const ignore = () => {};
