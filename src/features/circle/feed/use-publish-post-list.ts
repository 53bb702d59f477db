import type { FeedTab } from '@/features/circle/look/circle-tokens';
import { fetchPostList } from '@/services/api/publish';
import { useNextPageAtEnd, usePaginatedList } from '@/ui/paged-list';
import { type CircleFeedItem, toFeedItem } from './feed-item';

const PAGE_SIZE = 10;

/** The posts of one tab; `isEndNear` tells whether the page shows nearly its end. */
export function usePublishPostList(activeTab: FeedTab, cityCode: string, isEndNear: () => boolean) {
  const list = usePaginatedList({
    quiet: true,
    pageSize: PAGE_SIZE,
    getItemKey: ({ id }: CircleFeedItem) => id,
    fetchPage: (pageNum) => fetchFeedPage(activeTab, cityCode, pageNum),
  });
  return { ...list, loadMore: useNextPageAtEnd(list, isEndNear) };
}

async function fetchFeedPage(activeTab: FeedTab, cityCode: string, pageNum: number) {
  const isLocal = activeTab === 'local';
  if (isLocal && !cityCode) return { list: [], hasMore: false };
  const { list } = await fetchPostList({
    ...(isLocal ? { listType: 'nearby', cityCode } : { listType: 'recommend' }),
    pageNum,
    pageSize: PAGE_SIZE,
  });
  const firstPosition = (pageNum - 1) * PAGE_SIZE;
  return {
    list: list.map((post, place) => toFeedItem(post, firstPosition + place)),
    hasMore: list.length >= PAGE_SIZE,
  };
}
