import { useCallback, useRef, useState } from 'react';

/** Runs one action at a time: a second press is ignored until the first one's work has ended. */
export function useSingleRun() {
  const running = useRef(false);
  const [busy, setBusy] = useState(false);

  const run = useCallback(async (action: () => Promise<void>) => {
    if (running.current) return;
    running.current = true;
    setBusy(true);
    try {
      await action();
    } finally {
      running.current = false;
      setBusy(false);
    }
  }, []);

  /** Tells at once, while `busy` waits for the next drawing. */
  const isRunning = useCallback(() => running.current, []);

  return { busy, isRunning, run };
}
