/*
 * Sums the unread messages for a total that follows the store.
 */
import { type ConversationModel, StoreName } from '@/platform/im';
import { useStoreValue } from '../core/use-store-value';

/** Unread messages of all conversations but the muted ones. */
export const useTotalUnreadCount = (): number =>
  useStoreValue(StoreName.CONV, 'conversationList', countUnread);

/**
 * Anything but a list gives 0. Counts that are negative, infinite or no number add nothing, so -4,
 * 'x' and 1 make 1.
 */
export function countUnread(list?: ConversationModel[]): number {
  if (!Array.isArray(list)) return 0;
  return list
    .filter(({ isMuted }) => !isMuted)
    .map(({ unreadCount }) => Number(unreadCount))
    .reduce((total, count) => total + (Number.isFinite(count) && count > 0 ? count : 0), 0);
}
