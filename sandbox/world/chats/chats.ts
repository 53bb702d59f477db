import { EventEmitter } from 'node:events';
import { type Account, accountById } from '../people';
import type { ChatGroup, Membership } from './groups';
import { OFFICIALS } from './officials';

export interface ChatMessage {
  id: string;
  from: string;
  /** Seconds. */
  time: number;
  text: string;
  /** Ids of those whom it names, or 'all'. */
  mentions: string[];
  /** Grows over all conversations. */
  sequence: number;
  /** That of the last change. */
  version: number;
}

/** A conversation of two, or of a group. */
interface Room {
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
}

interface NewMessage {
  id?: string;
  text: string;
  time?: number;
  /** Without them those whose names follow an "@" in the text. */
  mentions?: string[];
}

interface Events {
  /** What the member sees of the conversation has changed. */
  conversation: [userId: string, conversationID: string];
  deleted: [userId: string, conversationID: string];
  message: [userId: string, conversationID: string, message: ChatMessage];
}

const NEWEST = 20;

/** Everybody's chats. Conversations have the ids that the app gives them: their kind and the other side. */
export class Chats extends EventEmitter<Events> {
  private readonly rooms = new Map<string, Room>();
  private clock = 0;

  constructor(private readonly accounts: readonly Account[]) {
    super();
  }

  addGroup(group: ChatGroup, members: Map<string, Membership>) {
    const seats = new Map([...members].map(([id, membership]) => [id, newSeat(membership)]));
    this.rooms.set(`GROUP${group.id}`, { group, seats, messages: [] });
  }

  /** With its members' ids, the owner's first. */
  findGroup(matches: (group: ChatGroup) => boolean) {
    for (const { group, seats } of this.rooms.values()) {
      if (group && matches(group)) return { group, memberIds: [...seats.keys()] };
    }
    return undefined;
  }

  /** Ids of the conversations that the person's list shows. */
  listOf(userId: string): string[] {
    return [...this.rooms.values()].flatMap((room) => {
      const seat = room.seats.get(userId);
      return seat && lastMessage(room, seat) ? [idFor(userId, room)] : [];
    });
  }

  /** A first contact counts as a conversation too, one without messages. */
  look(userId: string, conversationID: string) {
    const { room, seat } = this.find(userId, conversationID);
    const peerId = room.group ? undefined : conversationID.slice('C2C'.length);
    return {
      ...seat,
      last: lastMessage(room, seat),
      unread: messagesAfter(room, seat.readUpTo).filter(({ from }) => from !== userId),
      group: room.group,
      peerId,
      peerReadUpTo: (peerId && room.seats.get(peerId)?.readUpTo) || 0,
    };
  }

  /** The newest messages, or whatever has changed after a version. */
  messagesOf(userId: string, conversationID: string, since?: number): ChatMessage[] {
    const { room, seat } = this.find(userId, conversationID);
    const messages = messagesAfter(room, seat.clearedUpTo);
    return since === undefined
      ? messages.slice(-NEWEST)
      : messages.filter(({ version }) => version > since);
  }

  send(from: string, conversationID: string, { id, text, time, mentions }: NewMessage) {
    const { room } = this.find(from, conversationID);
    this.clock += 1;
    const message: ChatMessage = {
      id: id ?? `${from}-${this.clock}`,
      from,
      time: Math.floor(time ?? Date.now() / 1000),
      text,
      mentions: mentions ?? this.namesIn(text, room),
      sequence: this.clock,
      version: this.clock,
    };
    room.messages.push(message);
    for (const userId of room.seats.keys()) {
      const id = idFor(userId, room);
      this.emit('message', userId, id, message);
      this.emit('conversation', userId, id);
    }
  }

  /** Whatever came before and hasn't been read; `upTo` is a sequence. */
  setRead(userId: string, conversationID: string, upTo = this.clock) {
    const { room, seat } = this.find(userId, conversationID);
    const readUpTo = Math.min(upTo, room.messages.at(-1)?.sequence ?? 0);
    // Clients answer each change with what they have read meanwhile.
    if (readUpTo <= seat.readUpTo) return;
    seat.readUpTo = readUpTo;
    this.emit('conversation', userId, conversationID);
    if (room.group) return;
    for (const peerId of room.seats.keys()) {
      if (peerId !== userId) this.emit('conversation', peerId, idFor(peerId, room));
    }
  }

  setMark(userId: string, conversationID: string, mark: string, enabled: boolean) {
    const { marks } = this.find(userId, conversationID).seat;
    if (enabled) marks.add(mark);
    else marks.delete(mark);
    this.emit('conversation', userId, conversationID);
  }

  setMuted(userId: string, conversationID: string, muted: boolean) {
    this.find(userId, conversationID).seat.isMuted = muted;
    this.emit('conversation', userId, conversationID);
  }

  setPinned(userId: string, conversationID: string, pinned: boolean) {
    this.find(userId, conversationID).seat.isPinned = pinned;
    this.emit('conversation', userId, conversationID);
  }

  /**
   * For this member alone, with the messages up to a sequence; the next one brings the conversation back
   * without them.
   */
  delete(userId: string, conversationID: string, upTo = this.clock) {
    const { room, seat } = this.find(userId, conversationID);
    const fresh = {
      ...newSeat(seat.membership),
      readUpTo: Math.max(upTo, seat.readUpTo),
      clearedUpTo: Math.max(upTo, seat.clearedUpTo),
    };
    room.seats.set(userId, fresh);
    this.emit('deleted', userId, conversationID);
    if (lastMessage(room, fresh)) this.emit('conversation', userId, conversationID);
  }

  profileOf(userId: string) {
    const account = accountById(this.accounts, userId);
    if (account) return { nick: account.nickname, avatar: account.avatarUrl };
    return OFFICIALS.get(userId) ?? { nick: '已注销用户', avatar: '' };
  }

  private namesIn(text: string, { group, seats }: Room): string[] {
    if (!group || !text.includes('@')) return [];
    const named = [...seats.keys()].filter((id) => text.includes(`@${this.profileOf(id).nick}`));
    return text.includes('@所有人') ? ['all', ...named] : named;
  }

  private find(userId: string, conversationID: string) {
    const room = conversationID.startsWith('GROUP')
      ? this.rooms.get(conversationID)
      : this.roomOfTwo(userId, conversationID.replace(/^C2C/, ''));
    const seat = room?.seats.get(userId);
    if (!room || !seat) throw new Error('会话不存在');
    return { room, seat };
  }

  private roomOfTwo(userId: string, peerId: string): Room {
    const key = [userId, peerId].sort().join(' ');
    const room = this.rooms.get(key) ?? {
      seats: new Map([userId, peerId].map((id) => [id, newSeat()])),
      messages: [],
    };
    this.rooms.set(key, room);
    return room;
  }
}

const newSeat = (membership?: Membership): Seat => ({
  membership,
  isMuted: false,
  isPinned: false,
  marks: new Set(),
  readUpTo: 0,
  clearedUpTo: 0,
});

/** The last one that the member hasn't deleted. */
function lastMessage({ messages }: Room, { clearedUpTo }: Seat) {
  const last = messages.at(-1);
  return last && last.sequence > clearedUpTo ? last : undefined;
}

/** Looks from the end, so that a long history costs nothing. */
const messagesAfter = ({ messages }: Room, after: number) =>
  messages.slice(messages.findLastIndex(({ sequence }) => sequence <= after) + 1);

function idFor(userId: string, { group, seats }: Room): string {
  if (group) return `GROUP${group.id}`;
  return `C2C${[...seats.keys()].find((id) => id !== userId) ?? userId}`;
}
