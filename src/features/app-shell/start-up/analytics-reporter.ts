import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';
import { trackEnterPage, trackLeavePage } from '@/services/analytics';

/** Reports every change of the route path as a page left and a page entered. */
export function AnalyticsReporter() {
  const path = usePathname();
  const lastPath = useRef<string | null>(null);

  useEffect(() => {
    if (path === lastPath.current) return;
    if (lastPath.current !== null) trackLeavePage(lastPath.current);
    trackEnterPage(path);
    lastPath.current = path;
  }, [path]);

  return null;
}
