import { type ConversationModel, TYPES } from '@/platform/im';

/** By hand; there may be nothing to read in it. */
export const isMarkedUnread = ({ markList }: ConversationModel) =>
  markList.includes(TYPES.CONV_MARK_TYPE_UNREAD);

/** What the badge says; empty where there is none. */
export function getUnreadText(conversation: ConversationModel): string {
  const { unreadCount } = conversation;
  if (unreadCount > 0) return unreadCount > 99 ? '99+' : String(unreadCount);
  return isMarkedUnread(conversation) ? '1' : '';
}
