import { useEffect, useEffectEvent, useRef } from 'react';

/** A weak network fails without going offline, and nobody tells when it is better. */
const TRY_AFTER_MS = [3000, 10_000, 30_000];

/** Tells whoever is waiting that the browser is online again, or that another try may help. */
export function useNetworkReturn(waiting: boolean, onReturn: () => void) {
  const tell = useEffectEvent(() => onReturn());
  const tries = useRef(0);
  useEffect(() => {
    if (!waiting) return;
    function tellReturn() {
      tries.current = 0;
      tell();
    }
    function tellTry() {
      tries.current += 1;
      tell();
    }
    const delay = TRY_AFTER_MS[tries.current];
    const timer = delay && setTimeout(tellTry, delay);
    window.addEventListener('online', tellReturn);
    return () => {
      clearTimeout(timer);
      window.removeEventListener('online', tellReturn);
    };
  }, [waiting]);
}
