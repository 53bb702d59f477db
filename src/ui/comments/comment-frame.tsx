/*
 * Lays out the content that a comment and a reply share inside the common shell: author line,
 * text, pictures and the row of actions. The shell gets the like handler and any nested replies,
 * the picture grid gets the picture handler, and the remaining props go on to the answer actions
 * as one bundle.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CommentReply } from '@/services/api/comment';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { AnswerActions, type AnswerActionsProps } from './answer-actions';
import { CommentImageGrid } from './comment-image-grid';
import type { CommentKind } from './comment-kind';
import { CommentShell } from './comment-shell';
import { getVisibleCommentText, shouldShowCommentText } from './comment-text';

/**
 * What a page passes down unchanged through each row, so the same object can be spread into
 * comments and their replies.
 */
export interface CommentHandlers extends Pick<AnswerActionsProps, 'onReply' | 'onReport'> {
  kind: CommentKind;
  onLike: (commentId: string) => void;
  /**
   * Takes all pictures of the comment along with the position of the pressed one.
   */
  onPicturePress: (addresses: string[], index: number) => void;
}

interface CommentFrameProps extends CommentHandlers, AnswerActionsProps {
  avatarSize: number;
  /** Where it was written. */
  location?: string;
  /** Its replies. */
  children?: ReactNode;
}

/** What comments and replies have in common. */
export function CommentFrame({
  avatarSize,
  location,
  kind,
  onLike,
  onPicturePress,
  children,
  ...answer
}: CommentFrameProps) {
  // The rest props still hold the comment, since AnswerActions needs it as well; taking it out of
  // the parameters above would drop it from that spread.
  const { comment } = answer;
  const { content, images } = comment;
  return (
    <CommentShell
      avatarSize={avatarSize}
      comment={comment}
      heartColor="#707070"
      onLike={onLike}
      replies={children}
    >
      <Author comment={comment} formatTime={kind.formatTime} location={location} />
      {shouldShowCommentText(content) && (
        <Text style={pageText.body}>{getVisibleCommentText(content)}</Text>
      )}
      <CommentImageGrid images={images} onPress={onPicturePress} />
      <View style={styles.actions}>
        <AnswerActions {...answer} />
      </View>
    </CommentShell>
  );
}

interface AuthorProps extends Pick<CommentKind, 'formatTime'> {
  comment: CommentReply;
  location?: string;
}

/**
 * The name of the person answered shows only if there is one. Time and place are joined after
 * missing parts are dropped, so a comment without a location has no trailing gap: "10:30" and "上海"
 * give "10:30  上海", "10:30" alone stays as it is.
 */
function Author({ comment, location, formatTime }: AuthorProps) {
  const { nickname, replyNickname, createdAt } = comment;
  return (
    <View style={styles.head}>
      <Text style={styles.author}>
        {nickname}
        {replyNickname ? <Text style={styles.answered}> 回复 {replyNickname}</Text> : null}
      </Text>
      <Text style={pageText.footnote}>
        {[formatTime(createdAt), location].filter(Boolean).join('  ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // No line ends within the time.
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing.xs },
  author: { ...pageText.label, color: firstLevelTheme.textSecondary, fontWeight: '500' },
  answered: { color: firstLevelTheme.textTertiary, fontWeight: '400' },
  actions: { flexDirection: 'row', gap: spacing.md, marginTop: spacing.xs },
});
