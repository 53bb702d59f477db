import { toText } from './message-content';
import type { MessageBody, MessageRecord } from './relay-protocol';
import { TYPES } from './types';

/** The kind of a quoted message, as replies name it. */
export const MessageQuoteTypeEnum = {
  TYPE_NONE: 0,
  TYPE_TEXT: 1,
  TYPE_CUSTOM: 2,
  TYPE_IMAGE: 3,
  TYPE_SOUND: 4,
  TYPE_VIDEO: 5,
  TYPE_FILE: 6,
  TYPE_LOCATION: 7,
  TYPE_FACE: 8,
  TYPE_GROUP_TIPS: 9,
  TYPE_MERGER: 10,
} as const;

const QUOTE_TYPES: Record<MessageBody['type'], number> = {
  [TYPES.MSG_TEXT]: MessageQuoteTypeEnum.TYPE_TEXT,
  [TYPES.MSG_CUSTOM]: MessageQuoteTypeEnum.TYPE_CUSTOM,
  [TYPES.MSG_IMAGE]: MessageQuoteTypeEnum.TYPE_IMAGE,
  [TYPES.MSG_AUDIO]: MessageQuoteTypeEnum.TYPE_SOUND,
  [TYPES.MSG_VIDEO]: MessageQuoteTypeEnum.TYPE_VIDEO,
  [TYPES.MSG_FILE]: MessageQuoteTypeEnum.TYPE_FILE,
  [TYPES.MSG_LOCATION]: MessageQuoteTypeEnum.TYPE_LOCATION,
  [TYPES.MSG_FACE]: MessageQuoteTypeEnum.TYPE_FACE,
  [TYPES.MSG_GRP_TIP]: MessageQuoteTypeEnum.TYPE_GROUP_TIPS,
  [TYPES.MSG_MERGER]: MessageQuoteTypeEnum.TYPE_MERGER,
};

/** Enough to know it again, and short enough for every reply. */
const LONGEST_TEXT = 200;

type Quoted = MessageBody & Pick<MessageRecord, 'ID' | 'from' | 'nick'>;

/** The `cloudCustomData` of a reply. Text and author are for those who haven't loaded the quoted message. */
export function describeQuote({ ID, type, payload, from, nick }: Quoted): string {
  const text = type === TYPES.MSG_TEXT ? toText(payload.text) : '';
  const messageText = [...text].slice(0, LONGEST_TEXT).join('');
  return JSON.stringify({
    messageReply: {
      messageID: ID,
      messageType: QUOTE_TYPES[type],
      messageText,
      messageAuthor: nick || from,
    },
  });
}
