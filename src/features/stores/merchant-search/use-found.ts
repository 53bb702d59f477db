import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { toast } from '@/core/toast';
import { usePaginatedList } from '@/ui/paged-list';

export interface Search {
  /** Empty while nothing is searched. */
  keyword: string;
  /** Tells it from an earlier one with the same keyword. */
  number: number;
}

export interface PageQuery {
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
    filter: `${number} ${keyword}`,
    getItemKey,
    quiet: true,
  });

  const { moreError } = list;
  const { isFocused } = useNavigation();
  // By now another page may lie above this one.
  const tell = useEffectEvent(() => {
    if (isShown && isFocused()) toast.error('加载更多失败', '请稍后重试');
  });
  useEffect(() => {
    if (moreError) tell();
  }, [moreError]);

  return list;
}
