/*
 * Lists, likes and publishes the comments under articles. Listing and publishing start from one
 * article, but a like brings only a commentId and is searched for across all articles.
 */
import type { ApiRouter } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { withReplies } from '../world/comments/comments';
import type { World } from '../world/world';
import { findArticle } from './article';
import { openComments, toCommentRow } from './comments';

export function registerArticleComment(router: ApiRouter, world: World) {
  const comments = openComments(world, {
    name: '留言',
    idsOf: 'article comments',
    maxPictures: 9,
  });

  router.openPost('/api/v1/user/article/comment/list', ({ body }) => {
    const { comments: all } = findArticle(world, body.articleId);
    const list = cutPage(all, body).list.map((comment) => toCommentRow(comment, body.userId));
    // Pages are cut from the comments of the first level, while total counts replies as well: two
    // comments with three replies each make two rows and a total of 8.
    return { list, total: withReplies(all).length };
  });

  router.post('/api/v1/user/article/comment/like', ({ account, body }) => {
    const all = world.articles.flatMap((article) => withReplies(article.comments));
    comments.find(all, body.commentId).likes.toggle(account);
  });

  router.post('/api/v1/user/article/comment/publish', ({ account, body }) =>
    comments.add(findArticle(world, body.articleId).comments, account, body),
  );
}
