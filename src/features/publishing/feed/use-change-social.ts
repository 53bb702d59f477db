import { useCallback } from 'react';
import type { VodFeedSocial, VodPostItem } from '@/services/vod/feed-item';

/**
 * Changes the newest list, whenever that is. With a `call` that is about to change the same on the
 * server, the change is made once more when that fails, which is to turn it back.
 */
export type ChangeItems = (
  change: (items: VodPostItem[]) => VodPostItem[],
  call?: Promise<unknown>,
) => void;
/** Changes what a post tells of itself, wherever it stands. */
export type ChangeSocial = (
  postId: string,
  change: (social: VodFeedSocial) => VodFeedSocial,
  call?: Promise<unknown>,
) => void;

export function useChangeSocial(changeItems: ChangeItems): ChangeSocial {
  return useCallback(
    (postId, change, call) =>
      changeItems(
        (items) =>
          items.map((item) =>
            item.social.postId === postId ? { ...item, social: change(item.social) } : item,
          ),
        call,
      ),
    [changeItems],
  );
}
