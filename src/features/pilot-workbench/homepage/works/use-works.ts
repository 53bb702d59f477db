/*
 * Loads a pilot's works page by page and asks for more while the page is scrolled near its end.
 * Two triggers share loadMoreNearEnd: the signal turning true, and useFillWindow, which is handed
 * the items.
 */
import { useEffect, useEffectEvent } from 'react';
import { fetchPublishPostUserList } from '@/services/api/publish';
import { useFillWindow, usePaginatedList } from '@/ui/paged-list';
import { type HomepageWorkItem, toHomepageWorkItem } from './homepage-work-item';

export function useWorks(pilotId: string, scrollNearEnd: boolean) {
  const { items, hasMore, error, initialLoading, refreshing, loadingMore, ...list } =
    usePaginatedList({
      quiet: true,
      about: 'posts',
      getItemKey: ({ id }: HomepageWorkItem) => id,
      fetchPage: (pageNum, pageSize) => fetchWorksPage(pilotId, pageNum, pageSize),
    });

  // A page that failed is asked for again when the end comes near anew.
  const loadMoreNearEnd = () => {
    // Without items there is no next page to ask for.
    if (scrollNearEnd && items.length > 0) list.loadMore();
  };
  // Reads the latest items without making them a dependency, so the effect runs when the signal
  // changes and not for each page that arrives.
  const followSignal = useEffectEvent(loadMoreNearEnd);
  useEffect(() => {
    if (scrollNearEnd) followSignal();
  }, [scrollNearEnd]);
  useFillWindow(items, loadMoreNearEnd);

  return {
    items,
    hasMore,
    failed: error !== null,
    loadingFirst: initialLoading || refreshing,
    loadingMore,
    refresh: list.refresh,
    retry: list.retry,
  };
}

async function fetchWorksPage(authorUserId: string, pageNum: number, pageSize: number) {
  const query = { authorUserId, publishType: 1, pageNum, pageSize } as const;
  const { list } = await fetchPublishPostUserList(query);
  // No total is used: with a pageSize of 10, ten posts mean that more may follow, and seven are
  // the end.
  return { list: list.map(toHomepageWorkItem), hasMore: list.length >= pageSize };
}
