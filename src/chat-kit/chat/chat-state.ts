/*
 * Holds the state of the chat view outside React and keeps it in step with the chat engine.
 * `follow` watches the store, and what comes from there, from the setters and from loading older
 * pages goes through `change`, which replaces `value` and tells the listeners. While a finger
 * rests on the messages, new lists are left in the store, and `endRest` fetches the newest of
 * them. Whoever calls `follow` must call what it returns, or the watchers and the timer live on.
 */
import {
  type MessageModel,
  StoreName,
  TUIChatService,
  TUIGroupService,
  TUIStore,
  TYPES,
} from '@/platform/im';
import { Listeners } from '@/platform/listeners';
import type {
  ChatContextValue,
  ChatFields,
  ChatOptions,
  Setters,
  Shared,
} from './chat-state-fields';
import { pickFile, pickPicture, recordVideo, takePhoto } from './media-pickers';

const DEFAULT_OPTIONS: ChatOptions = {
  enableToolbox: true,
  enableEmoji: true,
  enableVoice: false,
  enableCamera: true,
};

/**
 * Being one constant with one empty array, it equals the state it has already set, so a second
 * missing list in a row tells nobody.
 */
const NOTHING_OPEN = {
  messageList: [],
  loadingVisible: true,
  receivedNewMessage: false,
  scrollToBottomDefault: true,
} satisfies Partial<ChatFields>;

const FIRST_SHARED: Shared = {
  scrollToBottomDefault: true,
  textInputFocused: false,
  emojiPanelOpened: false,
  actionsMessageModel: {},
  mentionText: '',
  mentions: [],
  imagePreviewVisible: false,
  imagePreviewData: {},
  hightedMessageID: '',
  messageListRef: null,
};

/** Longer than it takes to hold a message. */
const LONGEST_REST_MS = 700;

/** One open conversation, from the moment when its view appears until it goes. */
export class ChatState {
  /**
   * Replaced as a whole and never altered in place, so a changed reference means changed fields.
   */
  value: ChatContextValue;
  private readonly listeners = new Listeners();
  /** The engine's list as it was taken last. */
  private taken: MessageModel[] | undefined;
  /** Runs while a finger rests on the messages. */
  private rest: ReturnType<typeof setTimeout> | undefined;

  constructor(options: Partial<ChatOptions> = {}) {
    this.value = {
      ...DEFAULT_OPTIONS,
      ...options,
      ...NOTHING_OPEN,
      ...FIRST_SHARED,
      currentConversation: undefined,
      refreshing: false,
      mentionAsked: 0,
      ...this.createSetters(),
      // Has to come after the spread setters to take the place of the plain one. The growing count
      // makes `change` see a difference even when the text is the same.
      setMentionText: (mentionText) =>
        this.change({ mentionText, mentionAsked: this.value.mentionAsked + 1 }),
      loadMoreMessage: () => this.loadMoreMessage(),
      // How a message fares is told by its status alone.
      sendTextMessage: (text) => void TUIChatService.sendTextMessage({ payload: { text } }),
      sendTextAtMessage: (text, atUserList) =>
        void TUIChatService.sendTextAtMessage({ payload: { text, atUserList } }),
      sendFaceMessage: (index, data) =>
        void TUIChatService.sendFaceMessage({ payload: { index, data } }),
      takePhoto,
      pickPicture,
      recordVideo,
      pickFile,
    };
  }

  readonly subscribe = this.listeners.subscribe;

  /** Follows the chat engine. Gives what ends it. */
  follow(): () => void {
    // Kept in a constant because `unwatch` is given the very object that `watch` got.
    const conversation = {
      currentConversationID: openGroup,
      currentConversation: (currentConversation: ChatFields['currentConversation']) =>
        this.change({ currentConversation }),
    };
    const chat = {
      messageList: (list?: MessageModel[]) => {
        // A list is held back only if a finger rests, one is already shown and the new one exists.
        // A missing list means another conversation, which can't wait.
        if (!this.rest || !this.taken || !list) this.takeMessages(list);
      },
    };
    TUIStore.watch(StoreName.CONV, conversation);
    TUIStore.watch(StoreName.CHAT, chat);
    return () => {
      clearTimeout(this.rest);
      this.rest = undefined;
      TUIStore.unwatch(StoreName.CONV, conversation);
      TUIStore.unwatch(StoreName.CHAT, chat);
    };
  }

  /** New messages wait a moment: they would move the one that is to be held away from the finger. */
  readonly beginRest = () => {
    clearTimeout(this.rest);
    this.rest = setTimeout(this.endRest, LONGEST_REST_MS);
  };

  readonly endRest = () => {
    // The timer and the lifted finger both end up here; whichever is second finds nothing to do.
    if (!this.rest) return;
    clearTimeout(this.rest);
    this.rest = undefined;
    const list = TUIStore.getData(StoreName.CHAT, 'messageList');
    // Taking the same list twice would find no growth and set `receivedNewMessage` back to false.
    if (list !== this.taken) this.takeMessages(list);
  };

  change(changes: Partial<ChatFields>) {
    const fields = Object.keys(changes) as (keyof ChatFields)[];
    // Compared by identity: an equal but newly built array or object still counts as a change.
    if (fields.every((field) => changes[field] === this.value[field])) return;
    this.value = { ...this.value, ...changes };
    this.listeners.tell();
  }

  /** There is no list while another conversation is being opened. */
  private takeMessages(list?: MessageModel[]) {
    this.taken = list;
    if (!list) return this.change(NOTHING_OPEN);
    const before = this.value.messageList;
    // Growth with the same first message means additions at the end; an older page changes the
    // first one. An empty list is never longer, so `list[0]` is read only where it exists.
    this.change({
      loadingVisible: false,
      receivedNewMessage:
        list.length > before.length && before.length > 0 && list[0].time === before[0].time,
      messageList: list.filter(({ isDeleted }) => !isDeleted),
    });
  }

  private async loadMoreMessage() {
    if (this.value.refreshing || TUIStore.getData(StoreName.CHAT, 'isCompleted')) return;
    // Set before the wait, so that a second pull during it is turned away above.
    this.change({ scrollToBottomDefault: false, refreshing: true });
    // Another pull tries again.
    await TUIChatService.getMessageList().catch(() => {});
    this.change({ refreshing: false });
  }

  private createSetters() {
    // For `textInputFocused` this makes `setTextInputFocused`. The names come from the first
    // values, so a field added there gets its setter too.
    const setters = Object.keys(FIRST_SHARED).map((field) => [
      `set${field[0].toUpperCase()}${field.slice(1)}`,
      (value: unknown) => this.change({ [field]: value }),
    ]);
    return Object.fromEntries(setters) as Setters;
  }
}

function openGroup(conversationID = '') {
  // An undefined id becomes an empty one through the default and stops here, as do conversations
  // that are not groups.
  if (!conversationID.startsWith(TYPES.CONV_GROUP)) return;
  TUIGroupService.switchGroup(conversationID.replace(TYPES.CONV_GROUP, ''));
}
