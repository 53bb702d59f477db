import { useCallback, useEffect } from 'react';
import { isVidFeedItemReady, type VodPostItem } from '@/services/vod/feed-item';
import { ensureVodFeedItemPlayAuth } from '@/services/vod/play-auth';
import type { ChangeItems } from './use-change-social';

/**
 * Gets the credentials for the entries around the watched one. Gives what puts them into the list,
 * wherever their entries stand by then; all else that has changed of these meanwhile stays.
 */
export function usePlayAuths(items: VodPostItem[], current: number, changeItems: ChangeItems) {
  const addPlayAuths = useCallback(
    (ready: VodPostItem[]) => {
      const tokens = new Map(ready.map(({ id, playAuthToken }) => [id, playAuthToken]));
      changeItems((list) =>
        list.map((item) =>
          tokens.has(item.id) ? { ...item, playAuthToken: tokens.get(item.id) } : item,
        ),
      );
    },
    [changeItems],
  );

  useEffect(() => {
    const missing = items
      .slice(Math.max(0, current - 1), current + 3)
      .filter((item) => !isVidFeedItemReady(item));
    if (missing.length === 0) return;
    Promise.allSettled(missing.map((item) => ensureVodFeedItemPlayAuth(item))).then((answers) => {
      const ready = answers.flatMap((answer) =>
        answer.status === 'fulfilled' ? answer.value : [],
      );
      if (ready.length > 0) addPlayAuths(ready);
    });
  }, [items, current, addPlayAuths]);

  return addPlayAuths;
}
