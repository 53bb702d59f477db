/** What articles, posts and comments tell of their likes. */
interface Likes {
  isLiked: boolean;
  likeCount: number;
}

export const LIKED_COLOR = '#FF6B35';

/** For screen readers. */
export const getLikeLabel = ({ isLiked, likeCount }: Likes) =>
  `${isLiked ? '取消点赞' : '点赞'}，${likeCount}`;

/** The same of what people keep. */
export const getKeepLabel = (isFavorited: boolean, favoriteCount: number) =>
  `${isFavorited ? '取消收藏' : '收藏'}，${favoriteCount}`;

/** Likes it, or takes the like back. */
export const toggleLike = <Item extends Partial<Likes>>(item: Item): Item => ({
  ...item,
  isLiked: !item.isLiked,
  likeCount: (item.likeCount ?? 0) + (item.isLiked ? -1 : 1),
});
