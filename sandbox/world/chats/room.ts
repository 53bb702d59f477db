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
  const isHidden = message.isRevoked && message.from !== userId;
  return {
    ...message,
    ...(isHidden && { payload: {}, cloudCustomData: '' }),
    isDeleted: deletion !== undefined,
    version: Math.max(message.version, deletion ?? 0),
  };
}

/** What a reply's sender wrote along with it, but without the words of the message that it answers. */
export function forgetQuoted(cloudCustomData: string, quotedId: string): string {
  try {
    const data = JSON.parse(cloudCustomData);
    if (data.messageReply.messageID !== quotedId) return cloudCustomData;
    return JSON.stringify({ ...data, messageReply: { ...data.messageReply, messageText: '' } });
  } catch {
    return cloudCustomData;
  }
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
