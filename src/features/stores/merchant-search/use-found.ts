import { useState } from 'react';
import { useFailureToast } from '@/features/stores/use-failure-toast';
import { usePaginatedList } from '@/ui/paged-list';

export interface Search {
  /** Empty while nothing is searched. */
  keyword: string;
  /** Tells it from an earlier one with the same keyword. */
  number: number;
}

interface PageQuery {
  keyword: string;
  pageNum: number;
  pageSize: number;
}

interface FoundOptions<Row> {
  /** A list that doesn't show searches once it does. */
  isShown: boolean;
  fetchRows: (query: PageQuery) => Promise<{ list: Row[] }>;
  getItemKey: (row: Row) => string;
}

/** The rows that a search finds, page by page. */
export function useFound<Row>(
  search: Search,
  { isShown, fetchRows, getItemKey }: FoundOptions<Row>,
) {
  const [{ keyword, number }, setAsked] = useState(search);
  if (isShown && number !== search.number) setAsked(search);

  const list = usePaginatedList({
    autoLoad: keyword !== '',
    clearsAtOnce: true,
    failureText: '请稍后重试',
    fetchPage: async (pageNum, pageSize) => {
      const { list: rows } = await fetchRows({ keyword, pageNum, pageSize });
      return { list: rows, hasMore: rows.length >= pageSize };
    },
    filter: String(number),
    getItemKey,
    quiet: true,
  });
  useFailureToast('加载更多失败', list.moreError, isShown);
  return list;
}
