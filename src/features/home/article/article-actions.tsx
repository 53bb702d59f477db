import MessageCircle from 'lucide-react-native/icons/message-circle';
import Share2 from 'lucide-react-native/icons/share-2';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { getLikeLabel, LIKED_COLOR } from '@/ui/likes';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { layout, palette, spacing } from '@/ui/theme';

interface ArticleActionsProps {
  commentTotal: number;
  isLiked: boolean;
  likeCount: number;
  onLike: () => void;
  onShare: () => void;
}

export function ArticleActions({
  commentTotal,
  isLiked,
  likeCount,
  onLike,
  onShare,
}: ArticleActionsProps) {
  return (
    <View style={styles.row}>
      <View aria-label={`${commentTotal}条留言`} role="img" style={styles.action}>
        <Icon color={palette.black} icon={MessageCircle} size={ICON_SIZE} />
        <Text style={pageText.caption}>{commentTotal}</Text>
      </View>
      <PressArea
        aria-label={getLikeLabel({ isLiked, likeCount })}
        onPress={onLike}
        style={styles.action}
      >
        <Icon
          color={isLiked ? LIKED_COLOR : palette.black}
          filled={isLiked}
          icon={ThumbsUp}
          size={ICON_SIZE}
        />
        <Text style={pageText.caption}>{likeCount}</Text>
      </PressArea>
      <PressArea aria-label="分享" onPress={onShare} style={styles.action}>
        <Icon color={palette.black} icon={Share2} size={ICON_SIZE} />
      </PressArea>
    </View>
  );
}

const ICON_SIZE = 22;

const styles = StyleSheet.create({
  // The last icon ends where the page's content does.
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginRight: -spacing.sm },
  action: {
    height: layout.minTouchTarget,
    paddingHorizontal: spacing.sm,
    flexDirection: 'row',
    gap: spacing.xxs,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
