import {
  StoreName,
  TUIStore,
  TYPES,
  transformTextWithEmojiNamesToKeys,
  transformTextWithKeysToEmojiNames,
} from '@/platform/im';
import { Listeners } from '@/platform/listeners';
import type { ChatState } from '../chat-state';
import { beginsMention, deleteTornMentions, getMentioned } from './group-text';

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
    if (!text) this.chat.value.setMentions([]);
    this.listeners.tell();
  };

  readonly type = (next: string, isComposing: boolean) => {
    const { mentions, setMentionText } = this.chat.value;
    if (isGroup() && beginsMention(this.text, next)) return setMentionText(next);
    // Another text would end the composition.
    this.write(isComposing ? next : deleteTornMentions(this.text, next, mentions));
  };

  readonly addEmoji = (key: string) =>
    this.write(this.text + transformTextWithKeysToEmojiNames(key));

  /** Deletes the last character, or an emoji's whole name. */
  readonly deleteEmoji = () =>
    this.write((this.text.match(CHARACTERS) ?? []).slice(0, -1).join(''));

  readonly submit = () => {
    const text = transformTextWithEmojiNamesToKeys(this.text);
    if (!text) return;
    const { mentions, ...chat } = this.chat.value;
    const mentioned = getMentioned(this.text, mentions);
    if (mentioned.length > 0) chat.sendTextAtMessage(text, mentioned);
    else chat.sendTextMessage(text);
    chat.setMentionText('');
  };
}

const CHARACTERS = /\[.+?\]|[\s\S]/gu;

const isGroup = () =>
  TUIStore.getData(StoreName.CONV, 'currentConversation')?.type === TYPES.CONV_GROUP;
