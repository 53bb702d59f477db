import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

/**
 * Whether a window may open that changes how time, signal and battery look. On Android it keeps what
 * they look like at its opening, so their change goes a frame ahead.
 */
export function useBarAhead(changesBar: boolean): boolean {
  const [isAhead, setIsAhead] = useState(!changesBar || Platform.OS !== 'android');
  useEffect(() => {
    if (isAhead) return;
    const frame = requestAnimationFrame(() => setIsAhead(true));
    return () => cancelAnimationFrame(frame);
  }, [isAhead]);
  return isAhead;
}
