/** Constants that the features compare with. */
export const TYPES = {
  CONV_C2C: 'C2C',
  CONV_GROUP: 'GROUP',
  CONV_MARK_TYPE_UNREAD: 'unread',
  MSG_TEXT: 'text',
  MSG_FACE: 'face',
  MSG_IMAGE: 'image',
  MSG_VIDEO: 'video',
  MSG_FILE: 'file',
  MSG_AUDIO: 'audio',
  MSG_LOCATION: 'location',
  MSG_CUSTOM: 'custom',
  MSG_MERGER: 'merger',
  MSG_GRP_TIP: 'tip',
  /** In the place of a member's id. */
  MSG_AT_ALL: 'all',
  NET_STATE_CONNECTED: 'connected',
  NET_STATE_CONNECTING: 'connecting',
  NET_STATE_DISCONNECTED: 'disconnected',
} as const;

export type NetState =
  | typeof TYPES.NET_STATE_CONNECTED
  | typeof TYPES.NET_STATE_CONNECTING
  | typeof TYPES.NET_STATE_DISCONNECTED;
