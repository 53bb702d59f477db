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
  userProfile?: { userID: string; nick: string; avatar: string };
  groupProfile?: { groupID: string; name: string; avatar: string };
  /** The peer has read this member's messages up to this `sequence`. */
  peerReadSequence: number;
  /** This member has deleted the messages up to this `sequence`, perhaps on another device. */
  clearedSequence: number;
}

export interface LastMessage extends Pick<MessageRecord, 'type' | 'from' | 'nick' | 'payload'> {
  lastTime: number;
  lastSequence: number;
}

export interface MessageRecord {
  /** Given by the sender, and the same on every device. */
  ID: string;
  type: typeof TYPES.MSG_TEXT;
  from: string;
  nick: string;
  avatar: string;
  time: number;
  payload: { text: string };
  /** Messages come in its order. It grows over all conversations, as does `version`. */
  sequence: number;
  /** The `sequence` of a new message; each change gives a higher one. */
  version: number;
}

/** What the app can ask for, with its data and the answer where there are any. */
export interface RelayCalls {
  login: { data: Credentials };
  ping: object;
  getConversationList: { answer: ConversationRecord[] };
  /** The newest messages, or with `since` whatever has changed after that `version`. */
  openConversation: {
    data: { conversationID: string; since?: number };
    answer: { conversation: ConversationRecord; messages: MessageRecord[] };
  };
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
  | { event: 'messages'; data: { conversationID: string; messages: MessageRecord[] } };
