/*
 * Runs the comments hook against a mocked API and checks paging, refreshing and liking. Small
 * helpers build rows whose ids are plain numbers, so that overlaps between pages are easy to see.
 * Each answer is queued for one call only, so a test must queue it before the step that fetches.
 */
import { act, renderHook } from '@testing-library/react';
import {
  type ArticleComment,
  type ArticleReply,
  fetchArticleCommentList,
  likeComment,
} from '@/services/api/article-comment';
import { holdNextCall } from '@/test/hold-next-call';
import { useArticleComments } from './use-article-comments';

jest.mock('@/services/api/article-comment');

const reply = (commentId: string) => ({ commentId, isLiked: false, likeCount: 3 }) as ArticleReply;
const row = (commentId: string, replies: string[] = []): ArticleComment => ({
  ...reply(commentId),
  childComments: replies.map(reply),
});
/**
 * Ids count up from `from`: rows(19, 7) gives '19' to '25'.
 */
const rows = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => row(`${from + index}`));
const answer = (list: ArticleComment[], total: number) =>
  jest.mocked(fetchArticleCommentList).mockResolvedValueOnce({ list, total });

async function openComments(list: ArticleComment[], total: number) {
  answer(list, total);
  const { result } = renderHook(() => useArticleComments('42', '7'));
  // The empty async act lets the first page arrive before a test goes on.
  await act(async () => {});
  return result;
}

beforeEach(() => jest.resetAllMocks());

test('a full page may have another one, and a failed one is asked for again', async () => {
  // 20 rows fill the page, which is why the hook expects another one.
  const comments = await openComments(rows(0, 20), 25);
  jest.mocked(fetchArticleCommentList).mockRejectedValueOnce(new Error('没有网络'));
  await act(() => comments.current.list.loadMore());
  expect(comments.current).toMatchObject({ total: 25, list: { hasMore: true, moreFailed: true } });

  // A new comment has pushed the last one to the next page.
  answer(rows(19, 7), 26);
  await act(() => comments.current.list.loadMore());
  const query = { articleId: '42', userId: '7', pageNum: 2, pageSize: 20 };
  expect(fetchArticleCommentList).toHaveBeenLastCalledWith(query);
  // Seven rows are fewer than 20, so the list ends here.
  expect(comments.current).toMatchObject({ total: 26, list: { hasMore: false } });
  // Row '19' came on both pages but stands once: 20 + 7 - 1 = 26 rows.
  expect(comments.current.list.items).toEqual(rows(0, 26));
});

test('a refresh takes the place of a page that is still on its way', async () => {
  const comments = await openComments(rows(0, 20), 25);
  const finishMore = holdNextCall(jest.mocked(fetchArticleCommentList));
  let more: Promise<unknown> | undefined;
  act(() => {
    more = comments.current.list.loadMore();
  });
  // Queued while page 2 is still held back, so the refresh gets these rows first.
  answer(rows(100, 20), 26);
  expect(await act(() => comments.current.refresh())).toBe(true);
  await act(async () => {
    // The late page 2 belongs to the old list: neither its rows nor its total of 25 may show up.
    finishMore({ list: rows(20, 5), total: 25 });
    await more;
  });
  expect(comments.current.total).toBe(26);
  expect(comments.current.list.items).toEqual(rows(100, 20));
});

test('a like shows at once, and only where it was given', async () => {
  const comments = await openComments([row('1', ['2', '3']), row('4')], 2);
  // Flattens comments and replies into one signed number each, positive when liked: an untouched
  // row reads -3, a liked one 4.
  const likes = () =>
    comments.current.list.items
      .flatMap((comment) => [comment, ...comment.childComments])
      .map(({ isLiked, likeCount }) => (isLiked ? likeCount : -likeCount));
  // Every like request fails here, so the numbers below also show that a failure takes nothing
  // back by itself.
  jest.mocked(likeComment).mockRejectedValue(new Error('没有网络'));

  await act(async () => comments.current.like('3'));
  expect(likes()).toEqual([-3, -3, 4, -3]);
  await act(async () => comments.current.like('4'));
  await act(async () => comments.current.like('3'));
  expect(likes()).toEqual([-3, -3, -3, 4]);
  // Taking a like back sends the same call as giving it, hence '3' twice.
  expect(jest.mocked(likeComment).mock.calls).toEqual([['3'], ['4'], ['3']]);
});
