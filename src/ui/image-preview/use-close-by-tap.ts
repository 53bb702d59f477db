import { useCallback, useState } from 'react';

/** The second press of a double click that opened a preview lands on it, and must not close it. */
const OPENING_MS = 800;

export function useCloseByTap(onClose: () => void) {
  const [openedAt] = useState(Date.now);
  return useCallback(() => {
    if (Date.now() - openedAt > OPENING_MS) onClose();
  }, [onClose, openedAt]);
}
