import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readLimitedText, readTexts } from '../http/fields';
import { type ArticleComment, withReplies } from '../world/articles/articles';
import type { Author } from '../world/authors';
import { dateTimeText } from '../world/date-time-text';
import { Likes } from '../world/likes';
import type { World } from '../world/world';
import { findArticle, readerOf } from './article';
import { readPicture } from './read-order';

const MAX_LENGTH = 500;
const MAX_PICTURES = 9;

export function registerArticleComment(router: ApiRouter, world: World) {
  router.openPost('/api/v1/user/article/comment/list', ({ body }) => {
    const { comments } = findArticle(world, body.articleId);
    const { list, total } = cutPage(comments, body);
    return { list: list.map((comment) => toRow(comment, body.userId)), total };
  });

  router.openPost('/api/v1/user/article/comment/like', (call) => {
    const reader = readerOf(world, call);
    const comments = world.articles.flatMap((article) => withReplies(article.comments));
    findComment(comments, call.body.commentId).likes.toggle(reader);
  });

  router.openPost('/api/v1/user/article/comment/publish', (call) => {
    const author = readerOf(world, call);
    const { articleId, parentId, replyUserId } = call.body;
    const { comments } = findArticle(world, articleId);
    if (parentId === undefined) {
      comments.unshift(readComment(world, author, call.body));
      return;
    }
    const parent = findComment(comments, parentId);
    const comment = readComment(world, author, call.body);
    parent.replies.push({ ...comment, answered: findAnswered(parent, replyUserId) });
  });
}

function findComment(comments: ArticleComment[], commentId: unknown): ArticleComment {
  const comment = comments.find(({ id }) => String(id) === String(commentId));
  if (!comment) throw new Refusal('这条留言已经不在了');
  return comment;
}

/** Whoever answers the comment itself needs to name nobody. */
function findAnswered({ author, replies }: ArticleComment, userId: unknown): Author | undefined {
  if (String(author.id) === String(userId)) return undefined;
  return replies.find((reply) => String(reply.author.id) === String(userId))?.author;
}

function readComment(world: World, author: Author, body: Fields): ArticleComment {
  const content = readLimitedText(body.content, '留言', MAX_LENGTH);
  const pictures = readTexts(body.images, '图片');
  if (pictures.length > MAX_PICTURES) throw new Refusal('图片最多 9 张');
  return {
    id: world.nextId('article comments'),
    author,
    content,
    images: JSON.stringify(pictures.map((key) => readPicture(world, key, '图片'))),
    createdAt: dateTimeText(new Date()),
    likes: new Likes(),
    replies: [],
  };
}

function toRow(comment: ArticleComment, viewerId: unknown): object {
  const { id, author, answered, content, images, createdAt, likes, replies } = comment;
  return {
    commentId: id,
    userId: author.id,
    nickname: author.nickname,
    avatarUrl: author.avatarUrl,
    replyNickname: answered?.nickname ?? '',
    content,
    images,
    createdAt,
    ...likes.seenBy(viewerId),
    replyCount: replies.length,
    childComments: replies.map((reply) => toRow(reply, viewerId)),
  };
}
