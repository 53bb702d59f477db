import { useCallback } from 'react';
import type { VodFeedSocial, VodPostItem } from '@/services/vod/feed-item';

/** Changes the newest list, whenever that is. */
export type ChangeItems = (change: (items: VodPostItem[]) => VodPostItem[]) => void;
/** Changes what a post tells of itself, wherever it stands. */
export type ChangeSocial = (postId: string, change: Partial<VodFeedSocial>) => void;

export function useChangeSocial(changeItems: ChangeItems): ChangeSocial {
  return useCallback(
    (postId, change) =>
      changeItems((items) =>
        items.map((item) =>
          item.social.postId === postId ? { ...item, social: { ...item.social, ...change } } : item,
        ),
      ),
    [changeItems],
  );
}
