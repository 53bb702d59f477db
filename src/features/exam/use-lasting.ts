import { useEffect, useState } from 'react';

/** Whether something has gone on for so long that people are to see it: what is shorter only flickers. */
export function useLasting(isActive: boolean, ms = 400): boolean {
  const [isLong, setIsLong] = useState(false);

  useEffect(() => {
    if (!isActive) return;
    const timer = setTimeout(setIsLong, ms, true);
    return () => {
      clearTimeout(timer);
      setIsLong(false);
    };
  }, [isActive, ms]);

  return isActive && isLong;
}
