import { useRef } from 'react';
import { useFillWindow } from './use-fill-window';
import type { PaginatedListState } from './use-paginated-list';

/** So long without being asked, and a new scroll has begun. */
const SCROLL_PAUSE_MS = 300;

type List<Item> = Pick<PaginatedListState<Item>, 'items' | 'loadMore' | 'moreError'>;

/** For a list that stands in a page's own scroll view: gives what to call at each move near its end. */
export function useNextPageAtEnd<Item>(
  { items, loadMore, moreError }: List<Item>,
  isEndNear: () => boolean,
) {
  const lastAsked = useRef(0);

  useFillWindow(items, () => {
    if (isEndNear()) loadMore();
  });

  /** After a failure only a scroll that begins later asks. */
  return () => {
    const now = Date.now();
    const isNewScroll = now - lastAsked.current > SCROLL_PAUSE_MS;
    lastAsked.current = now;
    if (isNewScroll || !moreError) loadMore();
  };
}
