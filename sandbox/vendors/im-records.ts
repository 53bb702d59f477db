/*
 * Turns what the chat world holds into the records that clients receive. Each conversion reads the
 * world afresh through Chats, from the view of the user or conversation it is given, and changes
 * nothing. Names come from the profile lookup and picture or file keys pass through one function
 * that completes them, so messages, members and conversations agree.
 */
import type {
  ConversationRecord,
  GroupMember,
  GroupProfile,
  LastMessage,
  MessageBody,
  MessageRecord,
  UserProfile,
} from '@/platform/im/relay-protocol';
import type { Chats } from '../world/chats/chats';
import type { SeenMessage } from '../world/chats/room';

/** What a member sees of a conversation. */
export function toConversationRecord(
  chats: Chats,
  userId: string,
  conversationID: string,
  imagesUrl: string,
): ConversationRecord {
  // This view belongs to one user: unread, marks and the cleared position differ between members
  // of the same conversation.
  const { clearedUpTo, group, isMuted, isPinned, last, marks, peerId, peerReadUpTo, unread } =
    chats.look(userId, conversationID);
  // Only unread messages that name somebody and haven't been taken back count. One that names both
  // this user and 'all' gives two entries in groupAtInfoList, 'me' and then 'all'.
  const mentions = unread.filter(({ isRevoked, mentions: [who] }) => who && !isRevoked);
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
    ...(last && { lastMessage: toLastMessage(chats, conversationID, last, imagesUrl) }),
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

/**
 * The nick is looked up now and not stored with the message, so a changed name card shows in the
 * list as well.
 */
const toLastMessage = (
  chats: Chats,
  conversationID: string,
  { from, isRevoked, time, sequence, ...body }: SeenMessage,
  imagesUrl: string,
) =>
  ({
    type: body.type,
    payload: toPayload(body, imagesUrl),
    from,
    isRevoked,
    nick: chats.profileOf(from, conversationID).nick,
    lastTime: time,
    lastSequence: sequence,
  }) as LastMessage;

export function toMessageRecord(
  chats: Chats,
  conversationID: string,
  { id, mentions, ...message }: SeenMessage,
  imagesUrl: string,
): MessageRecord {
  const { nick, avatar } = toProfile(chats, message.from, imagesUrl, conversationID);
  const payload = toPayload(message, imagesUrl);
  // The completed payload must come after the spread, or the bare keys would win. The id goes out
  // as ID, and mentions stay behind.
  return { ...message, payload, ID: id, nick, avatar } as MessageRecord;
}

export function toProfile(
  chats: Chats,
  userID: string,
  imagesUrl: string,
  conversationID?: string,
): UserProfile {
  // With a conversation the nick can be the name card used there; without one it is the account's
  // own.
  const { nick, avatar } = chats.profileOf(userID, conversationID);
  return { userID, nick, avatar: fullAddress(avatar, imagesUrl) };
}

export function toGroupProfile(
  chats: Chats,
  userId: string,
  groupID: string,
  imagesUrl: string,
): GroupProfile {
  // Throws for somebody who isn't in the group, so a profile goes to members alone.
  const { group, membership, room } = chats.enterGroup(userId, groupID);
  const { id, avatar, ...shown } = group;
  return {
    ...shown,
    groupID: id,
    avatar: fullAddress(avatar, imagesUrl),
    memberCount: room.seats.size,
    selfInfo: membership,
  };
}

/** As another one sees it. */
export function toGroupMember(
  chats: Chats,
  memberId: string,
  groupID: string,
  imagesUrl: string,
): GroupMember {
  // The group is entered as the member described, not as the one who asks, so this works just for
  // those still in it.
  const { role } = chats.enterGroup(memberId, groupID).membership;
  return { ...toProfile(chats, memberId, imagesUrl, `GROUP${groupID}`), role };
}

/**
 * With these two fields, 'chats/spraying.mp4' becomes imagesUrl plus that key, while an address
 * starting with http stays as it is. A payload without them gains none.
 */
function toPayload({ payload }: MessageBody, imagesUrl: string) {
  const addresses = Object.entries(payload)
    .filter(([field]) => field === 'url' || field === 'snapshotUrl')
    .map(([field, address]) => [field, fullAddress(address, imagesUrl)]);
  return { ...payload, ...Object.fromEntries(addresses) };
}

/** Clients take complete addresses only. Uploaded files have them already. */
const fullAddress = (key: string, imagesUrl: string) =>
  /^(https?:|$)/.test(key) ? key : imagesUrl + key;
