import { useEffect, useEffectEvent } from 'react';

/** New rows have been laid out by then. */
const LAYOUT_MS = 250;

/**
 * For rows that stand in a page's own scroll view: asks after each page of them. Rows that don't fill
 * the window can't be scrolled, and nobody would ask for more.
 */
export function useFillWindow(rows: readonly unknown[], loadMoreNearEnd: () => void) {
  // A first page brings new rows, a further one adds some.
  const last = rows.at(-1);
  const ask = useEffectEvent(loadMoreNearEnd);
  useEffect(() => {
    if (!last) return;
    const timer = setTimeout(() => ask(), LAYOUT_MS);
    return () => clearTimeout(timer);
  }, [last]);
}
