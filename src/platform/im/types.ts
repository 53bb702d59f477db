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
  GRP_WORK: 'Work',
  GRP_MEETING: 'Meeting',
  // The settings of a group show these as they are.
  GRP_PUBLIC: '公开群',
  GRP_AVCHATROOM: '直播群',
  GRP_COMMUNITY: '社群',
  GRP_MBR_ROLE_OWNER: 'owner',
  GRP_MBR_ROLE_ADMIN: 'admin',
  GRP_MBR_ROLE_MEMBER: 'member',
  JOIN_OPTIONS_DISABLE_APPLY: 'closed',
  JOIN_OPTIONS_NEED_PERMISSION: 'approval',
  JOIN_OPTIONS_FREE_ACCESS: 'open',
  INVITE_OPTIONS_DISABLE_INVITE: 'closed',
  INVITE_OPTIONS_NEED_PERMISSION: 'approval',
  INVITE_OPTIONS_FREE_ACCESS: 'open',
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
