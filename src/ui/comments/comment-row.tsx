/*
 * Shows a top-level comment and, nested in its frame, the replies that came with it. Whether they
 * are folded is decided by the parent, which gets the comment's id through onFold; the handlers
 * are spread alike into the comment and its replies.
 */
import { StyleSheet, View } from 'react-native';
import type { Comment } from '@/services/api/comment';
import { spacing } from '@/ui/theme';
import { TextAction } from './answer-actions';
import { ChildCommentRow } from './child-comment-row';
import { CommentFrame, type CommentHandlers } from './comment-frame';

/** So many replies show until the rest is asked for. */
const FIRST_REPLIES = 2;

interface CommentRowProps extends CommentHandlers {
  comment: Comment;
  isUnfolded: boolean;
  /** Folds its replies away, or shows them all. */
  onFold: (commentId: string) => void;
}

/** A comment with its replies. */
export function CommentRow({ comment, isUnfolded, onFold, ...handlers }: CommentRowProps) {
  // This id is the parentId for the replies too, so answering a reply stays under the same
  // comment.
  const { commentId, childComments, replyCount } = comment;
  // Folded, five replies show as two plus the button; with exactly two there is nothing to unfold
  // and no button. The title counts replyCount, which can exceed the replies held here.
  const replies = isUnfolded ? childComments : childComments.slice(0, FIRST_REPLIES);
  return (
    <CommentFrame
      {...handlers}
      avatarSize={34}
      comment={comment}
      location={comment.location}
      parentId={commentId}
    >
      {replies.length > 0 && (
        <View style={styles.replies}>
          {replies.map((reply) => (
            <ChildCommentRow
              {...handlers}
              key={reply.commentId}
              parentId={commentId}
              reply={reply}
            />
          ))}
          {childComments.length > FIRST_REPLIES && (
            <TextAction
              onPress={() => onFold(commentId)}
              title={isUnfolded ? handlers.kind.foldTitle : `查看全部 ${replyCount} 条回复`}
            />
          )}
        </View>
      )}
    </CommentFrame>
  );
}

const styles = StyleSheet.create({ replies: { gap: spacing.md, marginTop: spacing.md } });
