/** @jest-environment-options {"customExportConditions": ["node"]} */
import { getRoleStorage } from '@/core/storage';
import {
  type ArticleType,
  fetchArticleDetail,
  fetchArticleList,
  likeArticle,
  shareArticle,
} from '@/services/api/article';
import {
  type ArticleComment,
  fetchArticleCommentList,
  likeComment,
  publishComment,
} from '@/services/api/article-comment';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';

let sandbox: Sandbox;
let articleId: string;
let userId: string;

beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
  articleId = String(sandbox.world.articles[0].id);
  userId = String(sandbox.world.ready.user.id);
});

afterEach(() => sandbox.close());

const fetchComments = () =>
  fetchArticleCommentList({ articleId, userId, pageNum: 1, pageSize: 20 });

async function fetchAll(articleType?: ArticleType) {
  const [first, ...others] = await Promise.all(
    [1, 2, 3, 4, 5, 6].map((pageNum) => fetchArticleList({ articleType, pageNum, pageSize: 10 })),
  );
  const articles = [first, ...others].flatMap(({ list }) => list);
  expect(first.list).toHaveLength(Math.min(articles.length, 10));
  expect(articles).toHaveLength(first.total ?? 0);
  return articles;
}

test('articles come in pages, newest first, and each belongs to one category', async () => {
  const articles = await fetchAll();
  const times = articles.map(({ createdAt }) => createdAt);
  expect(times).toEqual([...times].sort().reverse());

  const types = ['industry', 'policy', 'event', 'project'] as const;
  const sorted = (await Promise.all(types.map(fetchAll))).flat();
  const idsOf = (list: typeof articles) => list.map((article) => article.articleId).sort();
  expect(idsOf(sorted)).toEqual(idsOf(articles));
});

test('a like goes both ways, and only its own person sees it as theirs', async () => {
  const detail = (viewer?: string) => fetchArticleDetail({ articleId, userId: viewer });
  const before = await detail(userId);
  await likeArticle(articleId);
  const after = await detail(userId);
  expect(after.isLiked).toBe(!before.isLiked);
  expect(after.likeCount - before.likeCount).toBe(after.isLiked ? 1 : -1);
  expect((await detail()).isLiked).toBe(false);
  await likeArticle(articleId);
  expect(await detail(userId)).toMatchObject({
    isLiked: before.isLiked,
    likeCount: before.likeCount,
    viewCount: before.viewCount + 3,
  });
});

test('a comment comes first, and a reply at the end of its comment', async () => {
  const { commentCount } = await fetchArticleDetail({ articleId });
  const { total } = await fetchComments();
  await publishComment({ articleId, content: '<b>红布条</b>' });
  const findReplies = ({ childComments }: ArticleComment) => childComments.length > 1;
  const talk = (await fetchComments()).list.find(findReplies);
  if (!talk) throw new Error('Nobody has replied yet');
  const [reply] = talk.childComments;
  await publishComment({
    articleId,
    content: '说得对',
    parentId: talk.commentId,
    replyUserId: reply.userId,
  });
  await likeComment(reply.commentId);

  const answer = await fetchComments();
  expect(answer.total).toBe(total + 1);
  expect(answer.list[0]).toMatchObject({ userId, content: '<b>红布条</b>', images: '[]' });
  const replies = answer.list.find(({ commentId }) => commentId === talk.commentId)?.childComments;
  expect(replies?.at(-1)).toMatchObject({ content: '说得对', replyNickname: reply.nickname });
  expect(replies?.[0].isLiked).toBe(!reply.isLiked);
  expect((await fetchArticleDetail({ articleId })).commentCount).toBe(commentCount + 2);

  const images = JSON.stringify(['uploads/nowhere.png']);
  await expect(publishComment({ articleId, content: '看图', images })).rejects.toThrow(
    '图片不存在',
  );
});

test('who has no login as a user can read, and the refusal of the rest ends no session', async () => {
  getRoleStorage('user').clearSession();
  const [{ commentId }] = (await fetchComments()).list;
  for (const refused of [
    likeArticle(articleId),
    shareArticle(articleId, 'native'),
    likeComment(commentId),
    publishComment({ articleId, content: '路过' }),
  ]) {
    await expect(refused).rejects.toMatchObject({
      status: 400,
      message: expect.stringContaining('请先登录用户版'),
    });
  }
});
