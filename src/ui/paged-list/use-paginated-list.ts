import { useEffect, useState } from 'react';
import { useNewest } from '@/ui/use-newest';
import { PagedList, type PagedListOptions, type PagedListView } from './paged-list';

export interface PaginatedListOptions<Item> extends Omit<PagedListOptions<Item>, 'pageSize'> {
  pageSize?: number;
  /** Loads the first page by itself. */
  autoLoad?: boolean;
}

/** The actions stay the same functions, so that effects can depend on them. */
export type PaginatedListState<Item> = PagedListView<Item> &
  Pick<PagedList<Item>, 'refresh' | 'reload' | 'loadMore' | 'retry' | 'changeItems'>;

export function usePaginatedList<Item>({
  fetchPage,
  filter,
  getItemKey,
  quiet,
  pageSize = 10,
  autoLoad = true,
}: PaginatedListOptions<Item>): PaginatedListState<Item> {
  const newest = useNewest({ fetchPage, filter, getItemKey, quiet, pageSize });
  const [view, setView] = useState<PagedListView<Item>>({
    items: [],
    hasMore: true,
    initialLoading: autoLoad,
    refreshing: false,
    loadingMore: false,
    moreFailed: false,
    error: null,
  });
  const [list] = useState(() => new PagedList(view, setView, () => newest.current));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page size needs another first page.
  useEffect(() => {
    if (!autoLoad) return;
    let isWanted = true;
    list.reloadWhile(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [autoLoad, pageSize, list]);

  const { refresh, reload, loadMore, retry, changeItems } = list;
  return { ...view, refresh, reload, loadMore, retry, changeItems };
}
