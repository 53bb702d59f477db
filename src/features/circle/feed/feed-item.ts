import { MediaType } from '@/services/api/media-type';
import type { PublishPost } from '@/services/api/publish';
import { fmtCount } from '@/ui/formats';
import { resolveImageUrl } from '@/ui/image-url';

/** Heights of the covers by their place, as shares of the width. The pictures are cut to them. */
const ASPECTS = [1.06, 0.78, 0.94, 0.72, 0.88, 1.12, 0.82, 1];

/** A post as its card shows it; its place in the list counts from 0. */
export const toFeedItem = (post: PublishPost, position: number) => ({
  id: post.postId ?? '',
  coverUrl: resolveImageUrl(post.coverUrl),
  imageAspect: ASPECTS[position % ASPECTS.length],
  hasVideo: post.mediaType === MediaType.video,
  title: post.title ?? '',
  author: post.author?.nickname ?? '',
  authorAvatar: resolveImageUrl(post.author?.avatarUrl),
  views: fmtCount(post.viewCount ?? 0),
  likes: fmtCount(post.likeCount ?? 0),
  isLiked: post.isLiked ?? false,
  price: formatFeedPrice(post),
});

export type CircleFeedItem = ReturnType<typeof toFeedItem>;

/** Whole yuan with their unit; nothing below one. */
function formatFeedPrice({ price = 0, priceUnit }: PublishPost): string | undefined {
  const yuan = Math.floor(price / 100);
  return yuan > 0 ? `${yuan}${priceUnit || '元'}` : undefined;
}

export const splitFeedColumns = <Item>(items: readonly Item[]): [Item[], Item[]] => [
  items.filter((_, position) => position % 2 === 0),
  items.filter((_, position) => position % 2 === 1),
];
