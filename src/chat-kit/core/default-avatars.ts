import { settings } from '@/core/settings';

export const USER_AVATAR_DEFAULT = `${settings.imImagesUrl}/user.png`;
export const GROUP_AVATAR_DEFAULT = `${settings.imImagesUrl}/group.png`;
/** Of the entry that mentions everybody. */
export const AVATAR_MENTION_ALL = `${settings.imImagesUrl}/mention-all.png`;
