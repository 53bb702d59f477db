import type { ContentOf, ConversationModel, MessageModel } from '@/platform/im';

/** What the chat view is given; it stays as it is. */
export interface ChatOptions {
  navigateBack?: () => void;
  navigateToChatSetting?: () => void;
  enableToolbox: boolean;
  enableEmoji: boolean;
  enableVoice: boolean;
  enableCamera: boolean;
}

/** What the chat engine and the loading of older messages make of it. */
interface Followed {
  currentConversation: ConversationModel | undefined;
  /** Oldest first. */
  messageList: readonly MessageModel[];
  loadingVisible: boolean;
  /** The last change of the list added messages at its end. */
  receivedNewMessage: boolean;
  refreshing: boolean;
}

/** A message that the composer is to take up: one to write again, or one to answer. */
interface ActionsMessageModel {
  recall?: MessageModel;
  quote?: MessageModel;
}

/** Somebody whom the picker of members has put into the text. */
export interface InsertedMention {
  /** What stands there for them, from the "@" on. */
  text: string;
  userID: string;
}

/** What the parts of the chat view share. Each has a setter. */
export interface Shared {
  /** Neither older nor new messages have come since the conversation was opened. */
  scrollToBottomDefault: boolean;
  textInputFocused: boolean;
  emojiPanelOpened: boolean;
  actionsMessageModel: ActionsMessageModel;
  /** The composer's text when mentions were last begun or inserted. */
  mentionText: string;
  /** All that were inserted into the text being written. Those whose words still stand there count. */
  mentions: readonly InsertedMention[];
  imagePreviewVisible: boolean;
  imagePreviewData: Partial<ContentOf<'image'>>;
  /** The message that flashes; empty without one. */
  hightedMessageID: string;
  messageListRef: MessageListHandle | null;
}

/** What others ask of the message list. */
export interface MessageListHandle {
  /** Brings a place of `messageList` into view: to its top with a position of 0, to its end with 1. */
  scrollToIndex(place: { index: number; viewPosition?: number; animated?: boolean }): void;
}

/** Makes the sheet transparent, or with nothing closes it. */
export type CloseToolbox = (fade?: true) => void;

interface Actions {
  /** The next older page. */
  loadMoreMessage: () => void;
  sendTextMessage: (text: string) => void;
  sendTextAtMessage: (text: string, atUserList: string[]) => void;
  sendFaceMessage: (index: number, data: string) => void;
  takePhoto: (close?: CloseToolbox) => void;
  pickPicture: (close?: CloseToolbox) => void;
  recordVideo: (close?: CloseToolbox) => void;
  pickFile: (close?: CloseToolbox) => void;
}

export type Setters = {
  [Field in keyof Shared as `set${Capitalize<Field>}`]: (value: Shared[Field]) => void;
};

export interface ChatFields extends Followed, Shared {
  /** Grows with every `setMentionText`, also when the text stays the same: "@" is typed again. */
  mentionAsked: number;
}

export type ChatContextValue = Readonly<ChatOptions & ChatFields & Actions & Setters>;
