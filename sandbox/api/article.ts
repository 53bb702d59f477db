import { type ApiCall, type ApiRouter, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import type { Article } from '../world/articles/articles';
import { withReplies } from '../world/comments/comments';
import { findById } from '../world/ids';
import type { Account } from '../world/people';
import type { World } from '../world/world';

export function registerArticle(router: ApiRouter, world: World) {
  router.openPost('/api/v1/user/article/list', ({ body }) => {
    const { articleType } = body;
    const articles = world.articles.filter(
      ({ type }) => articleType === undefined || type === articleType,
    );
    return cutPage(articles.map(toRow), body);
  });

  router.openPost('/api/v1/user/article/detail', ({ body }) => {
    const article = findArticle(world, body.articleId);
    article.viewCount += 1;
    return {
      ...toRow(article),
      ...article.likes.seenBy(body.userId),
      content: article.content,
      commentCount: withReplies(article.comments).length,
    };
  });

  router.openPost('/api/v1/user/article/like', (call) => {
    const reader = readerOf(world, call);
    findArticle(world, call.body.articleId).likes.toggle(reader);
  });

  // Shares are counted elsewhere: nothing in the app shows them.
  router.openPost('/api/v1/user/article/share', (call) => {
    readerOf(world, call);
    findArticle(world, call.body.articleId);
  });
}

const toRow = ({ id, title, coverImage, createdAt, viewCount }: Article) => ({
  articleId: id,
  title,
  coverImage,
  createdAt,
  viewCount,
});

/**
 * Who likes or comments. Pilots read the news too, without a login as a user: the usual answer to a
 * missing one would end their own.
 */
export function readerOf({ sessions }: World, { token }: ApiCall): Account {
  const reader = sessions.find(token, 'user');
  if (!reader) throw new Refusal('请先登录用户版，再点赞或留言');
  return reader;
}

export function findArticle({ articles }: World, articleId: unknown): Article {
  const article = findById(articles, articleId);
  if (!article) throw new Refusal('文章不存在或已下架');
  return article;
}
