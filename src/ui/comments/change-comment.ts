/*
 * Applies a change to one comment or reply and returns a new list, leaving the old one as it is.
 */
import type { Comment, CommentReply } from '@/services/api/comment';

type Change = <Item extends CommentReply>(item: Item) => Item;

/** Changes the comment or reply with this id. */
export function changeComment(comments: Comment[], id: string, change: Change): Comment[] {
  const changeIn = <Item extends CommentReply>(items: Item[]) =>
    items.map((item) => (item.commentId === id ? change(item) : item));
  // Works on the changed comments, so replies that `change` sets are kept.
  return changeIn(comments).map((comment) => ({
    ...comment,
    childComments: changeIn(comment.childComments),
  }));
}
