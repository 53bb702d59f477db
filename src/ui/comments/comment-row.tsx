import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Comment } from '@/services/api/comment';
import { spacing } from '@/ui/theme';
import { ChildCommentRow } from './child-comment-row';
import { CommentFrame, type CommentHandlers, TextAction } from './comment-frame';

/** So many replies show until the rest is asked for. */
const FIRST_REPLIES = 2;

interface CommentRowProps extends CommentHandlers {
  comment: Comment;
}

/** A comment with its replies. */
export function CommentRow({ comment, ...handlers }: CommentRowProps) {
  const [expanded, setExpanded] = useState(false);
  const { commentId, childComments, replyCount } = comment;
  const replies = expanded ? childComments : childComments.slice(0, FIRST_REPLIES);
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
              onPress={() => setExpanded(!expanded)}
              title={expanded ? handlers.kind.foldTitle : `查看全部 ${replyCount} 条回复`}
            />
          )}
        </View>
      )}
    </CommentFrame>
  );
}

const styles = StyleSheet.create({ replies: { gap: spacing.md, marginTop: spacing.md } });
