import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { favoritePost, likePost } from '@/services/api/publish';
import type { VodFeedSocial } from '@/services/vod/feed-item';
import { toggleKeep, toggleLike } from '@/ui/likes';
import { useSingleRun } from '@/ui/use-single-run';
import type { ChangeSocial } from './use-change-social';

/**
 * Likes the post and keeps it, or takes that back. It shows at once, and then as the server says;
 * whatever else has changed meanwhile stays. One action runs at a time.
 */
export function usePostActions(social: VodFeedSocial, changeSocial: ChangeSocial) {
  const { run } = useSingleRun();
  const { postId, isLiked, likeCount, isFavorited, favoriteCount } = social;

  const toggle = <Part extends Partial<VodFeedSocial>>(
    before: Part,
    change: (part: Part) => Part,
    send: (postId: string) => Promise<Part>,
    failure: string,
  ) =>
    run(async () => {
      changeSocial(postId, change(before));
      try {
        changeSocial(postId, await send(postId));
      } catch (error) {
        changeSocial(postId, before);
        toast.error(getErrorText(error, failure));
      }
    });

  return {
    like: () => toggle({ isLiked, likeCount }, toggleLike, likePost, '点赞失败'),
    favorite: () => toggle({ isFavorited, favoriteCount }, toggleKeep, favoritePost, '收藏失败'),
  };
}
