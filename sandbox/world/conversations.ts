/*
 * Keeps a conversation list for each person in memory, so a chat between two people exists twice,
 * each side with its own unread count, mute and marks. `send` creates what is missing through
 * `open`, while the setters go through `find` and fail for a conversation that isn't there.
 * `change` is emitted only after the data is in place, so a listener that calls `list` at once
 * sees the new state.
 */
import { EventEmitter } from 'node:events';
import { type Account, accountById } from './people';

/** A one-to-one conversation as one of its sides sees it. */
interface Conversation {
  peerId: string;
  unreadCount: number;
  isMuted: boolean;
  marks: Set<string>;
  lastMessage: { lastTime: number; text: string };
}

/** Senders of the marketplace itself; nobody signs in as them. */
const OFFICIAL_NICKS: Record<string, string> = { service: '禾翼云途客服', activity: '活动通知' };

/** Everyone's conversation lists. `change` names the person whose list has changed. */
export class Conversations extends EventEmitter<{ change: [userId: string] }> {
  private readonly lists = new Map<string, Map<string, Conversation>>();

  constructor(private readonly accounts: readonly Account[]) {
    super();
  }

  /** In the form that the app's chat layer holds, the newest first. */
  list(userId: string) {
    // Spread into a new array, so sorting doesn't touch the stored order; somebody without a list
    // gets an empty one.
    return [...(this.lists.get(userId)?.values() ?? [])]
      .sort((a, b) => b.lastMessage.lastTime - a.lastMessage.lastTime)
      .map(({ peerId, marks, ...conversation }) => ({
        ...conversation,
        conversationID: `C2C${peerId}`,
        type: 'C2C',
        isPinned: false,
        markList: [...marks],
        userProfile: { userID: peerId, nick: this.nickOf(peerId) },
      }));
  }

  send(from: string, to: string, text: string, time = Date.now() / 1000) {
    // Whole seconds, not milliseconds. Both sides share this object, so a later message replaces
    // it rather than editing it.
    const lastMessage = { lastTime: Math.floor(time), text };
    this.open(from, to).lastMessage = lastMessage;
    const received = this.open(to, from);
    received.lastMessage = lastMessage;
    received.unreadCount += 1;
    this.emit('change', from);
    this.emit('change', to);
  }

  setRead(userId: string, conversationID: string) {
    this.find(userId, conversationID).unreadCount = 0;
    this.emit('change', userId);
  }

  setMuted(userId: string, conversationID: string, muted: boolean) {
    this.find(userId, conversationID).isMuted = muted;
    this.emit('change', userId);
  }

  setMark(userId: string, conversationID: string, mark: string, enabled: boolean) {
    const { marks } = this.find(userId, conversationID);
    if (enabled) marks.add(mark);
    else marks.delete(mark);
    this.emit('change', userId);
  }

  private open(userId: string, peerId: string): Conversation {
    const list = this.lists.get(userId) ?? new Map<string, Conversation>();
    this.lists.set(userId, list);
    // The key equals the `conversationID` that `list` hands out, which is why `find` can look it
    // up unchanged.
    const conversation = list.get(`C2C${peerId}`) ?? {
      peerId,
      unreadCount: 0,
      isMuted: false,
      marks: new Set(),
      lastMessage: { lastTime: 0, text: '' },
    };
    list.set(`C2C${peerId}`, conversation);
    return conversation;
  }

  private find(userId: string, conversationID: string): Conversation {
    const found = this.lists.get(userId)?.get(conversationID);
    if (!found) throw new Error('会话不存在');
    return found;
  }

  private nickOf(userId: string): string {
    const account = accountById(this.accounts, userId);
    // A real account wins over an official sender of the same id; an id known to neither shows as
    // a deleted user.
    return account?.nickname ?? OFFICIAL_NICKS[userId] ?? '已注销用户';
  }
}
