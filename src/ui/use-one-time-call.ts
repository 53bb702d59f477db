import { useRef } from 'react';
import { isRefusal } from '@/core/http';

/**
 * Gives a function that makes a call which the server takes only once. A try without an answer may
 * have arrived, and the next one would be refused: such a call fails only if `hasArrived` denies it.
 */
export function useOneTimeCall(hasArrived: () => Promise<boolean>) {
  const mayHaveArrived = useRef(false);

  return async (call: () => Promise<unknown>): Promise<void> => {
    try {
      await call();
    } catch (error) {
      mayHaveArrived.current ||= !isRefusal(error);
      const isDone = mayHaveArrived.current && (await hasArrived().catch(() => false));
      if (!isDone) throw error;
    }
  };
}
