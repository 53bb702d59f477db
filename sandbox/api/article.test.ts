/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import { getRoleStorage } from '@/core/storage';
import {
  type ArticleType,
  fetchArticleDetail,
  fetchArticleList,
  likeArticle,
  shareArticle,
} from '@/services/api/article';
import {
  fetchArticleCommentList,
  likeComment,
  publishComment,
} from '@/services/api/article-comment';
import type { Sandbox } from '../server';
import { connectApp } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { withReplies } from '../world/comments/comments';

let sandbox: Sandbox;
let articleId: string;
let userId: string;

// Each test gets its own sandbox, as views, likes and comments from one would upset the counts of
// another.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
  articleId = String(sandbox.world.articles[0].id);
  userId = String(sandbox.world.ready.user.id);
});

afterEach(() => sandbox.close());

const fetchComments = () =>
  fetchArticleCommentList({ articleId, userId, pageNum: 1, pageSize: 20 });

/**
 * Page 1 tells the total and the loop fetches the rest: a total of 23 makes three pages, so 2 and
 * 3 follow.
 */
async function fetchAll(articleType?: ArticleType) {
  const fetchPage = (pageNum: number) => fetchArticleList({ articleType, pageNum, pageSize: 10 });
  const { list: articles, total = 0 } = await fetchPage(1);
  for (let pageNum = 2; pageNum <= Math.ceil(total / 10); pageNum += 1) {
    articles.push(...(await fetchPage(pageNum)).list);
  }
  expect(articles).toHaveLength(total);
  return articles;
}

test('articles come in pages, newest first, and each belongs to one category', async () => {
  const articles = await fetchAll();
  const times = articles.map(({ createdAt }) => createdAt);
  // Sorted as text, which is the order of time only while createdAt keeps a format that sorts that
  // way.
  expect(times).toEqual([...times].sort().reverse());

  const types = ['industry', 'policy', 'event', 'project'] as const;
  // map() also passes an index and the array, which fetchAll() ignores.
  const sorted = (await Promise.all(types.map(fetchAll))).flat();
  const idsOf = (list: typeof articles) => list.map((article) => article.articleId).sort();
  // An article without a category would be missing on the left, and one in two categories would be
  // there twice.
  expect(idsOf(sorted)).toEqual(idsOf(articles));
});

test('whatever articles and comments name as a picture is there', async () => {
  const texts = sandbox.world.articles.flatMap(({ coverImage, content, comments }) => [
    coverImage,
    content,
    ...withReplies(comments).map(({ images }) => images),
  ]);
  // Joined into one text, the keys can be found wherever they stand: alone, inside an article's
  // content or in a list of pictures.
  const keys = new Set(texts.join().match(/[\w/-]+\.svg/g));
  // Without a match the set is empty, and the loop below would pass without checking anything.
  expect(keys.size).toBeGreaterThan(0);
  for (const key of keys) await request(`/images/${key}`);
});

test('a like goes both ways, and only its own person sees it as theirs', async () => {
  const detail = (viewer?: string) => fetchArticleDetail({ articleId, userId: viewer });
  const before = await detail(userId);
  await likeArticle(articleId);
  const after = await detail(userId);
  // The article may start out liked or not, so the checks compare with the state before instead of
  // fixed values.
  expect(after.isLiked).toBe(!before.isLiked);
  expect(after.likeCount - before.likeCount).toBe(after.isLiked ? 1 : -1);
  expect((await detail()).isLiked).toBe(false);
  await likeArticle(articleId);
  // The first detail call already counted itself, and three more have followed, this one included:
  // hence + 3.
  expect(await detail(userId)).toMatchObject({
    isLiked: before.isLiked,
    likeCount: before.likeCount,
    viewCount: before.viewCount + 3,
  });
});

test('a comment comes first, and a reply at the end of its comment', async () => {
  const { commentCount } = await fetchArticleDetail({ articleId });
  const { list, total } = await fetchComments();
  expect(total).toBe(commentCount);
  // Two replies at least, so that the end of the list differs from the place right behind the
  // reply that is answered.
  const [{ commentId, childComments }] = list.filter((row) => row.childComments.length > 1);
  const [reply] = childComments;
  await publishComment({ articleId, content: '<b>红布条</b>' });
  // The parent is the comment itself even when a reply is answered; replyUserId tells whose reply
  // it was.
  const answer = { parentId: commentId, replyUserId: reply.userId };
  await publishComment({ articleId, content: '说得对', ...answer });
  await likeComment(reply.commentId);

  const after = await fetchComments();
  expect(after.total).toBe(total + 2);
  expect(after.list[0]).toMatchObject({ userId, content: '<b>红布条</b>', images: '[]' });
  const replies = after.list.find((row) => row.commentId === commentId)?.childComments;
  expect(replies?.at(-1)).toMatchObject({ content: '说得对', replyNickname: reply.nickname });
  // The like switches, so the result is the opposite of what the row said before.
  expect(replies?.[0].isLiked).toBe(!reply.isLiked);
  expect((await fetchArticleDetail({ articleId })).commentCount).toBe(commentCount + 2);
});

test('whoever has no login as a user can only read', async () => {
  // The list is an open endpoint and still answers after this, which is how the test gets a
  // commentId.
  getRoleStorage('user').clearSession();
  const [{ commentId }] = (await fetchComments()).list;
  // Functions rather than promises: each call starts when its turn comes, with its rejection
  // awaited at once.
  for (const call of [
    () => likeArticle(articleId),
    () => shareArticle(articleId, 'native'),
    () => likeComment(commentId),
    () => publishComment({ articleId, content: '路过' }),
  ]) {
    await expect(call()).rejects.toMatchObject({ status: 401 });
  }
});
