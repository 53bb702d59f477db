/*
 * Lists articles, opens one, and takes likes and shares. List and detail share toRow(), to which
 * the detail adds the viewer's like, the content and the number of comments. The comment endpoints
 * use findArticle() too, so an unknown article is refused in the same words there.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import type { Article } from '../world/articles/articles';
import { withReplies } from '../world/comments/comments';
import { findById } from '../world/ids';
import type { World } from '../world/world';

export function registerArticle(router: ApiRouter, world: World) {
  router.openPost('/api/v1/user/article/list', ({ body }) => {
    const { articleType } = body;
    // Nothing is sorted here: newest first has to hold in world.articles already.
    const articles = world.articles.filter(
      ({ type }) => articleType === undefined || type === articleType,
    );
    return cutPage(articles.map(toRow), body);
  });

  router.openPost('/api/v1/user/article/detail', ({ body }) => {
    const article = findArticle(world, body.articleId);
    // Counted before the row is built, so the answer includes the present view: 7 is stored and
    // sent as 8.
    article.viewCount += 1;
    return {
      ...toRow(article),
      ...article.likes.seenBy(body.userId),
      content: article.content,
      commentCount: withReplies(article.comments).length,
    };
  });

  router.post('/api/v1/user/article/like', ({ account, body }) =>
    findArticle(world, body.articleId).likes.toggle(account),
  );

  // Shares are counted elsewhere: nothing in the app shows them.
  router.post('/api/v1/user/article/share', ({ body }) => void findArticle(world, body.articleId));
}

const toRow = ({ id, title, coverImage, createdAt, viewCount }: Article) => ({
  articleId: id,
  title,
  coverImage,
  createdAt,
  viewCount,
});

export function findArticle({ articles }: World, articleId: unknown): Article {
  const article = findById(articles, articleId);
  if (!article) throw new Refusal('文章不存在或已下架');
  return article;
}
