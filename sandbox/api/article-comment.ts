import type { ApiRouter } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { withReplies } from '../world/comments/comments';
import type { World } from '../world/world';
import { findArticle, readerOf } from './article';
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
    return { list, total: withReplies(all).length };
  });

  router.openPost('/api/v1/user/article/comment/like', (call) => {
    const reader = readerOf(world, call);
    const all = world.articles.flatMap((article) => withReplies(article.comments));
    comments.find(all, call.body.commentId).likes.toggle(reader);
  });

  router.openPost('/api/v1/user/article/comment/publish', (call) => {
    const author = readerOf(world, call);
    comments.add(findArticle(world, call.body.articleId).comments, author, call.body);
  });
}
