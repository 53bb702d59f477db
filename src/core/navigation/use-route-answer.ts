import { useCallback, useEffect, useRef } from 'react';
import { rejectRouteResult, resolveRouteResult } from './route-result';

/**
 * Answers the screen that opened this one and waits for `resultId`. Give the answer before going back:
 * leaving without one tells the other screen that nothing was picked.
 */
export function useRouteAnswer<Value>(resultId: string | undefined) {
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    if (!resultId) return;
    clearTimeout(leaving.current);
    return () => {
      // In development React also runs this on screens that stay, and then the effect once more.
      leaving.current = setTimeout(() => rejectRouteResult(resultId, new Error('cancelled')));
    };
  }, [resultId]);

  return useCallback(
    (value: Value) => {
      if (resultId) resolveRouteResult(resultId, value);
    },
    [resultId],
  );
}
