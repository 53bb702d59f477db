import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';

/** Closes what covers a page once the browser's back button or a notification leads to another. */
export function useCloseWithPage(close: () => void) {
  const path = usePathname();
  const coveredPath = useRef(path);

  useEffect(() => {
    if (path === coveredPath.current) return;
    coveredPath.current = path;
    close();
  }, [path, close]);
}
