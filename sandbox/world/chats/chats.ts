import { EventEmitter } from 'node:events';
import { describeQuote } from '@/platform/im/message-quote';
import type { MessageBody } from '@/platform/im/relay-protocol';
import { findById } from '../ids';
import type { Account } from '../people';
import type { Store } from '../stores';
import type { ChatGroup, Membership } from './groups';
import { OFFICIALS } from './officials';
import {
  type ChatMessage,
  forgetQuoted,
  idFor,
  isListed,
  lastMessage,
  messagesAfter,
  newSeat,
  quotedIn,
  type Room,
  type SeenMessage,
  see,
  textOf,
} from './room';
import { VILLAGERS } from './villagers';

type NewMessage = (MessageBody | { text: string }) & {
  id?: string;
  time?: number;
  /** Without them those whose names follow an "@" in the text. */
  mentions?: string[];
  cloudCustomData?: string;
};

interface Events {
  /** What the member sees of the conversation has changed. */
  conversation: [userId: string, conversationID: string];
  deleted: [userId: string, conversationID: string];
  message: [userId: string, conversationID: string, message: SeenMessage];
  changedMessage: [userId: string, conversationID: string, message: SeenMessage];
  group: [userId: string, groupId: string];
  groupMember: [userId: string, groupId: string, memberId: string];
  groupMemberLeft: [userId: string, groupId: string, memberId: string];
  /** The person is no longer in it. */
  groupLeft: [userId: string, groupId: string];
}

/** Whoever has missed more begins anew with the newest page. */
const MOST_CHANGES = 100;
const MEMBERS_PER_PAGE = 50;

/** Everybody's chats. Conversations have the ids that the app gives them: their kind and the other side. */
export class Chats extends EventEmitter<Events> {
  private readonly rooms = new Map<string, Room>();
  private clock = 0;
  /** How many messages come at once. */
  pageSize = 20;

  constructor(
    private readonly accounts: readonly Account[],
    /** Whoever writes to a shop writes to its id. */
    private readonly stores: readonly Store[],
  ) {
    super();
  }

  addGroup(group: ChatGroup, members: Map<string, Membership>) {
    const seats = new Map([...members].map(([id, membership]) => [id, newSeat(membership)]));
    this.rooms.set(`GROUP${group.id}`, { group, seats, messages: [] });
  }

  /** With its members' ids. */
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
      return seat && isListed(room, seat) ? [idFor(userId, room)] : [];
    });
  }

  /** A first contact counts as a conversation too, one without messages. */
  look(userId: string, conversationID: string) {
    const { room, seat } = this.find(userId, conversationID);
    const last = lastMessage(room, seat);
    const peerId = room.group ? undefined : conversationID.slice('C2C'.length);
    return {
      ...seat,
      last: last && see(last, userId, seat),
      unread: messagesAfter(room, seat.readUpTo).filter(
        ({ from, id, type }) => from !== userId && type !== 'tip' && !seat.deleted.has(id),
      ),
      group: room.group,
      peerId,
      peerReadUpTo: (peerId && room.seats.get(peerId)?.readUpTo) || 0,
    };
  }

  /** The newest messages, or the newest before a sequence. */
  pageOf(userId: string, conversationID: string, before = Number.POSITIVE_INFINITY) {
    const { room, seat } = this.find(userId, conversationID);
    const page: SeenMessage[] = [];
    for (const message of messagesAfter(room, seat.clearedUpTo).reverse()) {
      if (message.sequence >= before || seat.deleted.has(message.id)) continue;
      if (page.length === this.pageSize) return { messages: page.reverse(), isCompleted: false };
      page.push(see(message, userId, seat));
    }
    return { messages: page.reverse(), isCompleted: true };
  }

  /** What has changed after a version; nothing where that is too much to tell. */
  changesOf(userId: string, conversationID: string, since: number): SeenMessage[] | undefined {
    const { room, seat } = this.find(userId, conversationID);
    const changes = messagesAfter(room, seat.clearedUpTo)
      .map((message) => see(message, userId, seat))
      .filter(({ version }) => version > since);
    return changes.length > MOST_CHANGES ? undefined : changes;
  }

  membersOf(userId: string, groupId: string, offset: number) {
    const members = [...this.enterGroup(userId, groupId).room.seats.keys()];
    const end = offset + MEMBERS_PER_PAGE;
    return { members: members.slice(offset, end), isCompleted: end >= members.length };
  }

  /** A second time under the same id it is the same message. */
  send(from: string, conversationID: string, message: NewMessage): SeenMessage {
    const { room, seat } = this.find(from, conversationID);
    const known = message.id && room.messages.find(({ id }) => id === message.id);
    if (known && known.from !== from) throw new Error('消息已存在');
    if (known) return see(known, from, seat);

    return see(this.add(room, from, message), from, seat);
  }

  /** What has happened in a group, in words. */
  sendTip(room: Room, text: string) {
    this.add(room, '', { type: 'tip', payload: { text } });
  }

  /** What a member has said in a group stands below the new name. */
  renameSender(room: Room, userId: string) {
    for (const message of room.messages) {
      if (message.from === userId) this.change(room, message, {});
    }
  }

  /** The person has another name or portrait, and whoever chats with them sees it. */
  showNewProfile(userId: string) {
    for (const room of this.rooms.values()) {
      if (!room.seats.has(userId)) continue;
      this.renameSender(room, userId);
      for (const [memberId, seat] of room.seats) {
        if (isListed(room, seat)) this.emit('conversation', memberId, idFor(memberId, room));
      }
    }
  }

  /** Takes an own message back. */
  revoke(userId: string, conversationID: string, id: string) {
    const { room } = this.find(userId, conversationID);
    const message = room.messages.find((one) => one.id === id && one.from === userId);
    if (!message) throw new Error('消息不存在');
    this.change(room, message, { isRevoked: true });
    for (const reply of room.messages) {
      if (quotedIn(reply) !== id) continue;
      this.change(room, reply, { cloudCustomData: forgetQuoted(reply, 'isRevoked') });
    }
  }

  /** For this member alone, also in the answers to it. */
  deleteMessage(userId: string, conversationID: string, id: string) {
    const { room, seat } = this.find(userId, conversationID);
    if (!room.messages.some((one) => one.id === id)) throw new Error('消息不存在');
    this.clock += 1;
    seat.deleted.set(id, this.clock);
    for (const message of room.messages) {
      if (message.id !== id && quotedIn(message) !== id) continue;
      this.emit('changedMessage', userId, conversationID, see(message, userId, seat));
    }
    this.emit('conversation', userId, conversationID);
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
      hiddenUpTo: upTo,
      // Later answers can still quote them.
      deleted: seat.deleted,
    };
    room.seats.set(userId, fresh);
    this.emit('deleted', userId, conversationID);
    if (isListed(room, fresh)) this.emit('conversation', userId, conversationID);
  }

  /** For this member alone, up to a sequence; the conversation stays in the list. */
  clearHistory(userId: string, conversationID: string, upTo: number) {
    const { seat } = this.find(userId, conversationID);
    seat.readUpTo = Math.max(upTo, seat.readUpTo);
    seat.clearedUpTo = Math.max(upTo, seat.clearedUpTo);
    this.emit('conversation', userId, conversationID);
  }

  /** As one of its members. */
  enterGroup(userId: string, groupId: string) {
    const { room, seat } = this.find(userId, `GROUP${groupId}`);
    const { group } = room;
    const { membership } = seat;
    if (!group || !membership) throw new Error('会话不存在');
    return { room, group, membership };
  }

  endGroup({ id }: ChatGroup) {
    this.rooms.delete(`GROUP${id}`);
  }

  /** In a group by the name card, if there is one. */
  profileOf(userId: string, conversationID = '') {
    const { nick, avatar } = this.ownProfileOf(userId);
    const seat = this.rooms.get(conversationID)?.seats.get(userId);
    return { nick: seat?.membership?.nameCard || nick, avatar };
  }

  /** What an answer to the message carries along. */
  quote(conversationID: string, { id, from, ...body }: ChatMessage): string {
    return describeQuote({
      ...body,
      ID: id,
      from,
      nick: this.profileOf(from, conversationID).nick,
    });
  }

  private ownProfileOf(userId: string) {
    const account = findById(this.accounts, userId);
    if (account) return { nick: account.nickname, avatar: account.avatarUrl };
    const store = findById(this.stores, userId);
    if (store) return { nick: store.name, avatar: `stores/${store.id}.svg` };
    return OFFICIALS.get(userId) ?? VILLAGERS.get(userId) ?? { nick: '已注销用户', avatar: '' };
  }

  private add(room: Room, from: string, message: NewMessage): ChatMessage {
    this.clock += 1;
    const body: MessageBody =
      'text' in message ? { type: 'text', payload: { text: message.text } } : message;
    const sent: ChatMessage = {
      ...pickBody(body),
      id: message.id ?? `${from}-${this.clock}`,
      from,
      time: Math.floor(message.time ?? Date.now() / 1000),
      mentions: message.mentions ?? this.namesIn(textOf(body), room),
      cloudCustomData: message.cloudCustomData ?? '',
      isRevoked: false,
      sequence: this.clock,
      version: this.clock,
    };
    const quotedId = quotedIn(sent);
    // It can have been taken back while the answer was on its way.
    if (quotedId && room.messages.some(({ id, isRevoked }) => isRevoked && id === quotedId)) {
      sent.cloudCustomData = forgetQuoted(sent, 'isRevoked');
    }
    room.messages.push(sent);
    this.tell('message', room, sent);
    return sent;
  }

  private change(
    room: Room,
    message: ChatMessage,
    changes: Partial<Pick<ChatMessage, 'isRevoked' | 'cloudCustomData'>>,
  ) {
    this.clock += 1;
    Object.assign(message, changes, { version: this.clock });
    this.tell('changedMessage', room, message);
  }

  private tell(event: 'message' | 'changedMessage', room: Room, message: ChatMessage) {
    for (const [userId, seat] of room.seats) {
      const id = idFor(userId, room);
      this.emit(event, userId, id, see(message, userId, seat));
      // A change of what somebody has deleted doesn't bring it back.
      if (isListed(room, seat)) this.emit('conversation', userId, id);
    }
  }

  private namesIn(text: string, { group, seats }: Room): string[] {
    if (!group || !text.includes('@')) return [];
    const named = [...seats.keys()].filter((id) =>
      [this.profileOf(id), this.profileOf(id, `GROUP${group.id}`)].some(({ nick }) =>
        text.includes(`@${nick}`),
      ),
    );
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

const pickBody = ({ type, payload }: MessageBody) => ({ type, payload }) as MessageBody;
