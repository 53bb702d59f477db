/*
 * Shows an article's comment count, likes and share button in one row. It holds no state: a press
 * calls the owner, and new props bring the new count.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Share2 from 'lucide-react-native/icons/share-2';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { CountAction, CountActions } from '@/ui/comments/count-action';
import { getLikeLabel, LIKED_COLOR } from '@/ui/likes';

interface ArticleActionsProps {
  commentTotal: number;
  /**
   * Sets the colour, the filled icon and the label together, so it has to change along with
   * `likeCount`.
   */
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
    <CountActions>
      <CountAction count={commentTotal} icon={MessageCircle} label={`${commentTotal}条留言`} />
      <CountAction
        color={isLiked ? LIKED_COLOR : undefined}
        count={likeCount}
        filled={isLiked}
        icon={ThumbsUp}
        label={getLikeLabel({ isLiked, likeCount })}
        onPress={onLike}
      />
      <CountAction icon={Share2} label="分享" onPress={onShare} />
    </CountActions>
  );
}
