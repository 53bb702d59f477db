import { summarize } from './message-summary';
import { relay } from './relay';
import type { ConversationRecord } from './relay-protocol';
import { TUITranslateService } from './translate-service';
import { TYPES } from './types';

const operations = {
  getAvatar(this: ConversationRecord): string {
    return (this.userProfile ?? this.groupProfile)?.avatar ?? '';
  },

  getShowName(this: ConversationRecord): string {
    const { userProfile, groupProfile } = this;
    return userProfile
      ? userProfile.nick || userProfile.userID
      : groupProfile?.name || groupProfile?.groupID || '';
  },

  getLastMessage(this: ConversationRecord, _form: 'text'): string {
    const { lastMessage, type } = this;
    return lastMessage ? summarize(lastMessage, type === TYPES.CONV_GROUP) : '';
  },

  getGroupAtInfo(this: ConversationRecord): string {
    const isPersonal = this.groupAtInfoList.some(({ atType }) => atType === 'me');
    const text = isPersonal ? 'Conversation.MENTION_ME' : 'Conversation.MENTION_ALL';
    return `[${TUITranslateService.t(text)}]`;
  },

  async pinConversation(this: ConversationRecord) {
    const { conversationID } = this;
    await turn(`pin ${conversationID}`, this.isPinned, (isPinned) =>
      relay.call('pinConversation', { conversationID, isPinned }),
    );
  },

  async muteConversation(this: ConversationRecord) {
    const { conversationID } = this;
    await turn(`mute ${conversationID}`, this.isMuted, (isMuted) =>
      relay.call('muteConversation', { conversationID, isMuted }),
    );
  },

  /** Without a message that is on its way: it brings the conversation back. */
  async deleteConversation(this: ConversationRecord) {
    const { conversationID, lastMessage } = this;
    const sequence = lastMessage?.lastSequence ?? 0;
    await relay.call('deleteConversation', { conversationID, sequence });
  },
};

/** What was asked for last, while it hasn't shown yet. */
const asked = new Map<string, boolean>();

/** Turns something on or off. Two quick presses do both, one after the other. */
async function turn(key: string, isOn: boolean, send: (isOn: boolean) => Promise<unknown>) {
  const next = !(asked.get(key) ?? isOn);
  asked.set(key, next);
  try {
    await send(next);
  } finally {
    if (asked.get(key) === next) asked.delete(key);
  }
}

/** A conversation at one moment: every change of it makes a new one. */
export type ConversationModel = Readonly<ConversationRecord> & typeof operations;

export const toConversationModel = (record: ConversationRecord): ConversationModel =>
  Object.assign(Object.create(operations), record);
