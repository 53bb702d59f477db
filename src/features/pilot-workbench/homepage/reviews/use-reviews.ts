/*
 * Keeps the paged list of a pilot's reviews and shapes it into the props of ReviewsTab. With
 * autoLoad off, the first page waits for open(); further ones come through the button or through
 * loadMoreAtEnd() while the tab shows.
 */
import { getErrorText } from '@/core/http';
import { fetchPilotEvaluationList } from '@/services/api/pilot-homepage';
import { useNextPageAtEnd, usePaginatedList } from '@/ui/paged-list';
import type { ReviewsTabProps } from './reviews-tab';

/**
 * Both sent with the query and compared with what comes back, so the two must stay the same
 * number.
 */
const PAGE_SIZE = 10;

/** A pilot's reviews. They stay while another tab shows. */
export function useReviews(pilotId: string, isShown: boolean, isEndNear: () => boolean) {
  const list = usePaginatedList({
    quiet: true,
    autoLoad: false,
    pageSize: PAGE_SIZE,
    fetchPage: (pageNum) => fetchReviewPage(pilotId, pageNum),
  });
  const { items, total, initialLoading, refreshing, loadingMore } = list;
  const loadNextPage = useNextPageAtEnd({ ...list, items: isShown ? items : [] }, isEndNear);

  const view: ReviewsTabProps = {
    evaluations: items,
    loading: initialLoading || refreshing || loadingMore,
    error: list.moreError ?? list.error,
    total: total ?? 0,
    hasMore: list.hasMore,
    onLoadMore: list.loadMore,
    onRetry: list.retry,
  };

  return {
    view,
    /** When their tab is chosen: loads them unless they are there. */
    open() {
      // A pilot without reviews has a total of 0, not undefined, and isn't asked for again.
      if (total === undefined && !initialLoading) list.retry();
    },
    refresh: list.refresh,
    /** For each move near the page's end. */
    loadMoreAtEnd() {
      if (isShown) loadNextPage();
    },
  };
}

async function fetchReviewPage(pilotId: string, pageNum: number) {
  const isFirst = pageNum === 1;
  try {
    const query = { pilotId, pageNum, pageSize: PAGE_SIZE };
    const { list, total } = await fetchPilotEvaluationList(query);
    // The first page is held against the total: 10 of 25 leaves more, 10 of 10 doesn't. Later, a
    // full page means that more may follow, so a last page of exactly 10 costs one more request.
    return { list, total, hasMore: isFirst ? list.length < total : list.length >= PAGE_SIZE };
  } catch (error) {
    throw new Error(getErrorText(error, isFirst ? '获取评价列表失败' : '加载更多评价失败'));
  }
}
