/** What articles, posts and comments tell of their likes. */
interface Likes {
  isLiked: boolean;
  likeCount: number;
}

/** What posts tell of those who keep them. */
interface Keeps {
  isFavorited: boolean;
  favoriteCount: number;
}

export const LIKED_COLOR = '#FF6B35';

/** For screen readers. */
export const getLikeLabel = ({ isLiked, likeCount }: Likes) =>
  `${isLiked ? '取消点赞' : '点赞'}，${likeCount}`;

export const getKeepLabel = ({ isFavorited, favoriteCount }: Keeps) =>
  `${isFavorited ? '取消收藏' : '收藏'}，${favoriteCount}`;

/** Likes it, or takes the like back. */
export const toggleLike = <Item extends Partial<Likes>>(item: Item): Item => ({
  ...item,
  isLiked: !item.isLiked,
  likeCount: step(item.likeCount, item.isLiked),
});

export const toggleKeep = <Item extends Partial<Keeps>>(item: Item): Item => ({
  ...item,
  isFavorited: !item.isFavorited,
  favoriteCount: step(item.favoriteCount, item.isFavorited),
});

const step = (count = 0, wasOn = false) => Math.max(0, count + (wasOn ? -1 : 1));
