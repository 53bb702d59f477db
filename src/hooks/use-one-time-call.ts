import { useRef } from 'react';
import { isRefusal } from '@/core/http';

/**
 * Gives a function that makes a call whose work is to be done only once. A try without an answer may
 * have arrived all the same: `hasArrived` then tells, also before the next try.
 */
export function useOneTimeCall() {
  const mayHaveArrived = useRef(false);

  return async (call: () => Promise<unknown>, hasArrived: () => Promise<boolean>) => {
    const isDone = mayHaveArrived.current && (await hasArrived());
    if (!isDone) {
      try {
        await call();
      } catch (error) {
        mayHaveArrived.current ||= !isRefusal(error);
        if (!mayHaveArrived.current || !(await hasArrived().catch(() => false))) throw error;
      }
    }
    mayHaveArrived.current = false;
  };
}
