import { useCallback, useEffect, useState } from 'react';
import { fetchAnnouncementList } from '@/services/api/announcement';

export type AnnouncementItem = Awaited<ReturnType<typeof fetchAnnouncementList>>['list'][number];
export type Announcements = ReturnType<typeof useAnnouncements>;

/** What is announced at present. A failed load keeps what is there. */
export function useAnnouncements() {
  const [items, setItems] = useState<AnnouncementItem[]>([]);
  /** Whether the first load has ended, well or not. */
  const [isLoaded, setLoaded] = useState(false);

  const refresh = useCallback(async () => {
    try {
      setItems((await fetchAnnouncementList()).list);
    } catch {
      // Nobody misses an announcement.
    }
    setLoaded(true);
  }, []);

  useEffect(() => {
    refresh();
  }, [refresh]);

  return { items, isLoaded, refresh };
}
