import type { Comment, CommentReply } from '@/services/api/comment';
import { toggleLike } from '@/ui/likes';

/** Likes the comment or reply with this id, or takes the like back. */
export function toggleCommentLike(comments: Comment[], id: string): Comment[] {
  return toggleIn(comments, id).map((comment) =>
    comment.childComments.some(({ commentId }) => commentId === id)
      ? { ...comment, childComments: toggleIn(comment.childComments, id) }
      : comment,
  );
}

function toggleIn<Item extends CommentReply>(items: Item[], id: string): Item[] {
  return items.map((item) => (item.commentId === id ? toggleLike(item) : item));
}
