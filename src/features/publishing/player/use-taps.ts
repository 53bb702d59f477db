import { useEffect, useRef } from 'react';

const DOUBLE_TAP_MS = 280;

/** Tells single taps from double ones: each further tap in a row is a double tap again. */
export function useTaps(onTap: () => void, onDoubleTap: () => void) {
  const lastTap = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return () => {
    const now = Date.now();
    const isDouble = now - lastTap.current < DOUBLE_TAP_MS;
    lastTap.current = now;
    clearTimeout(timer.current);
    if (isDouble) onDoubleTap();
    else timer.current = setTimeout(onTap, DOUBLE_TAP_MS);
  };
}
