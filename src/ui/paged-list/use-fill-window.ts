import { useEffect, useEffectEvent } from 'react';
import { afterLayout } from './after-layout';

/**
 * For rows that stand in a page's own scroll view: asks after each page of them. Rows that don't fill
 * the window can't be scrolled, and nobody would ask for more.
 */
export function useFillWindow(rows: readonly unknown[], loadMoreNearEnd: () => void) {
  // A first page brings new rows, a further one adds some.
  const last = rows.at(-1);
  const ask = useEffectEvent(loadMoreNearEnd);
  useEffect(() => {
    if (last) return afterLayout(() => ask());
  }, [last]);
}
