import type { PublishPost } from '@/services/api/publish';
import { resolveImageUrl } from '@/ui/image-url';
import { getKeepLabel, getLikeLabel } from '@/ui/likes';

/** A post as a tile shows it. */
export interface PostCardItem {
  id: string;
  /** A complete address; empty without a picture. */
  cover: string;
  title: string;
  /** What the heart shows: on the page of kept posts, that it is kept. */
  isLiked: boolean;
  likeCount: number;
  /** For screen readers: what a press on the heart does. */
  heartLabel: string;
  mediaType?: number;
}

const toTile = ({ postId = '', coverUrl, title = '', mediaType }: PublishPost) => ({
  id: postId,
  cover: resolveImageUrl(coverUrl),
  title,
  mediaType,
});

export function toLikedItem(post: PublishPost): PostCardItem {
  const { isLiked = false, likeCount = 0 } = post;
  const heartLabel = getLikeLabel({ isLiked, likeCount });
  return { ...toTile(post), isLiked, likeCount, heartLabel };
}

export function toKeptItem(post: PublishPost): PostCardItem {
  const { isFavorited = false, favoriteCount = 0 } = post;
  const heartLabel = getKeepLabel({ isFavorited, favoriteCount });
  return { ...toTile(post), isLiked: isFavorited, likeCount: favoriteCount, heartLabel };
}
