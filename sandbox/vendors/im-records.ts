import type {
  ConversationRecord,
  LastMessage,
  MessageRecord,
  UserProfile,
} from '@/platform/im/relay-protocol';
import type { Chats, SeenMessage } from '../world/chats/chats';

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
    ...(last && { lastMessage: toLastMessage(chats, last) }),
    ...(peerId && { userProfile: toProfile(chats, peerId, imagesUrl) }),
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

const toLastMessage = (
  chats: Chats,
  { type, payload, from, isRevoked, time, sequence }: SeenMessage,
) =>
  ({
    type,
    payload,
    from,
    isRevoked,
    nick: chats.profileOf(from).nick,
    lastTime: time,
    lastSequence: sequence,
  }) as LastMessage;

export function toMessageRecord(
  chats: Chats,
  { id, mentions, ...message }: SeenMessage,
  imagesUrl: string,
): MessageRecord {
  const { nick, avatar } = toProfile(chats, message.from, imagesUrl);
  return { ...message, ID: id, nick, avatar };
}

export function toProfile(chats: Chats, userID: string, imagesUrl: string): UserProfile {
  const { nick, avatar } = chats.profileOf(userID);
  return { userID, nick, avatar: fullAddress(avatar, imagesUrl) };
}

/** Clients take complete addresses only. */
const fullAddress = (key: string, imagesUrl: string) => key && imagesUrl + key;
