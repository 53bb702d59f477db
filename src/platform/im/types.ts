/** Constants that the features compare with. */
export const TYPES = {
  CONV_C2C: 'C2C',
  CONV_GROUP: 'GROUP',
  CONV_MARK_TYPE_UNREAD: 'unread',
  NET_STATE_CONNECTED: 'connected',
  NET_STATE_DISCONNECTED: 'disconnected',
} as const;

export type NetState = typeof TYPES.NET_STATE_CONNECTED | typeof TYPES.NET_STATE_DISCONNECTED;

export interface ConversationModel {
  /** The type followed by the peer's or the group's id. */
  conversationID: string;
  type: typeof TYPES.CONV_C2C | typeof TYPES.CONV_GROUP;
  unreadCount: number;
  isMuted: boolean;
  isPinned: boolean;
  markList: string[];
  /** `lastTime` in seconds. */
  lastMessage?: { lastTime: number; text: string };
  userProfile?: { userID: string; nick: string };
}

export interface Credentials {
  SDKAppID: number;
  userID: string;
  userSig: string;
}
