import { type ConversationModel, isMarkedUnread } from '@/platform/im';

/** What the badge says; empty where there is none. */
export function getUnreadText(conversation: ConversationModel): string {
  const { unreadCount } = conversation;
  if (unreadCount > 0) return unreadCount > 99 ? '99+' : String(unreadCount);
  return isMarkedUnread(conversation) ? '1' : '';
}
