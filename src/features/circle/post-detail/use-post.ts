import { useEffect } from 'react';
import { toast } from '@/core/toast';
import { favoritePost, fetchPostDetail, likePost, type PublishPost } from '@/services/api/publish';
import { useSentFirst } from '@/ui/comments/use-sent-first';
import { toggleLike } from '@/ui/likes';
import { useRecord } from '@/ui/use-record';

/** A post and what can be done with it, which does nothing while there is none. */
export function usePost(postId: string, viewerId?: string) {
  const { load, send } = useSentFirst();
  const { data, loading, error, refresh, reload, change } = useRecord(
    () => load(() => fetchPostDetail({ postId, userId: viewerId })),
    [postId, viewerId, load],
  );

  useEffect(() => {
    if (error) toast.error('加载失败', '请返回重试');
  }, [error]);

  /** Shows at once what the server is asked to turn round. */
  function turn(
    next: (post: PublishPost) => PublishPost,
    call: typeof likePost | typeof favoritePost,
  ) {
    if (!data) return;
    change(next);
    send(call(postId));
  }

  function countComment() {
    if (data) change((post) => ({ ...post, commentCount: (post.commentCount ?? 0) + 1 }));
    // The post is still on its way: a change now would have the page wait for another answer.
    else refresh();
  }

  return {
    data,
    loading,
    refresh,
    reload,
    like: () => turn((post) => toggleLike({ isLiked: false, likeCount: 0, ...post }), likePost),
    favorite: () => turn(toggleFavorite, favoritePost),
    countComment,
  };
}

function toggleFavorite(post: PublishPost): PublishPost {
  const { isFavorited, favoriteCount = 0 } = post;
  return {
    ...post,
    isFavorited: !isFavorited,
    favoriteCount: favoriteCount + (isFavorited ? -1 : 1),
  };
}
