/*
 * Runs `useComments` against a mocked server: paging, a refresh that overtakes a page, and likes
 * that show before they are confirmed. `openComments` renders the hook with its first page, and
 * the tests then set up an answer before the call that takes it. What counts is the list the hook
 * shows afterwards and how often the server was asked.
 */
import { act, renderHook } from '@testing-library/react';
import { ApiError } from '@/core/http';
import type { Comment, CommentReply } from '@/services/api/comment';
import { holdNextCall } from '@/test/hold-next-call';
import { useComments } from './use-comments';

const fetchPage = jest.fn<Promise<{ list: Comment[]; total: number }>, [object]>();
const likeComment = jest.fn<Promise<unknown>, [string]>();

const reply = (commentId: string) => ({ commentId, isLiked: false, likeCount: 3 }) as CommentReply;
const row = (commentId: string, replies: string[] = []): Comment => ({
  ...reply(commentId),
  childComments: replies.map(reply),
});
const rows = (from: number, count: number) =>
  Array.from({ length: count }, (_, index) => row(`${from + index}`));
const answer = (list: Comment[], total: number) => fetchPage.mockResolvedValueOnce({ list, total });

async function openComments(list: Comment[], total: number) {
  answer(list, total);
  const { result } = renderHook(() => useComments({ fetchPage, likeComment }));
  // Lets the first page arrive before the test looks at the list.
  await act(async () => {});
  return result;
}

// Also drops answers that are still queued, so that none leaks into the next test.
beforeEach(() => jest.resetAllMocks());

test('a full page may have another one, and a failed one is asked for again', async () => {
  const comments = await openComments(rows(0, 20), 25);
  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  await act(() => comments.current.list.loadMore());
  expect(comments.current).toMatchObject({
    total: 25,
    list: { hasMore: true, moreError: expect.any(String) },
  });

  // A new comment has pushed the last one to the next page.
  answer(rows(19, 7), 26);
  // The failed load did not use up its number, so page 2 is asked for again. It brings 19 to 25,
  // of which 19 is there already: 20 + 7 - 1 makes 26.
  await act(() => comments.current.list.loadMore());
  expect(fetchPage).toHaveBeenLastCalledWith({ pageNum: 2, pageSize: 20 });
  expect(comments.current).toMatchObject({ total: 26, list: { hasMore: false } });
  expect(comments.current.list.items).toEqual(rows(0, 26));
});

test('a refresh takes the place of a page that is still on its way', async () => {
  const comments = await openComments(rows(0, 20), 25);
  const finishMore = holdNextCall(fetchPage);
  let more: Promise<unknown> | undefined;
  act(() => {
    // Kept and not awaited, as it cannot end before `finishMore` is called.
    more = comments.current.list.loadMore();
  });
  answer(rows(100, 20), 26);
  expect(await act(() => comments.current.refresh())).toBe(true);
  // The old page comes in last, yet neither its rows nor its total of 25 may show.
  await act(async () => {
    finishMore({ list: rows(20, 5), total: 25 });
    await more;
  });
  expect(comments.current.total).toBe(26);
  expect(comments.current.list.items).toEqual(rows(100, 20));
});

test('a like shows at once, only where it was given, and goes when it fails', async () => {
  const comments = await openComments([row('1', ['2', '3']), row('4')], 2);
  // One number for each comment and reply, in the order 1, 2, 3, 4, positive when liked. All start
  // at -3, and a like turns -3 into 4.
  const likes = () =>
    comments.current.list.items
      .flatMap((comment) => [comment, ...comment.childComments])
      .map(({ isLiked, likeCount }) => (isLiked ? likeCount : -likeCount));
  likeComment.mockResolvedValue({});

  await act(async () => comments.current.like('3'));
  expect(likes()).toEqual([-3, -3, 4, -3]);
  await act(async () => comments.current.like('4'));
  await act(async () => comments.current.like('3'));
  expect(likes()).toEqual([-3, -3, -3, 4]);
  expect(likeComment.mock.calls).toEqual([['3'], ['4'], ['3']]);

  // A clear refusal: the last number drops from 4 to -3 and is put back to 4, without another
  // fetch.
  likeComment.mockRejectedValue(new ApiError(400, '留言已被删除'));
  await act(async () => comments.current.like('4'));
  expect(likes()).toEqual([-3, -3, -3, 4]);
  expect(fetchPage).toHaveBeenCalledTimes(1);

  // It may have arrived, though no answer came back.
  likeComment.mockRejectedValue(new ApiError(0, '网络异常'));
  answer([{ ...row('1'), isLiked: true }, row('4')], 2);
  await act(async () => comments.current.like('1'));
  expect(likes()).toEqual([3, -3]);
});

test.each([
  ['arrives', true],
  ['fails', false],
])('a refresh asks only once a like on its way %s', async (_name, arrives) => {
  const comments = await openComments([row('1')], 1);
  const endLike = holdNextCall(likeComment);
  act(() => comments.current.like('1'));
  // `void` keeps `act` from waiting for the refresh, which itself waits for the like.
  await act(async () => void comments.current.refresh());
  expect(fetchPage).toHaveBeenCalledTimes(1);
  expect(comments.current.list.items[0].isLiked).toBe(true);

  // Queued before the like ends, since that end sets off the fetch.
  answer([{ ...row('1'), isLiked: arrives }], 1);
  await act(async () => endLike(arrives ? undefined : Promise.reject(new Error('没有网络'))));
  expect(comments.current.list.items[0].isLiked).toBe(arrives);
});
