import { type ConversationRecord, toConversationModel } from '@/platform/im';

/** A read conversation with one person, but for what is given. */
export const fakeConversation = (id: string, changes: Partial<ConversationRecord> = {}) =>
  toConversationModel({
    conversationID: `C2C${id}`,
    type: 'C2C',
    unreadCount: 0,
    isMuted: false,
    isPinned: false,
    markList: [],
    groupAtInfoList: [],
    userProfile: { userID: id, nick: id, avatar: '' },
    peerReadSequence: 0,
    clearedSequence: 0,
    ...changes,
  });
