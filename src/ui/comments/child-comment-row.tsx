/*
 * Draws a reply in the shared comment frame with an avatar of 24 and passes all other props
 * through.
 */
import type { CommentReply } from '@/services/api/comment';
import { CommentFrame, type CommentHandlers } from './comment-frame';

interface ChildCommentRowProps extends CommentHandlers {
  reply: CommentReply;
  /** The comment below which it stands. */
  parentId: string;
}

export function ChildCommentRow({ reply, ...props }: ChildCommentRowProps) {
  return <CommentFrame {...props} avatarSize={24} comment={reply} />;
}
