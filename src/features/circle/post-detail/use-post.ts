import { useEffect } from 'react';
import { toast } from '@/core/toast';
import { favoritePost, fetchPostDetail, likePost, type PublishPost } from '@/services/api/publish';
import { toggleLike } from '@/ui/likes';
import { useRecord } from '@/ui/use-record';

/** A post and what can be done with it, which does nothing while there is none. */
export function usePost(postId: string, viewerId?: string) {
  const { data, loading, error, refresh, reload, change } = useRecord(
    () => fetchPostDetail({ postId, userId: viewerId }),
    [postId, viewerId],
    '帖子加载失败',
  );

  useEffect(() => {
    if (error) toast.error('加载失败', '请返回重试');
  }, [error]);

  function like() {
    if (data) change(toggleLike, likePost(postId));
  }

  function favorite() {
    if (data) change(toggleFavorite, favoritePost(postId));
  }

  return {
    data,
    loading,
    error,
    refresh,
    reload,
    like,
    favorite,
    countComment: () => change((post) => ({ ...post, commentCount: (post.commentCount ?? 0) + 1 })),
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
