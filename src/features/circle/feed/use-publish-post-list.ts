/*
 * Supplies the shared paging hook with posts, page by page, already turned into card items. The
 * tab and city are fixed for each mounted feed, as its key changes with them.
 */
import type { FeedTab } from '@/features/circle/look/circle-tokens';
import { fetchPostList } from '@/services/api/publish';
import { useNextPageAtEnd, usePaginatedList } from '@/ui/paged-list';
import { type CircleFeedItem, toFeedItem } from './feed-item';

/** The posts of one tab; `isEndNear` tells whether the page shows nearly its end. */
export function usePublishPostList(activeTab: FeedTab, cityCode: string, isEndNear: () => boolean) {
  const list = usePaginatedList({
    quiet: true,
    about: 'posts',
    getItemKey: ({ id }: CircleFeedItem) => id,
    fetchPage: (pageNum, pageSize) => fetchFeedPage(activeTab, cityCode, pageNum, pageSize),
  });
  return { ...list, loadMore: useNextPageAtEnd(list, isEndNear) };
}

async function fetchFeedPage(
  activeTab: FeedTab,
  cityCode: string,
  pageNum: number,
  pageSize: number,
) {
  const isLocal = activeTab === 'local';
  // Ends the list without a request; the feed is mounted anew once the city is known.
  if (isLocal && !cityCode) return { list: [], hasMore: false };
  const { list } = await fetchPostList({
    ...(isLocal ? { listType: 'nearby', cityCode } : { listType: 'recommend' }),
    pageNum,
    pageSize,
  });
  // Places count through the whole list: page 2 of 10 starts at 10, so its first cover takes share
  // 10 % 8 = 2, which is 0.94.
  const firstPosition = (pageNum - 1) * pageSize;
  // When the last page happens to be full, one more request follows, and its empty answer ends the
  // list.
  return {
    list: list.map((post, place) => toFeedItem(post, firstPosition + place)),
    hasMore: list.length >= pageSize,
  };
}
