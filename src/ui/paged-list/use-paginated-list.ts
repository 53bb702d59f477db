import { useLayoutEffect, useState } from 'react';
import type { Subject } from '@/core/changes';
import { useCatchUp } from '@/hooks/use-catch-up';
import { useNewest } from '@/hooks/use-newest';
import { newView, PagedList, type PagedListOptions, type PagedListView } from './paged-list';

export interface PaginatedListOptions<Item> extends Omit<PagedListOptions<Item>, 'pageSize'> {
  pageSize?: number;
  /** Loads the first page by itself, also that of another `filter`. */
  autoLoad?: boolean;
  /** What the rows tell of. They load again silently whenever that has changed. */
  about?: Subject;
}

/** The actions stay the same functions, so that effects can depend on them. */
export type PaginatedListState<Item> = PagedListView<Item> &
  Pick<PagedList<Item>, 'refresh' | 'reload' | 'catchUp' | 'loadMore' | 'retry' | 'changeItems'>;

export function usePaginatedList<Item>({
  pageSize = 10,
  autoLoad = true,
  about,
  ...options
}: PaginatedListOptions<Item>): PaginatedListState<Item> {
  const { filter } = options;
  const newest = useNewest({ ...options, pageSize });
  const [view, setView] = useState<PagedListView<Item>>(() => newView(autoLoad));
  const [list] = useState(() => new PagedList(view, setView, () => newest.current));

  // Begins before anything is drawn, or another filter's empty list would show as this one's for a moment.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each filter and page size has its own first page.
  useLayoutEffect(() => {
    if (!autoLoad) return;
    let isWanted = true;
    list.reloadWhile(() => isWanted);
    return () => {
      isWanted = false;
    };
  }, [autoLoad, filter, pageSize, list]);
  useCatchUp(about, list.catchUp);

  const { refresh, reload, catchUp, loadMore, retry, changeItems } = list;
  return { ...view, refresh, reload, catchUp, loadMore, retry, changeItems };
}
