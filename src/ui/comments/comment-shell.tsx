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
import { spacing } from '@/ui/theme';

interface CommentShellProps {
  comment: CommentReply;
  avatarSize: number;
  onLike: (commentId: string) => void;
  /** Of the heart until the reader likes the comment. */
  heartColor: string;
  formatLikes?: (count: number) => string;
  /** Below what it says. */
  replies?: ReactNode;
  /** What it says. */
  children: ReactNode;
}

/** Any comment: between the portrait of whoever wrote it and its likes. */
export function CommentShell({
  comment,
  avatarSize,
  onLike,
  heartColor,
  formatLikes = String,
  replies,
  children,
}: CommentShellProps) {
  const { commentId, avatarUrl, isLiked, likeCount } = comment;
  const color = isLiked ? LIKED_COLOR : heartColor;
  return (
    <View style={styles.row}>
      <Avatar size={avatarSize} uri={resolveLocalImageUrl(avatarUrl)} />
      <View style={styles.column}>
        <View style={styles.row}>
          <View style={styles.column}>{children}</View>
          <PressArea
            aria-label={getLikeLabel(comment)}
            onPress={() => onLike(commentId)}
            style={styles.like}
          >
            <Icon color={color} filled={isLiked} icon={Heart} size={18} />
            <Text style={[pageText.footnote, { color }]}>{formatLikes(likeCount)}</Text>
          </PressArea>
        </View>
        {replies}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.xs },
  column: { flex: 1 },
  // As wide as a thumb, with the heart at the page's edge.
  like: { minWidth: 44, minHeight: 44, alignItems: 'center', marginRight: -spacing.sm },
});
