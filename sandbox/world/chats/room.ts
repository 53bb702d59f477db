import type { MessageBody } from '@/platform/im/relay-protocol';
import type { ChatGroup, Membership } from './groups';

export type ChatMessage = MessageBody & {
  id: string;
  /** Empty for a tip about the group. */
  from: string;
  /** Seconds. */
  time: number;
  /** Ids of those whom it names, or 'all'. */
  mentions: string[];
  /** What the sender's program wrote along with it. */
  cloudCustomData: string;
  /** Its author has taken it back. */
  isRevoked: boolean;
  /** Grows over all conversations. */
  sequence: number;
  /** That of the last change. */
  version: number;
};

/** As one member sees it: what was taken back shows its content to the author alone. */
export type SeenMessage = ChatMessage & { isDeleted: boolean };

/** A conversation of two, or of a group. */
export interface Room {
  group?: ChatGroup;
  /** By the members' ids. */
  seats: Map<string, Seat>;
  /** In the order of their sequences. */
  messages: ChatMessage[];
}

/** What one member has made of it. */
interface Seat {
  /** In a group. */
  membership?: Membership;
  isMuted: boolean;
  isPinned: boolean;
  marks: Set<string>;
  /** The last message that has been read, and the last one that was deleted with all before it. */
  readUpTo: number;
  clearedUpTo: number;
  /** The conversation was deleted: the list shows it again with the first message after this one. */
  hiddenUpTo: number;
  /** Ids of single messages that were deleted, each with the version that this made. */
  deleted: Map<string, number>;
}

export const newSeat = (membership?: Membership): Seat => ({
  membership,
  isMuted: false,
  isPinned: false,
  marks: new Set(),
  readUpTo: 0,
  clearedUpTo: 0,
  hiddenUpTo: 0,
  deleted: new Map(),
});

export function see(message: ChatMessage, userId: string, { deleted }: Seat): SeenMessage {
  const deletion = deleted.get(message.id);
  const quotedDeletion = deleted.size > 0 ? deleted.get(quotedIn(message)) : undefined;
  const isHidden = message.isRevoked && message.from !== userId;
  return {
    ...message,
    ...(quotedDeletion && { cloudCustomData: forgetQuoted(message, 'isDeleted') }),
    ...(isHidden && { payload: {}, cloudCustomData: '' }),
    isDeleted: deletion !== undefined,
    version: Math.max(message.version, deletion ?? 0, quotedDeletion ?? 0),
  };
}

/** The id of the message that it answers; empty where it is no reply. */
export function quotedIn({ cloudCustomData }: ChatMessage): string {
  // Most have none, and each failure to read it costs time.
  if (!cloudCustomData) return '';
  try {
    return JSON.parse(cloudCustomData).messageReply.messageID;
  } catch {
    return '';
  }
}

/** What a reply's sender wrote along with it, but for the quoted words: it tells instead why they are gone. */
export function forgetQuoted(
  { cloudCustomData }: ChatMessage,
  why: 'isRevoked' | 'isDeleted',
): string {
  const { messageReply, ...others } = JSON.parse(cloudCustomData);
  return JSON.stringify({
    ...others,
    messageReply: { ...messageReply, messageText: '', [why]: true },
  });
}

export const textOf = ({ type, payload }: MessageBody): string =>
  (type === 'text' && payload.text) || '';

/** The last one that the member hasn't deleted. */
export function lastMessage({ messages }: Room, { clearedUpTo, deleted }: Seat) {
  const last = messages.findLast(({ id }) => !deleted.has(id));
  return last && last.sequence > clearedUpTo ? last : undefined;
}

export const isListed = ({ messages }: Room, { hiddenUpTo }: Seat) =>
  (messages.at(-1)?.sequence ?? 0) > hiddenUpTo;

/** Looks from the end, so that a long history costs nothing. */
export const messagesAfter = ({ messages }: Room, after: number) =>
  messages.slice(messages.findLastIndex(({ sequence }) => sequence <= after) + 1);

export function idFor(userId: string, { group, seats }: Room): string {
  if (group) return `GROUP${group.id}`;
  return `C2C${[...seats.keys()].find((id) => id !== userId) ?? userId}`;
}
