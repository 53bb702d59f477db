// What the app and the chat service tell each other. The app sends {id, call, data} and gets {id, data}
// or {id, error}; what happens without a call arrives as {event, data}. Times are in seconds.
import type { TYPES } from './types';

/** In bytes: the service ends a connection on which more arrives at once. */
export const LONGEST_CALL = 64 * 1024;

export interface Credentials {
  SDKAppID: number;
  userID: string;
  userSig: string;
}

/** A conversation as one of its members sees it. */
export interface ConversationRecord {
  /** The type followed by the peer's or the group's id. */
  conversationID: string;
  type: typeof TYPES.CONV_C2C | typeof TYPES.CONV_GROUP;
  unreadCount: number;
  isMuted: boolean;
  isPinned: boolean;
  markList: string[];
  /** Mentions of this member in messages that it hasn't read. */
  groupAtInfoList: { atType: 'me' | 'all' }[];
  /** Missing in a conversation without messages. */
  lastMessage?: LastMessage;
  /** The peer of a one-to-one conversation. */
  userProfile?: UserProfile;
  groupProfile?: { groupID: string; name: string; avatar: string };
  /** The peer has read this member's messages up to this `sequence`. */
  peerReadSequence: number;
  /** This member has deleted the messages up to this `sequence`, perhaps on another device. */
  clearedSequence: number;
}

export type LastMessage = MessageBody &
  Pick<MessageRecord, 'from' | 'nick' | 'isRevoked'> & { lastTime: number; lastSequence: number };

/** What a message carries, by its type. Other chat programs can leave things out. */
interface Payloads {
  text: { text?: string; atUserList?: string[] };
  /** A big emoji: the id of its group, and its name there. */
  face: { index?: number; data?: string };
  image: { url?: string; width?: number; height?: number };
  /** With the size of its pictures, its length in milliseconds, and for some the address of a cover. */
  video: {
    url?: string;
    width?: number;
    height?: number;
    duration?: number;
    snapshotUrl?: string;
  };
  /** `size` in bytes. */
  file: { url?: string; name?: string; size?: number };
  audio: object;
  location: object;
  custom: object;
  merger: object;
  /** What has happened in a group, in words. */
  tip: { text?: string };
}

export type MessageBody = {
  [Type in keyof Payloads]: { type: Type; payload: Payloads[Type] };
}[keyof Payloads];

export type MessageRecord = MessageBody & {
  /** Given by the sender, and the same on every device. */
  ID: string;
  from: string;
  nick: string;
  avatar: string;
  time: number;
  /** JSON text of the sender's; empty without one. */
  cloudCustomData: string;
  /** Taken back. What it carried is sent to its author alone. */
  isRevoked: boolean;
  /** By this member, for itself. */
  isDeleted: boolean;
  /** Messages come in its order. It grows over all conversations, as does `version`. */
  sequence: number;
  /** The `sequence` of a new message; each change gives a higher one. */
  version: number;
};

interface MessagePage {
  /** Oldest first. */
  messages: MessageRecord[];
  /** There are no older ones. */
  isCompleted: boolean;
}

export interface UserProfile {
  userID: string;
  nick: string;
  avatar: string;
}

/** Its `nick` is the name card in the group, if there is one. */
export interface GroupMember extends UserProfile {
  role: 'owner' | 'admin' | 'member';
}

/** A group as one of its members sees it. */
export interface GroupProfile {
  groupID: string;
  name: string;
  avatar: string;
  type: 'Work' | 'Meeting' | '公开群' | '直播群' | '社群';
  notification: string;
  /** How somebody comes in who asks to join, and who is invited by a member. */
  joinOption: 'closed' | 'approval' | 'open';
  inviteOption: 'closed' | 'approval' | 'open';
  memberCount: number;
  selfInfo: {
    role: GroupMember['role'];
    /** This member's name in the group; empty without one. */
    nameCard: string;
  };
}

export type GroupChanges = Partial<
  Pick<GroupProfile, 'name' | 'notification' | 'joinOption' | 'inviteOption'>
>;

interface MemberPage {
  members: GroupMember[];
  isCompleted: boolean;
}

/** What the app can ask for, with its data and the answer where there are any. */
interface RelayCalls {
  login: { data: Credentials };
  ping: object;
  getConversationList: { answer: ConversationRecord[] };
  getMyProfile: { answer: UserProfile };
  /**
   * With `since` whatever has changed after that `version`, unless that is much. Without it the newest
   * messages, which alone come with `isCompleted`.
   */
  openConversation: {
    data: { conversationID: string; since?: number };
    answer: { conversation: ConversationRecord; messages: MessageRecord[]; isCompleted?: boolean };
  };
  /** The next ones before the message with this `sequence`. */
  getMessageList: { data: { conversationID: string; before: number }; answer: MessagePage };
  /** Sent again under the same `ID`, it is the same message. */
  sendMessage: {
    data: MessageBody & { conversationID: string; ID: string; cloudCustomData: string };
    answer: MessageRecord;
  };
  revokeMessage: { data: { conversationID: string; ID: string } };
  deleteMessage: { data: { conversationID: string; ID: string } };
  /** Where to put a file that a message is to carry, and the address that it will have for everybody. */
  createUpload: { data: { name: string }; answer: { uploadUrl: string; url: string } };
  /** With the first page of its members. */
  openGroup: { data: { groupID: string }; answer: MemberPage & { group: GroupProfile } };
  getGroupMemberList: { data: { groupID: string; offset: number }; answer: MemberPage };
  updateGroupProfile: { data: GroupChanges & { groupID: string } };
  /** One's own. */
  setGroupMemberNameCard: { data: { groupID: string; nameCard: string } };
  setGroupMemberRole: {
    data: { groupID: string; userID: string; role: 'admin' | 'member' };
  };
  deleteGroupMember: { data: { groupID: string; userIDList: string[] } };
  changeGroupOwner: { data: { groupID: string; newOwnerID: string } };
  quitGroup: { data: { groupID: string } };
  dismissGroup: { data: { groupID: string } };
  /** Up to the message with this `sequence`, for this member alone. */
  clearHistoryMessage: { data: { conversationID: string; sequence: number } };
  /** Up to the message with this `sequence`. */
  setMessageRead: { data: { conversationID: string; sequence: number } };
  markConversation: {
    data: { conversationIDList: string[]; markType: string; enableMark: boolean };
  };
  pinConversation: { data: { conversationID: string; isPinned: boolean } };
  muteConversation: { data: { conversationID: string; isMuted: boolean } };
  /** With its messages up to the one with this `sequence`, for this member alone. */
  deleteConversation: { data: { conversationID: string; sequence: number } };
}

export type CallName = keyof RelayCalls;
export type DataOf<Name extends CallName> = RelayCalls[Name] extends { data: infer Data }
  ? Data
  : undefined;
export type AnswerOf<Name extends CallName> = RelayCalls[Name] extends { answer: infer Answer }
  ? Answer
  : unknown;

export type RelayEvent =
  /** New or changed ones of the member's list. */
  | { event: 'conversations'; data: ConversationRecord[] }
  | { event: 'conversationDeleted'; data: { conversationID: string } }
  /** New or changed ones of one conversation, oldest first. */
  | { event: 'messages'; data: { conversationID: string; messages: MessageRecord[] } }
  | { event: 'group'; data: GroupProfile }
  /** A member's name or role has changed. */
  | { event: 'groupMember'; data: { groupID: string; member: GroupMember } }
  | { event: 'groupMemberLeft'; data: { groupID: string; userID: string } }
  /** This account is no longer in it, or it has come to its end. */
  | { event: 'groupLeft'; data: { groupID: string } };
