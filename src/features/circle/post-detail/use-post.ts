import { useRecord } from '@/hooks/use-record';
import { favoritePost, fetchPostDetail, likePost } from '@/services/api/publish';
import { toggleKeep, toggleLike } from '@/ui/likes';

/** A post and what can be done with it, which does nothing while there is none. */
export function usePost(postId: string, viewerId?: string) {
  const post = useRecord(() => fetchPostDetail({ postId, userId: viewerId }), [postId, viewerId], {
    about: 'posts',
    failureText: '动态加载失败',
  });
  const { data, change } = post;

  function like() {
    if (data) change(toggleLike, likePost(postId));
  }

  function favorite() {
    if (data) change(toggleKeep, favoritePost(postId));
  }

  return { ...post, like, favorite };
}
