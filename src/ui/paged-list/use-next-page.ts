import { useEffect, useRef } from 'react';
import type { FlatListProps } from 'react-native';
import { isCovered } from '@/ui/is-covered';
import { afterLayout } from './after-layout';

/** Nobody sees the end of a covered screen, whichever rows come. */
const COVERED = Number.POSITIVE_INFINITY;

/** So long without a move, and the next one begins a new scroll. */
const SCROLL_PAUSE_MS = 200;

type ScrollEvents = Pick<
  FlatListProps<unknown>,
  'onContentSizeChange' | 'onLayout' | 'onScroll' | 'onTouchMove'
>;

interface NextPageOptions {
  data: readonly unknown[];
  /** Whether there is a next page that may be loaded now. */
  ready: boolean;
  /** In visible lengths of the list. */
  threshold: number;
  onLoadMore?: () => unknown;
}

/**
 * Asks for the next page near the end, once for the same data: after a page that failed only a
 * scroll that begins later asks again. The list's own `onEndReached` comes whenever the list's length
 * changes, and so does the vanishing footer of each failed page.
 */
export function useNextPage(
  { data, ready, threshold, onLoadMore }: NextPageOptions,
  events: ScrollEvents,
) {
  const asked = useRef<readonly unknown[]>(null);
  const lastMove = useRef(0);
  const lengths = useRef({ content: 0, visible: 0, offset: 0 });

  function askWithin(distance: number) {
    const { content, visible, offset } = lengths.current;
    // Offsets come in fractions, lengths don't always.
    if (content - visible - offset > distance * visible + 1 || visible === 0) return;
    if (!ready || data.length === 0 || asked.current === data) return;
    asked.current = data;
    onLoadMore?.();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: rows that don't fill the list can't be scrolled.
  useEffect(() => afterLayout(() => askWithin(0)), [data, ready]);

  function beginScroll() {
    const now = Date.now();
    const isNew = now - lastMove.current > SCROLL_PAUSE_MS;
    lastMove.current = now;
    // While a page is on its way, nobody knows yet that it fails.
    if (!isNew || !ready) return;
    asked.current = null;
    // At the very end nothing moves any more, and no scroll event comes.
    askWithin(0);
  }

  return {
    onContentSizeChange(width, height) {
      const wasCovered = lengths.current.content === COVERED;
      lengths.current.content = isCovered({ width }) ? COVERED : height;
      // Rows that came meanwhile may not fill the list.
      if (wasCovered) askWithin(0);
      events.onContentSizeChange?.(width, height);
    },
    onLayout(event) {
      lengths.current.visible = event.nativeEvent.layout.height;
      events.onLayout?.(event);
    },
    onScroll(event) {
      const last = lengths.current.offset;
      lengths.current.offset = event.nativeEvent.contentOffset.y;
      // A pull at the top makes scroll events too.
      if (lengths.current.offset > last) askWithin(threshold);
      events.onScroll?.(event);
    },
    onTouchMove(event) {
      beginScroll();
      events.onTouchMove?.(event);
    },
    // Only the browser has a wheel.
    onWheel: beginScroll,
  } satisfies ScrollEvents & { onWheel: () => void };
}
