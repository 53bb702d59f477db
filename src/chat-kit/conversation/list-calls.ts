import {
  type ConversationModel,
  TUIConversationService,
  type TUILogin,
  TYPES,
} from '@/platform/im';
import { isMarkedUnread } from './unread';

type Chat = ReturnType<typeof TUILogin.getContext>['chat'];

/** What a row asks of the chat service. Nobody waits for it: a row shows what the service reports. */
export function createListCalls(chat: Chat) {
  const setMark = ({ conversationID }: ConversationModel, enableMark: boolean) => {
    const markType = TYPES.CONV_MARK_TYPE_UNREAD;
    chat
      .markConversation({ conversationIDList: [conversationID], markType, enableMark })
      .catch(ignore);
  };

  const setMessageRead = (conversation: ConversationModel) => {
    const { conversationID, unreadCount } = conversation;
    if (unreadCount > 0) chat.setMessageRead({ conversationID }).catch(ignore);
    if (isMarkedUnread(conversation)) setMark(conversation, false);
  };

  return {
    setMessageRead,
    markConversationUnread: (conversation: ConversationModel) => setMark(conversation, true),
    setCurrentConversation(conversation: ConversationModel) {
      setMessageRead(conversation);
      TUIConversationService.switchConversation(conversation.conversationID);
    },
  };
}

const ignore = () => {};
