import { userRequest } from '@/core/http';
import { listOf, recordOf, toBoolean, toNumber, toText } from './fields';
import { readShown } from './read-shown';

export type ArticleType = 'industry' | 'policy' | 'event' | 'project';

const toArticle = recordOf({
  articleId: toText,
  title: toText,
  /** Stored path or address; empty without a picture. */
  coverImage: toText,
  createdAt: toText,
  viewCount: toNumber,
  /** Markup. Lists leave it and the rest out. */
  content: toText,
  isLiked: toBoolean,
  likeCount: toNumber,
  commentCount: toNumber,
});

export type NewsArticle = ReturnType<typeof toArticle>;

const toArticleList = recordOf({
  list: listOf(toArticle),
  /** Without one the page is the last; 0 or less tells nothing. */
  total: (value) => (value === undefined ? undefined : toNumber(value)),
});

interface ArticleListQuery {
  /** All types without it. */
  articleType?: ArticleType;
  pageNum: number;
  pageSize: number;
}

interface ArticleQuery {
  articleId: string;
  /** Whose likes the answer tells. */
  userId?: string;
}

export async function fetchArticleList(data: ArticleListQuery) {
  return toArticleList(await send('list', data));
}

export async function fetchArticleDetail(data: ArticleQuery): Promise<NewsArticle> {
  return readShown(await send('detail', data), toArticle, '文章加载失败');
}

/** Likes the article, or takes the like back. */
export async function likeArticle(articleId: string): Promise<void> {
  await send('like', { articleId });
}

export async function shareArticle(articleId: string, channel: string): Promise<void> {
  await send('share', { articleId, channel });
}

/** Pilots read the news too, by the user's client. */
const send = (call: string, data: object) =>
  userRequest(`/api/v1/user/article/${call}`, { method: 'POST', data, showLoading: false });
