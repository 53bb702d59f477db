import type { Comment, CommentReply } from '@/services/api/comment';

/** Shows the like of a comment or reply as the server says that it is now. */
export function patchCommentLike(comments: Comment[], id: string, isLiked: boolean): Comment[] {
  const patch = <Item extends CommentReply>(item: Item): Item =>
    item.commentId === id
      ? { ...item, isLiked, likeCount: Math.max(0, item.likeCount + (isLiked ? 1 : -1)) }
      : item;
  return comments.map((comment) => ({
    ...patch(comment),
    childComments: comment.childComments.map(patch),
  }));
}
