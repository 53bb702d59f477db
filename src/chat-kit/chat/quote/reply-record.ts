import type { MessageModel } from '@/platform/im';
import { parseJSON } from '../../core/parse-json';

/** What a reply says of the message that it answers. */
export interface ReplyRecord {
  messageID: string;
  /** Its kind: one of `MessageQuoteTypeEnum`, or a number that this app doesn't know. */
  messageType: number;
  /** The beginning of a text, with the keys of its emoji. */
  messageText: string;
  /** Its author's name at that time. Other chat programs leave it out. */
  messageAuthor: string;
  /** Its author has taken it back, or this account has deleted it. The chat service tells that. */
  isRevoked: boolean;
  isDeleted: boolean;
}

/** Nothing where the message is no reply. Peers can write anything: whatever is no value of its field is empty. */
export function getReplyRecord({ cloudCustomData }: MessageModel): ReplyRecord | undefined {
  const { messageReply: reply } = parseJSON(cloudCustomData);
  if (!reply || typeof reply !== 'object' || Array.isArray(reply)) return undefined;
  const { messageID, messageType, messageText, messageAuthor, isRevoked, isDeleted } =
    reply as Record<string, unknown>;
  return {
    messageID: typeof messageID === 'string' ? messageID : '',
    messageType: typeof messageType === 'number' ? messageType : 0,
    messageText: typeof messageText === 'string' ? messageText : '',
    messageAuthor: typeof messageAuthor === 'string' ? messageAuthor : '',
    isRevoked: isRevoked === true,
    isDeleted: isDeleted === true,
  };
}
