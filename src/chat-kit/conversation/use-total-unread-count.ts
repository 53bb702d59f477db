import { useSyncExternalStore } from 'react';
import { StoreName, TUIStore } from '@/platform/im';

/** Unread messages of all conversations but the muted ones. */
export const useTotalUnreadCount = (): number => useSyncExternalStore(watchList, countUnread);

function watchList(onChange: () => void): () => void {
  const handlers = { conversationList: onChange };
  TUIStore.watch(StoreName.CONV, handlers);
  return () => TUIStore.unwatch(StoreName.CONV, handlers);
}

function countUnread(): number {
  const list = TUIStore.getData(StoreName.CONV, 'conversationList');
  if (!Array.isArray(list)) return 0;
  return list
    .filter(({ isMuted }) => !isMuted)
    .map(({ unreadCount }) => Number(unreadCount))
    .reduce((total, count) => total + (Number.isFinite(count) && count > 0 ? count : 0), 0);
}
