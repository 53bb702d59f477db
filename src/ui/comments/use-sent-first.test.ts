/*
 * Plays a like and a refresh that overlap, with a small server made of two variables. `isLiked` is
 * what the server would answer, and it changes only when the test calls `endLike`.
 */
import { act, renderHook } from '@testing-library/react';
import type { Comment } from '@/services/api/comment';
import { useComments } from './use-comments';

const comment = (isLiked: boolean) =>
  ({
    commentId: '1',
    isLiked,
    likeCount: isLiked ? 1 : 0,
    childComments: [],
  }) as unknown as Comment;

test.each([
  ['arrives', true],
  ['fails', false],
])('a refresh asks only once a like on its way %s', async (_name, arrives) => {
  let isLiked = false;
  let endLike = () => {};
  const { result } = renderHook(() =>
    useComments({
      fetchPage: async () => ({ list: [comment(isLiked)], total: 1 }),
      likeComment: () =>
        new Promise((succeed, fail) => {
          endLike = () => {
            isLiked = arrives;
            arrives ? succeed(undefined) : fail(new Error('没有网络'));
          };
        }),
    }),
  );
  const shown = () => result.current.list.items[0]?.isLiked;
  await act(async () => {});
  expect(shown()).toBe(false);

  await act(async () => result.current.like('1'));
  await act(async () => void result.current.refresh());
  // The server still says false here, so a refresh that had not waited would have taken the like
  // off.
  expect(shown()).toBe(true);
  // Settles the like, and with it lets the waiting refresh ask.
  await act(async () => endLike());
  expect(shown()).toBe(arrives);
});
