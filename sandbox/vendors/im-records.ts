import type { ConversationRecord, MessageRecord } from '@/platform/im/relay-protocol';
import type { ChatMessage, Chats } from '../world/chats/chats';

/** What a member sees of a conversation. */
export function toConversationRecord(
  chats: Chats,
  userId: string,
  conversationID: string,
  imagesUrl: string,
): ConversationRecord {
  const { clearedUpTo, group, isMuted, isPinned, last, marks, peerId, peerReadUpTo, unread } =
    chats.look(userId, conversationID);
  const mentions = unread.filter(({ mentions: [who] }) => who);
  return {
    conversationID,
    type: group ? 'GROUP' : 'C2C',
    unreadCount: unread.length,
    isMuted,
    isPinned,
    markList: [...marks],
    groupAtInfoList: mentions.flatMap(({ mentions: names }) => [
      ...(names.includes(userId) ? [{ atType: 'me' as const }] : []),
      ...(names.includes('all') ? [{ atType: 'all' as const }] : []),
    ]),
    ...(last && {
      lastMessage: {
        type: 'text',
        from: last.from,
        nick: chats.profileOf(last.from).nick,
        payload: { text: last.text },
        lastTime: last.time,
        lastSequence: last.sequence,
      },
    }),
    ...(peerId && { userProfile: { userID: peerId, ...fullProfile(chats, peerId, imagesUrl) } }),
    ...(group && {
      groupProfile: {
        groupID: group.id,
        name: group.name,
        avatar: fullAddress(group.avatar, imagesUrl),
      },
    }),
    peerReadSequence: peerReadUpTo,
    clearedSequence: clearedUpTo,
  };
}

export const toMessageRecord =
  (chats: Chats, imagesUrl: string) =>
  ({ id, from, time, text, sequence, version }: ChatMessage): MessageRecord => ({
    ID: id,
    type: 'text',
    from,
    ...fullProfile(chats, from, imagesUrl),
    time,
    payload: { text },
    sequence,
    version,
  });

function fullProfile(chats: Chats, userId: string, imagesUrl: string) {
  const { nick, avatar } = chats.profileOf(userId);
  return { nick, avatar: fullAddress(avatar, imagesUrl) };
}

/** Clients take complete addresses only. */
const fullAddress = (key: string, imagesUrl: string) => key && imagesUrl + key;
