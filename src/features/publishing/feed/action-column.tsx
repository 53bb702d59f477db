/*
 * Draws the narrow column of buttons over a video: the author's portrait, then liking, comments,
 * keeping and sharing. It holds no state of its own: counts and flags come in through `social` and
 * presses go out through the callbacks, so a press shows only once the owner passes a changed
 * `social`. Sharing has no callback and just shows a toast.
 */
import { StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/toast';
import { AuthorPortrait } from '@/features/circle/post-detail/author-portrait';
import { LIKED_RED } from '@/features/publishing/player/heart-burst';
import type { VodFeedSocial } from '@/services/vod/feed-item';
import { formatCount } from '@/ui/formats';
import type { Picture as PictureSource } from '@/ui/images/group';
import { vodFeedImages } from '@/ui/images/vod-feed';
import { getKeepLabel, getLikeLabel } from '@/ui/likes';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { overVideo } from './over-video';

interface ActionColumnProps {
  social: VodFeedSocial;
  /**
   * Called for a press whether or not the post is liked already, so the owner has to toggle. The
   * same goes for `onFavorite`.
   */
  onLike: () => void;
  onFavorite: () => void;
  onCommentPress: () => void;
}

/** What can be done with the post of a video, below its author. */
export function ActionColumn({ social, onLike, onFavorite, onCommentPress }: ActionColumnProps) {
  // A post without an author's id gives the portrait an empty one. Without an avatar there is no
  // portrait.
  const { authorUserId = '', authorName, authorAvatar } = social;
  const { likeCount, isLiked, commentCount, favoriteCount, isFavorited } = social;
  return (
    <View style={styles.column}>
      {authorAvatar && (
        <AuthorPortrait address={authorAvatar} nickname={authorName} userId={authorUserId} />
      )}
      <ActionItem
        active={isLiked}
        icon={vodFeedImages.icLike}
        label={formatCount(likeCount)}
        name={getLikeLabel(social)}
        onPress={onLike}
      />
      <ActionItem
        icon={vodFeedImages.icComment}
        label={formatCount(commentCount)}
        name={`评论，${commentCount}`}
        onPress={onCommentPress}
      />
      <ActionItem
        active={isFavorited}
        icon={vodFeedImages.icFavorite}
        label={formatCount(favoriteCount)}
        name={getKeepLabel(social)}
        onPress={onFavorite}
      />
      <ActionItem
        icon={vodFeedImages.icShare}
        label="分享"
        onPress={() => toast.info('分享功能开发中')}
      />
    </View>
  );
}

interface ActionItemProps {
  icon: PictureSource;
  label: string;
  /** For screen readers, where the label is only a count. */
  name?: string;
  /**
   * Left out for comments and sharing, which stay white.
   */
  active?: boolean;
  onPress: () => void;
}

function ActionItem({ icon, label, name, active = false, onPress }: ActionItemProps) {
  // Tints the icon and, as the last entry of the label's styles, wins over the white of
  // `overVideo.text`, whose shadow stays.
  const color = active ? LIKED_RED : palette.white;
  return (
    <PressArea
      aria-label={name}
      hitSlop={8}
      onPress={onPress}
      pressedOpacity={0.75}
      style={styles.item}
    >
      <Picture source={icon} style={styles.icon} tintColor={color} />
      <Text style={[overVideo.text, styles.label, { color }]}>{label}</Text>
    </PressArea>
  );
}

/**
 * The gap of 18 is wider than the two hit slops of 8 that meet in it, so neighbouring touch areas
 * stay 2 apart.
 */
const styles = StyleSheet.create({
  column: { width: 48, alignItems: 'center', gap: 18 },
  item: { minWidth: 48, alignItems: 'center', gap: 4 },
  icon: { width: 24, height: 24 },
  // Bold, or the red of a liked post is lost on many pictures.
  label: { fontSize: 12, fontWeight: '600' },
});
