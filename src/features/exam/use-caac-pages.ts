import { useCallback, useState } from 'react';
import type { Subject } from '@/core/changes';
import { PAGE_SIZE } from '@/services/api/caac';
import { useCaacResource } from './use-caac-resource';

/**
 * A list that shows one page at a time. In the place of a page that has become empty, such as by a
 * removal in another window, comes the last one with rows.
 */
export function useCaacPages<Page extends { list: unknown[]; total: number }>(
  fetchPage: (offset: number) => Promise<Page>,
  about?: Subject,
) {
  const [offset, setOffset] = useState(0);
  const load = useCallback(() => fetchPage(offset), [fetchPage, offset]);
  const { data: page, ...state } = useCaacResource(load, { about });
  if (page?.list.length === 0 && offset > 0) setOffset(findLastOffset(page.total, offset));
  return { ...state, page, offset, setOffset };
}

/** Before the empty page, even if the total still counts its rows. */
const findLastOffset = (total: number, emptyOffset: number) => {
  const last = Math.floor((total - 1) / PAGE_SIZE) * PAGE_SIZE;
  return Math.max(0, Math.min(last, emptyOffset - PAGE_SIZE));
};
