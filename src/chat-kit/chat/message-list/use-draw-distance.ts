import { useEffect, useState } from 'react';

const WHILE_OPENING = 50;
/** The fastest fling goes that far before a slow phone has drawn what follows. */
const FOR_FLINGS = 900;
const OPENING_MS = 500;

/** How far above and below the view rows are drawn: hardly at first, so that the newest ones show soon. */
export function useDrawDistance() {
  const [distance, setDistance] = useState(WHILE_OPENING);
  useEffect(() => {
    const timer = setTimeout(() => setDistance(FOR_FLINGS), OPENING_MS);
    return () => clearTimeout(timer);
  }, []);
  return distance;
}
