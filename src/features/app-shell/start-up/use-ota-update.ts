/*
 * Checks for, downloads and restarts into a script update on request. The status goes from idle
 * through downloading to ready, while a ref, which changes at once and without a redraw, keeps a
 * second check from starting during the first.
 */
import { useCallback, useRef, useState } from 'react';
import { overTheAir } from '@/platform/over-the-air';

type OtaStatus = 'idle' | 'downloading' | 'ready';

/** Fetches a newer build of the app's scripts; it runs from the next start on. */
export function useOtaUpdate() {
  const [status, setStatus] = useState<OtaStatus>('idle');
  const busy = useRef(false);

  const checkAndDownload = useCallback(async () => {
    if (!overTheAir.isEnabled || busy.current) return;
    busy.current = true;
    try {
      if (await overTheAir.isUpdateAvailable()) {
        setStatus('downloading');
        await overTheAir.download();
        setStatus('ready');
      }
    } catch {
      setStatus('idle');
    }
    // Reached after a failure too, since the catch swallows it, so a later call can try again.
    busy.current = false;
  }, []);

  return {
    status,
    checkAndDownload,
    reload: () => overTheAir.reload().catch(() => {}),
    dismiss: () => setStatus('idle'),
  };
}
