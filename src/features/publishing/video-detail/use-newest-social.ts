import { mapVideoListItemToFeedItem } from '@/features/publishing/feed/post-feed-items';
import type { ChangeItems } from '@/features/publishing/feed/use-change-social';
import { fetchPostDetail } from '@/services/api/publish';
import type { VodPostItem } from '@/services/vod/feed-item';
import { userModel } from '@/session';
import { useOnReturn } from '@/ui/use-on-return';

/** An author's homepage leads to the same video again, where it may have been liked. */
export function useNewestSocial(watched: VodPostItem | undefined, changeItems: ChangeItems) {
  async function refresh({ id: postId, social: last }: VodPostItem) {
    const post = await fetchPostDetail({ postId, userId: userModel.userId || undefined });
    const social = mapVideoListItemToFeedItem(post)?.social;
    if (!social) return;
    // What has changed since the question is newer than the answer.
    changeItems((items) =>
      items.map((item) => (item.social === last ? { ...item, social } : item)),
    );
  }

  useOnReturn(() => watched && refresh(watched).catch(() => {}));
}
