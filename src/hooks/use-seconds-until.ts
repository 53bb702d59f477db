import { useEffect, useReducer } from 'react';

/**
 * Counts down to `end`, in milliseconds since the epoch, and stays at 0 from then on. By the clock: a
 * phone's timers stand still while another app is in front.
 */
export function useSecondsUntil(end: number): number {
  const [, draw] = useReducer((times: number) => times + 1, 0);
  const left = Math.max(0, end - Date.now());

  useEffect(() => {
    if (left === 0) return;
    const timer = setTimeout(draw, left % 1000 || 1000);
    return () => clearTimeout(timer);
  });

  return Math.ceil(left / 1000);
}
