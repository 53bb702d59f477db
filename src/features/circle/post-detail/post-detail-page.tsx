/*
 * Joins a post, its comments and the viewer into one page. The post and the comments are held by
 * separate hooks, and CommentedPage receives both, along with the bar, the actions and the content
 * to place. Actions and content wait for the post, while the bar and the comments are handed over
 * from the start.
 */
import { useState } from 'react';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { fetchCommentList, likeComment, publishComment } from '@/services/api/publish';
import { getCurrentUserInfo } from '@/session';
import { CommentedPage } from '@/ui/comments/commented-page';
import { useComments } from '@/ui/comments/use-comments';
import { previewImages } from '@/ui/image-preview';
import { PostActions } from './post-actions';
import { PostBar } from './post-bar';
import { POST_COMMENTS } from './post-comments';
import { PostContent } from './post-content';
import { usePost } from './use-post';

/** A post in full, with what people say about it. */
export function PostDetailPage() {
  const { postId = '' } = useRouteParams<'/circle/post-detail'>();
  // Read once on mounting, so the post, the comments and the bar work with the same viewer for as
  // long as the page lives.
  const [viewerId] = useState(() => getCurrentUserInfo()?.userId);
  const post = usePost(postId, viewerId);
  // Needs only the id from the route, so nothing here waits for the post or depends on its
  // success.
  const comments = useComments({
    fetchPage: (page) => fetchCommentList({ postId, userId: viewerId, ...page }),
    likeComment,
  });

  return (
    <CommentedPage
      actions={
        post.data && <PostActions onFavorite={post.favorite} onLike={post.like} post={post.data} />
      }
      bar={<PostBar post={post.data} viewerId={viewerId} />}
      comments={comments}
      kind={POST_COMMENTS}
      onPicturePress={previewImages}
      publish={(comment) => publishComment({ postId, ...comment })}
      subject={post}
      viewerId={viewerId}
    >
      {post.data && <PostContent post={post.data} />}
    </CommentedPage>
  );
}
