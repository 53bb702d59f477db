import { useEffect, useEffectEvent } from 'react';
import { useIsGone } from '@/hooks/use-is-gone';
import { fetchArticleList, type NewsArticle } from '@/services/api/article';
import { useNextPageAtEnd, usePaginatedList } from '@/ui/paged-list';
import type { NewsCategory } from './news-categories';
import { trackNews } from './track-news';

const PAGE_SIZE = 10;
/** Of a first page, so many rows count as seen. */
const SEEN_ROWS = 3;

export function useNewsList(category: NewsCategory, isEndNear: () => boolean) {
  const list = usePaginatedList({
    quiet: true,
    pageSize: PAGE_SIZE,
    getItemKey: ({ articleId }: NewsArticle) => articleId,
    fetchPage: (pageNum) => fetchNewsPage(category, pageNum),
  });
  const { items, hasMore, error, moreError, initialLoading, refreshing, loadingMore } = list;
  const loadMore = useNextPageAtEnd(list, isEndNear);
  const isGone = useIsGone();

  // A first page brings a new first record, a further one leaves it.
  const first = items.at(0);
  const countImpressions = useEffectEvent(() => {
    for (const article of items.slice(0, SEEN_ROWS)) trackNews('impression', article);
  });
  useEffect(() => {
    if (first) countImpressions();
  }, [first]);

  async function refresh() {
    // Another category says nothing of this one's failure.
    return (await list.refresh()) || isGone();
  }

  function retry() {
    if (moreError) list.loadMore();
    else if (items.length > 0) list.refresh();
    else list.retry();
  }

  return {
    items,
    hasMore,
    initialLoading,
    refreshing,
    loadingMore,
    failed: error !== null || moreError !== null,
    loadMore,
    refresh,
    retry,
  };
}

async function fetchNewsPage(category: NewsCategory, pageNum: number) {
  const { list, total } = await fetchArticleList({
    articleType: category === 'all' ? undefined : category,
    pageNum,
    pageSize: PAGE_SIZE,
  });
  return { list, hasMore: list.length === PAGE_SIZE && isBelowTotal(pageNum * PAGE_SIZE, total) };
}

/** An answer without a total ends the list; 0 or less tells nothing. */
const isBelowTotal = (count: number, total: number | undefined) =>
  total !== undefined && (total <= 0 || count < total);
