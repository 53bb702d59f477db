import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { favoritePost, likePost } from '@/services/api/publish';
import type { VodFeedSocial } from '@/services/vod/feed-item';
import { useSingleRun } from '@/ui/use-single-run';
import type { ChangeSocial } from './use-change-social';

/**
 * Likes the post and keeps it, or takes that back. It shows at once, and then as the server says;
 * whatever else has changed meanwhile stays. One action runs at a time.
 */
export function usePostActions(social: VodFeedSocial, changeSocial: ChangeSocial) {
  const { run } = useSingleRun();
  const { postId, isLiked, likeCount, isFavorited, favoriteCount } = social;

  const toggle = (
    before: Partial<VodFeedSocial>,
    after: Partial<VodFeedSocial>,
    send: (postId: string) => Promise<Partial<VodFeedSocial>>,
    failure: string,
  ) =>
    run(async () => {
      changeSocial(postId, after);
      try {
        changeSocial(postId, await send(postId));
      } catch (error) {
        changeSocial(postId, before);
        toast.error(getErrorText(error, failure));
      }
    });

  const like = () =>
    toggle(
      { isLiked, likeCount },
      { isLiked: !isLiked, likeCount: step(likeCount, isLiked) },
      likePost,
      '点赞失败',
    );

  const favorite = () =>
    toggle(
      { isFavorited, favoriteCount },
      { isFavorited: !isFavorited, favoriteCount: step(favoriteCount, isFavorited) },
      favoritePost,
      '收藏失败',
    );

  return { like, favorite };
}

const step = (count: number, wasOn: boolean) => Math.max(0, count + (wasOn ? -1 : 1));
