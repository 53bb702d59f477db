import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';

/** Closes what covers a page once a notification or a link leads to another. */
export function useCloseWithPage(close: () => void) {
  const path = usePathname();
  const coveredPath = useRef(path);

  useEffect(() => {
    if (path === coveredPath.current) return;
    coveredPath.current = path;
    close();
  }, [path, close]);
}
