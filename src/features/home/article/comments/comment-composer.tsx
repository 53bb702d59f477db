/*
 * Renders nothing: the component returns null and calls none of the callbacks it is given.
 */
import type { ReplyTarget } from './reply-target';

interface CommentComposerProps {
  articleId: string;
  replyTarget?: ReplyTarget;
  onReplyTargetChange: (target?: ReplyTarget) => void;
  onPublished: () => Promise<unknown>;
}

export function CommentComposer(_props: CommentComposerProps) {
  return null;
}
