import { useSingleRun } from '@/hooks/use-single-run';
import { favoritePost, likePost } from '@/services/api/publish';
import type { VodFeedSocial } from '@/services/vod/feed-item';
import { toggleKeep, toggleLike } from '@/ui/likes';
import type { ChangeSocial } from './use-change-social';

/**
 * Likes the post and keeps it, or takes that back. It shows at once, and then as the server says;
 * whatever else has changed meanwhile stays. One action runs at a time.
 */
export function usePostActions(postId: string, changeSocial: ChangeSocial) {
  const { run } = useSingleRun();

  const toggle = (
    change: (social: VodFeedSocial) => VodFeedSocial,
    send: (postId: string) => Promise<Partial<VodFeedSocial>>,
  ) =>
    run(async () => {
      const call = send(postId);
      changeSocial(postId, change, call);
      // Whoever changes the list also tells of a failure.
      const answer = await call.catch(() => undefined);
      if (answer) changeSocial(postId, (social) => ({ ...social, ...answer }));
    });

  return {
    like: () => toggle(toggleLike, likePost),
    favorite: () => toggle(toggleKeep, favoritePost),
  };
}
