import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/toast';
import { useAuthorHomepage } from '@/features/circle/post-detail/use-author-homepage';
import { LIKED_RED } from '@/features/publishing/player/heart-burst';
import type { VodFeedSocial } from '@/services/vod/feed-item';
import { formatCount } from '@/ui/formats';
import type { Picture as PictureSource } from '@/ui/images/group';
import { vodFeedImages } from '@/ui/images/vod-feed';
import { Picture } from '@/ui/picture';
import { PressArea } from '@/ui/press-area';
import { palette } from '@/ui/theme';
import { overVideo } from './over-video';

interface ActionColumnProps {
  social: VodFeedSocial;
  onLike: () => void;
  onFavorite: () => void;
  onCommentPress: () => void;
}

/** What can be done with the post of a video, below its author. */
export function ActionColumn({ social, onLike, onFavorite, onCommentPress }: ActionColumnProps) {
  const { likeCount, isLiked, commentCount, favoriteCount, isFavorited } = social;
  return (
    <View style={styles.column}>
      {social.authorAvatar && <AuthorButton avatar={social.authorAvatar} social={social} />}
      <ActionItem
        active={isLiked}
        icon={vodFeedImages.icLike}
        label={formatCount(likeCount)}
        name={isLiked ? '取消点赞' : '点赞'}
        onPress={onLike}
      />
      <ActionItem
        icon={vodFeedImages.icComment}
        label={formatCount(commentCount)}
        name="评论"
        onPress={onCommentPress}
      />
      <ActionItem
        active={isFavorited}
        icon={vodFeedImages.icFavorite}
        label={formatCount(favoriteCount)}
        name={isFavorited ? '取消收藏' : '收藏'}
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

interface AuthorButtonProps {
  avatar: string;
  social: VodFeedSocial;
}

function AuthorButton({ avatar, social: { authorUserId = '', authorName } }: AuthorButtonProps) {
  const homepage = useAuthorHomepage();
  return (
    <PressArea
      aria-label={`查看${authorName}的主页`}
      disabled={homepage.busy}
      onPress={() => homepage.open(authorUserId)}
      style={styles.avatar}
    >
      <Picture contentFit="cover" source={avatar} style={StyleSheet.absoluteFill} />
      {homepage.busy && (
        <View style={styles.veil}>
          <ActivityIndicator color={palette.white} size="small" />
        </View>
      )}
    </PressArea>
  );
}

interface ActionItemProps {
  icon: PictureSource;
  label: string;
  /** What the label counts, for screen readers. */
  name?: string;
  active?: boolean;
  onPress: () => void;
}

function ActionItem({ icon, label, name, active = false, onPress }: ActionItemProps) {
  const color = active ? LIKED_RED : palette.white;
  return (
    <PressArea
      aria-label={name ? `${name}，${label}` : label}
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

const AVATAR_SIZE = 46;

const styles = StyleSheet.create({
  column: { width: 48, alignItems: 'center', gap: 18 },
  avatar: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    overflow: 'hidden',
    borderWidth: 1.5,
    borderRadius: AVATAR_SIZE / 2,
    borderColor: palette.white,
  },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  item: { minWidth: 48, alignItems: 'center', gap: 4 },
  icon: { width: 24, height: 24 },
  // Bold, or the red of a liked post is lost on many pictures.
  label: { fontSize: 12, fontWeight: '600' },
});
