export { TUIChatEngine } from './chat-engine';
export { TUIChatService } from './chat-service';
export { type ConversationModel, toConversationModel } from './conversation-model';
export { TUIConstants, TUICore } from './core-events';
export {
  BASIC_EMOJI_NAME_TO_KEY_MAPPING,
  BASIC_EMOJI_NAMES,
  BIG_EMOJI_GROUP_LIST,
  DEFAULT_BASIC_EMOJI_URL,
  DEFAULT_BASIC_EMOJI_URL_MAPPING,
  EMOJI_TYPE,
  type EmojiGroup,
  transformTextWithEmojiNamesToKeys,
  transformTextWithKeysToEmojiNames,
} from './emoji';
export { TUIEventBus } from './event-bus';
export { TUIGroupService } from './group-service';
export { TUILogin } from './login';
export type { ContentOf, TextPiece } from './message-content';
export { type MessageModel, toMessageModel } from './message-model';
export { MessageQuoteTypeEnum } from './message-quote';
export { getTypeName } from './message-summary';
export { TUIConversationService } from './open-conversation';
export { isMarkedUnread, markUnread, readConversation } from './read-conversation';
export type {
  ConversationRecord,
  GroupMember,
  GroupProfile,
  MessageBody,
  MessageRecord,
} from './relay-protocol';
export { isOffline } from './relay-session';
export type { LocalFile } from './send-message';
export { type Size, type StoreHandlers, StoreName, type Stores, TUIStore } from './store';
export { TUITranslateService } from './translate-service';
export { TYPES } from './types';
