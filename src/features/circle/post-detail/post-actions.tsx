/*
 * Draws the likes, keeps and comments of a post as a row of counts. It holds no state: colour,
 * fill, count and label all follow from the post handed in, and a press only calls back, so the
 * caller has to hand in a changed post before anything looks different.
 */
import Bookmark from 'lucide-react-native/icons/bookmark';
import Heart from 'lucide-react-native/icons/heart';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import type { PublishPost } from '@/services/api/publish';
import { CountAction, CountActions } from '@/ui/comments/count-action';
import { fmtCount } from '@/ui/formats';
import { getKeepLabel, getLikeLabel, LIKED_COLOR } from '@/ui/likes';

const KEPT_COLOR = '#FFB800';

interface PostActionsProps {
  post: PublishPost;
  onLike: () => void;
  onFavorite: () => void;
}

export function PostActions({ post, onLike, onFavorite }: PostActionsProps) {
  // Fields the post lacks count as false or zero. The label helpers get the raw number while the
  // eye gets the short one: 10000 likes show as 1.0万.
  const { isLiked = false, likeCount = 0, isFavorited = false } = post;
  const { favoriteCount = 0, commentCount = 0 } = post;
  return (
    <CountActions>
      <CountAction
        color={isLiked ? LIKED_COLOR : undefined}
        count={fmtCount(likeCount)}
        filled={isLiked}
        icon={Heart}
        label={getLikeLabel({ isLiked, likeCount })}
        onPress={onLike}
      />
      <CountAction
        color={isFavorited ? KEPT_COLOR : undefined}
        count={fmtCount(favoriteCount)}
        filled={isFavorited}
        icon={Bookmark}
        label={getKeepLabel({ isFavorited, favoriteCount })}
        onPress={onFavorite}
      />
      <CountAction
        count={fmtCount(commentCount)}
        icon={MessageCircle}
        label={`${commentCount}条评论`}
      />
    </CountActions>
  );
}
