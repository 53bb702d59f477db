import { transformTextWithKeysToEmojiNames } from './emoji';
import { toText } from './message-content';
import { relay } from './relay';
import type { LastMessage, MessageBody } from './relay-protocol';
import { TUITranslateService } from './translate-service';
import { TYPES } from './types';

const TYPE_NAMES: Record<Exclude<MessageBody['type'], 'text'>, string> = {
  [TYPES.MSG_FACE]: 'Chat.STICKERS',
  [TYPES.MSG_IMAGE]: 'Chat.IMAGE',
  [TYPES.MSG_VIDEO]: 'Chat.VIDEO',
  [TYPES.MSG_FILE]: 'Chat.FILE',
  [TYPES.MSG_AUDIO]: 'Chat.VOICE',
  [TYPES.MSG_LOCATION]: 'Chat.LOCATION',
  [TYPES.MSG_CUSTOM]: 'Chat.CUSTOM_MESSAGE',
  [TYPES.MSG_MERGER]: 'Chat.CHAT_HISTORY',
  [TYPES.MSG_GRP_TIP]: 'Chat.GROUP_NOTIFICATION',
};

/** What stands in brackets for a message that is no text; empty for a type that only newer apps know. */
export const getTypeName = (type: keyof typeof TYPE_NAMES) =>
  Object.hasOwn(TYPE_NAMES, type) ? TUITranslateService.t(TYPE_NAMES[type]) : '';

/** A message in a few words. In a group the words of others follow their name. */
export function summarize(message: LastMessage, isInGroup: boolean): string {
  const isOwn = message.from === relay.credentials?.userID;
  const name = message.nick || message.from;
  if (message.isRevoked) {
    const who = isOwn ? TUITranslateService.t('Chat.YOU') : name;
    return who + TUITranslateService.t('Chat.REVOKED_MESSAGE');
  }
  const { type, payload } = message;
  if (type === TYPES.MSG_GRP_TIP) return toText(payload.text);
  const words =
    type === TYPES.MSG_TEXT ? transformTextWithKeysToEmojiNames(payload.text) : getTypeName(type);
  return isInGroup && !isOwn ? `${name}:${words}` : words;
}
