import { useEffect, useEffectEvent } from 'react';

/** Tells whoever is waiting that the browser is online again. */
export function useNetworkReturn(waiting: boolean, onReturn: () => void) {
  const tell = useEffectEvent(() => onReturn());
  useEffect(() => {
    if (!waiting) return;
    const listener = () => tell();
    window.addEventListener('online', listener);
    return () => window.removeEventListener('online', listener);
  }, [waiting]);
}
