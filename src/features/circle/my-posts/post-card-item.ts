import type { PublishPost } from '@/services/api/publish';
import { resolveImageUrl } from '@/ui/image-url';

/** A post as a tile shows it. */
export interface PostCardItem {
  id: string;
  /** A complete address; empty without a picture. */
  cover: string;
  title: string;
  /** What the heart shows: on the page of kept posts, that it is kept. */
  isLiked: boolean;
  likeCount: number;
  mediaType?: number;
}

const toTile = ({ postId = '', coverUrl, title = '', mediaType }: PublishPost) => ({
  id: postId,
  cover: resolveImageUrl(coverUrl),
  title,
  mediaType,
});

export const toLikedItem = (post: PublishPost): PostCardItem => ({
  ...toTile(post),
  isLiked: post.isLiked ?? false,
  likeCount: post.likeCount ?? 0,
});

export const toKeptItem = (post: PublishPost): PostCardItem => ({
  ...toTile(post),
  isLiked: post.isFavorited ?? false,
  likeCount: post.favoriteCount ?? 0,
});
