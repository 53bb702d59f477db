import Heart from 'lucide-react-native/icons/heart';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { CommentReply } from '@/services/api/comment';
import { Avatar } from '@/ui/avatar';
import { Icon } from '@/ui/icon';
import { resolveLocalImageUrl } from '@/ui/image-url';
import { getLikeLabel, LIKED_COLOR } from '@/ui/likes';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { CommentImageGrid } from './comment-image-grid';
import type { CommentKind } from './comment-kind';
import { getVisibleCommentText, shouldShowCommentText } from './comment-text';
import type { ReplyTarget } from './reply-target';

export interface CommentHandlers {
  kind: CommentKind;
  onLike: (commentId: string) => void;
  onReply: (target: ReplyTarget) => void;
  onReport: (userId: string, nickname: string) => void;
  onPicturePress: (addresses: string[], index: number) => void;
}

interface CommentFrameProps extends CommentHandlers {
  comment: CommentReply;
  /** The comment below which an answer to this one stands. */
  parentId: string;
  avatarSize: number;
  /** Where it was written. */
  location?: string;
  /** Its replies. */
  children?: ReactNode;
}

/** What comments and replies have in common. */
export function CommentFrame({
  comment,
  parentId,
  avatarSize,
  location,
  kind,
  onLike,
  onReply,
  onReport,
  onPicturePress,
  children,
}: CommentFrameProps) {
  const { userId, nickname, content, images } = comment;
  return (
    <View style={styles.frame}>
      <Avatar size={avatarSize} uri={resolveLocalImageUrl(comment.avatarUrl)} />
      <View style={styles.column}>
        <View style={styles.frame}>
          <View style={styles.column}>
            <Author comment={comment} formatTime={kind.formatTime} location={location} />
            {shouldShowCommentText(content) && (
              <Text style={pageText.body}>{getVisibleCommentText(content)}</Text>
            )}
            <CommentImageGrid images={images} onPress={onPicturePress} />
            <View style={styles.actions}>
              <TextAction
                onPress={() => onReply({ parentId, replyUserId: userId, nickname })}
                title="回复"
              />
              <TextAction onPress={() => onReport(userId, nickname)} title="举报" />
            </View>
          </View>
          <LikeColumn comment={comment} onLike={onLike} />
        </View>
        {children}
      </View>
    </View>
  );
}

type AuthorProps = Pick<CommentFrameProps, 'comment' | 'location'> &
  Pick<CommentKind, 'formatTime'>;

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

interface TextActionProps {
  title: string;
  onPress: () => void;
}

export function TextAction({ title, onPress }: TextActionProps) {
  return (
    <PressArea onPress={onPress} style={styles.action}>
      <Text style={pageText.footnote}>{title}</Text>
    </PressArea>
  );
}

function LikeColumn({ comment, onLike }: Pick<CommentFrameProps, 'comment' | 'onLike'>) {
  const { commentId, isLiked, likeCount } = comment;
  return (
    <PressArea
      aria-label={getLikeLabel(comment)}
      onPress={() => onLike(commentId)}
      style={styles.like}
    >
      <Icon
        color={isLiked ? LIKED_COLOR : NOT_LIKED_COLOR}
        filled={isLiked}
        icon={Heart}
        size={18}
      />
      <Text style={[styles.likeCount, isLiked && styles.liked]}>{likeCount}</Text>
    </PressArea>
  );
}

const NOT_LIKED_COLOR = '#707070';
/** Above and below small texts, where a touch counts too. */
const ACTION_MARGIN = 10;

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', gap: spacing.xs },
  column: { flex: 1 },
  // No line ends within the time.
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing.xs },
  author: { ...pageText.label, color: firstLevelTheme.textSecondary, fontWeight: '500' },
  answered: { color: firstLevelTheme.textTertiary, fontWeight: '400' },
  actions: { flexDirection: 'row', gap: spacing.md, marginTop: spacing.xs },
  action: {
    alignSelf: 'flex-start',
    marginVertical: -ACTION_MARGIN,
    paddingVertical: ACTION_MARGIN,
  },
  // As wide as a thumb, with the heart at the page's edge.
  like: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    marginRight: -spacing.sm,
  },
  likeCount: { ...pageText.footnote, color: NOT_LIKED_COLOR },
  liked: { color: LIKED_COLOR },
});
