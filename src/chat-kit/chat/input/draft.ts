import {
  StoreName,
  TUIStore,
  TYPES,
  transformTextWithEmojiNamesToKeys,
  transformTextWithKeysToEmojiNames,
} from '@/platform/im';
import { Listeners } from '@/platform/listeners';
import type { ChatState } from '../chat-state';
import { setGroupText } from './group-text';

/**
 * The text being written, with emoji by their names. It stands beside the shared state, so that a typed
 * letter draws the field alone anew.
 */
export class Draft {
  text = '';
  private readonly listeners = new Listeners();

  constructor(private readonly chat: ChatState) {}

  readonly subscribe = this.listeners.subscribe;

  /** Takes over what the picker of members makes of the text. Gives what ends it. */
  follow(): () => void {
    let known = this.chat.value.mentionAsked;
    return this.chat.subscribe(() => {
      const { mentionAsked, mentionText } = this.chat.value;
      if (mentionAsked === known) return;
      known = mentionAsked;
      this.write(mentionText);
    });
  }

  readonly write = (text: string) => {
    this.text = text;
    this.listeners.tell();
  };

  readonly type = (next: string, isComposing: boolean) => {
    if (!isGroup()) return this.write(next);
    const { mentionText, mentionUserList, ...chat } = this.chat.value;
    const before = { text: this.text, mentionText, mentionUserList };
    const change = setGroupText(before, next, isComposing);
    this.write(change.text);
    if (change.mentionText !== undefined) chat.setMentionText(change.mentionText);
    if (change.mentionUserList) chat.setMentionUserList(change.mentionUserList);
  };

  readonly addEmoji = (key: string) =>
    this.write(this.text + transformTextWithKeysToEmojiNames(key));

  /** Deletes the last character, or an emoji's whole name. */
  readonly deleteEmoji = () =>
    this.write((this.text.match(CHARACTERS) ?? []).slice(0, -1).join(''));

  readonly submit = () => {
    const text = transformTextWithEmojiNamesToKeys(this.text);
    if (!text) return;
    const { mentionUserList, ...chat } = this.chat.value;
    // Whatever was mentioned in a text that has been replaced meanwhile must not be called.
    const isMentioning = mentionUserList.length > 0 && text.includes('@');
    if (isMentioning) chat.sendTextAtMessage(text, mentionUserList);
    else chat.sendTextMessage(text);
    this.write('');
    chat.setMentionText('');
    chat.setMentionUserList([]);
  };
}

const CHARACTERS = /\[.+?\]|[\s\S]/gu;

const isGroup = () =>
  TUIStore.getData(StoreName.CONV, 'currentConversation')?.type === TYPES.CONV_GROUP;
