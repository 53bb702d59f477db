/*
 * Binds the calls of a conversation row to one chat instance.
 */
import {
  type ConversationModel,
  markUnread,
  readConversation,
  TUIConversationService,
  type TUILogin,
} from '@/platform/im';

type Chat = ReturnType<typeof TUILogin.getContext>['chat'];

/** What a row asks of the chat service. */
export const createListCalls = (chat: Chat) => ({
  setMessageRead: (conversation: ConversationModel) => readConversation(chat, conversation),
  markConversationUnread: (conversation: ConversationModel) => markUnread(chat, conversation, true),
  // Opening also clears what was unread. The reading isn't awaited, so the switch doesn't wait for
  // the service to answer.
  setCurrentConversation(conversation: ConversationModel) {
    readConversation(chat, conversation);
    TUIConversationService.switchConversation(conversation.conversationID);
  },
});
