import Heart from 'lucide-react-native/icons/heart';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Comment, CommentReply } from '@/services/api/comment';
import { Avatar } from '@/ui/avatar';
import { TextAction } from '@/ui/comments/comment-frame';
import type { ReplyTarget } from '@/ui/comments/reply-target';
import { fmtCount } from '@/ui/formats';
import { Icon } from '@/ui/icon';
import { resolveLocalImageUrl } from '@/ui/image-url';
import { vodFeedImages } from '@/ui/images/vod-feed';
import { getLikeLabel, LIKED_COLOR } from '@/ui/likes';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';
import { formatCommentLocation, formatCommentTime } from './comment-texts';

interface SheetCommentHandlers {
  onLike: (commentId: string) => void;
  onReply: (target: ReplyTarget) => void;
  onReport: (userId: string, nickname: string) => void;
}

interface SheetCommentProps extends SheetCommentHandlers {
  comment: Comment;
  isUnfolded: boolean;
  /** Folds its replies away, or shows them. */
  onFold: (commentId: string) => void;
}

export function SheetComment({ comment, isUnfolded, onFold, ...handlers }: SheetCommentProps) {
  const { commentId, childComments, replyCount } = comment;
  const loaded = childComments.length;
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

interface CommentLinesProps extends SheetCommentHandlers {
  comment: CommentReply & { location?: string };
  /** The comment below which an answer to this one stands. */
  parentId: string;
  avatarSize: number;
  children?: ReactNode;
}

function CommentLines({
  comment,
  parentId,
  avatarSize,
  onLike,
  onReply,
  onReport,
  children,
}: CommentLinesProps) {
  const { commentId, userId, nickname, avatarUrl, content, createdAt, location } = comment;
  return (
    <View style={styles.comment}>
      <Avatar size={avatarSize} uri={resolveLocalImageUrl(avatarUrl)} />
      <View style={styles.column}>
        <View style={styles.comment}>
          <View style={styles.column}>
            <Text style={styles.name}>{nickname || '用户名称'}</Text>
            <Text style={pageText.body}>{content}</Text>
            <View style={styles.actions}>
              <Text style={pageText.footnote}>
                {formatCommentTime(createdAt)} {formatCommentLocation(location)}
              </Text>
              <TextAction
                onPress={() => onReply({ parentId, replyUserId: userId, nickname })}
                title="回复"
              />
              <TextAction onPress={() => onReport(userId, nickname)} title="举报" />
            </View>
          </View>
          <PressArea
            aria-label={getLikeLabel(comment)}
            onPress={() => onLike(commentId)}
            style={styles.like}
          >
            <Icon
              color={comment.isLiked ? LIKED_COLOR : firstLevelTheme.text}
              filled={comment.isLiked}
              icon={Heart}
              size={18}
            />
            <Text style={pageText.footnote}>{fmtCount(comment.likeCount)}</Text>
          </PressArea>
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  comment: { flexDirection: 'row', gap: spacing.xs },
  column: { flex: 1, gap: spacing.xxs },
  name: { ...pageText.label, color: firstLevelTheme.textSecondary, fontWeight: '500' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.md },
  // As wide as a thumb, with the heart at the sheet's edge.
  like: { minWidth: 44, minHeight: 44, alignItems: 'center', marginRight: -spacing.sm },
  fold: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
  },
  line: { width: 24, height: 2 },
});
