/*
 * Shows one comment of the sheet with its replies nested below it. `SheetComment` decides which
 * replies and which fold button appear, and `CommentLines` draws a comment and a reply alike,
 * apart from the avatar size. Whether the replies are unfolded is kept by the parent, which hears
 * of a press through `onFold`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Comment } from '@/services/api/comment';
import { AnswerActions, type AnswerActionsProps } from '@/ui/comments/answer-actions';
import { CommentShell } from '@/ui/comments/comment-shell';
import { fmtCount } from '@/ui/formats';
import { vodFeedImages } from '@/ui/images/vod-feed';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { formatCommentLocation, formatCommentTime } from './comment-texts';

interface SheetCommentHandlers extends Pick<AnswerActionsProps, 'onReply' | 'onReport'> {
  onLike: (commentId: string) => void;
}

interface SheetCommentProps extends SheetCommentHandlers {
  comment: Comment;
  isUnfolded: boolean;
  /** Folds its replies away, or shows them. */
  onFold: (commentId: string) => void;
}

/**
 * `onFold` is taken out here, so that `handlers` holds just what `CommentLines` accepts. Replies
 * get the id of the outer comment as `parentId`, not their own, which keeps an answer to a reply
 * in the same thread.
 */
export function SheetComment({ comment, isUnfolded, onFold, ...handlers }: SheetCommentProps) {
  const { commentId, childComments, replyCount } = comment;
  const loaded = childComments.length;
  // With 5 replies and 2 loaded this gives 3. Once all are loaded the difference is 0, and `||`
  // falls through to the full count, or to the loaded ones if the count says 0. It stays 0 when
  // there are no replies at all, and then no button shows. The button is also left out while
  // unfolded with nothing loaded, as there is nothing to fold away.
  const hidden = Math.max(0, replyCount - loaded) || replyCount || loaded;
  return (
    <CommentLines {...handlers} avatarSize={40} comment={comment} parentId={commentId}>
      {isUnfolded &&
        childComments.map((reply) => (
          <CommentLines
            {...handlers}
            avatarSize={26}
            comment={reply}
            key={reply.commentId}
            parentId={commentId}
          />
        ))}
      {hidden > 0 && !(isUnfolded && loaded === 0) && (
        <PressArea onPress={() => onFold(commentId)} style={styles.fold}>
          <Picture source={vodFeedImages.icExpandLine} style={styles.line} />
          <Text style={pageText.footnote}>{isUnfolded ? '收起' : `展开 ${hidden} 条评论`}</Text>
        </PressArea>
      )}
    </CommentLines>
  );
}

interface CommentLinesProps extends SheetCommentHandlers, AnswerActionsProps {
  avatarSize: number;
  children?: ReactNode;
}

function CommentLines({ avatarSize, onLike, children, ...answer }: CommentLinesProps) {
  // Read from `answer` rather than taken out of it, because `AnswerActions` needs the comment too.
  const { comment } = answer;
  return (
    <CommentShell
      avatarSize={avatarSize}
      comment={comment}
      formatLikes={fmtCount}
      heartColor={firstLevelTheme.text}
      onLike={onLike}
      replies={children}
    >
      <View style={styles.texts}>
        <Text style={styles.name}>{comment.nickname || '用户名称'}</Text>
        <Text style={pageText.body}>{comment.content}</Text>
        <View style={styles.actions}>
          <Text style={pageText.footnote}>
            {formatCommentTime(comment.createdAt)} {formatCommentLocation(comment.location)}
          </Text>
          <AnswerActions {...answer} />
        </View>
      </View>
    </CommentShell>
  );
}

const styles = StyleSheet.create({
  texts: { gap: spacing.xxs, paddingBottom: spacing.xxs },
  name: { ...pageText.label, color: firstLevelTheme.textSecondary, fontWeight: '500' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md },
  fold: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
  },
  line: { width: 24, height: 2 },
});
