import { router } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/** Screens change at once in the browser, so this only waits until the whole page is mounted. */
export function useAfterOpening(action: () => void) {
  const run = useEffectEvent(action);

  useEffect(() => {
    let timer = setTimeout(() => {
      // The browser's record of a first page is incomplete until something changes there: coming
      // back to it would open it anew, action and all.
      router.setParams({});
      timer = setTimeout(() => run());
    });
    return () => clearTimeout(timer);
  }, []);
}
