import { toggleLike } from '@/features/home/article/likes';
import type { ArticleComment, ArticleReply } from '@/services/api/article-comment';

/** Likes the comment or reply with this id, or takes the like back. */
export function toggleCommentLike(comments: ArticleComment[], id: string): ArticleComment[] {
  return toggleIn(comments, id).map((comment) =>
    comment.childComments.some(({ commentId }) => commentId === id)
      ? { ...comment, childComments: toggleIn(comment.childComments, id) }
      : comment,
  );
}

function toggleIn<Item extends ArticleReply>(items: Item[], id: string): Item[] {
  return items.map((item) => (item.commentId === id ? toggleLike(item) : item));
}
