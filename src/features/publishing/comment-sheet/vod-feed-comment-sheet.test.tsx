/*
 * Tests the comment sheet through a small routed page, from the press that opens it to the calls
 * it makes. The publishing API and the session are mocked, while the change notes, the toasts'
 * entry point and the navigation are the real modules. Each test first sets what the list call
 * answers, then opens a sheet by its button and checks texts, toasts or calls. Shared state is
 * reset before each test, so their order doesn't matter.
 */
import { act, screen } from '@testing-library/react';
import { Stack } from 'expo-router';
import { useRef } from 'react';
import { Pressable, Text } from 'react-native';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { goBack } from '@/core/navigation/go-back';
import { registerToastHandler } from '@/core/toast';
import type { Comment } from '@/services/api/comment';
import { fetchCommentList, likeComment, publishComment } from '@/services/api/publish';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { settle, tap, type } from '@/test/press';
import { VodFeedCommentSheet, type VodFeedCommentSheetHandle } from './vod-feed-comment-sheet';

// Without a factory the API functions become automatic mocks that return undefined until a test
// gives them an answer.
jest.mock('@/services/api/publish');
// Replaces the whole session module; the sheet reads nothing but userModel.userId from it.
jest.mock('@/session', () => ({ userModel: { userId: 'me' } }));

/**
 * Builds a complete comment out of its id: comment('b') is written by user 'of b', called '人b',
 * and says '话b'. Fields in more come last and win over these.
 */
const comment = (commentId: string, more: Partial<Comment> = {}): Comment => ({
  ...{ commentId, userId: `of ${commentId}`, nickname: `人${commentId}`, avatarUrl: '' },
  ...{ content: `话${commentId}`, images: '', createdAt: '', replyNickname: '' },
  ...{ isLiked: false, likeCount: 0, replyCount: 0, childComments: [] },
  ...more,
});
const fetchList = jest.mocked(fetchCommentList);
const toasts: string[] = [];
const isShown = (text: string) => screen.queryByText(text) !== null;

/**
 * Opens the sheet through its ref, as a real page would. The count of 7 differs from the totals
 * that the tests let the list return, so a shown 7 can only come from the opener.
 */
function Page() {
  const sheet = useRef<VodFeedCommentSheetHandle>(null);
  return (
    <>
      {['1', '2'].map((postId) => (
        <Pressable
          key={postId}
          onPress={() => sheet.current?.open({ postId, commentCount: 7 })}
          role="button"
        >
          <Text>打开{postId}</Text>
        </Pressable>
      ))}
      <VodFeedCommentSheet ref={sheet} />
    </>
  );
}

// Timers are faked before the page is rendered, so that those set while mounting are under control
// too. The reset also removes answers left by an earlier test, including unused one-time ones. The
// toast array is emptied in place because the name is a constant.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
  await act(async () =>
    openRoutes('/', {
      './_layout.tsx': Stack,
      './index.tsx': Page,
      './profile/content-report.tsx': () => <Text>举报页</Text>,
    }),
  );
});

// The list of video 1 is held back until the sheet of video 2 is open and filled. Its late answer,
// with '话a' and a total of 2, must change neither the row '话b' nor the count of 1.
test('comments of one video never show under another', async () => {
  // Has to come before the press, as opening the sheet already asks for the list.
  const finish = holdNextCall(fetchList);
  await tap('打开1');
  expect(isShown('7条评论')).toBe(true);
  await tap('关闭');
  fetchList.mockResolvedValueOnce({ list: [comment('b')], total: 1 });
  await tap('打开2');
  await act(async () => finish({ list: [comment('a')], total: 2 }));
  expect([isShown('话a'), isShown('话b'), isShown('1条评论')]).toEqual([false, true, true]);
});

// Answers reply b, which lies below comment a: parentId must be 'a', the first-level comment,
// while replyUserId names the author of b. The typed text has spaces around it, and they must be
// gone from what is sent.
test('an answer goes below the first comment, and what was refused can be sent again', async () => {
  const reply = comment('b');
  const list = [comment('a', { replyCount: 5, childComments: [reply] })];
  fetchList.mockResolvedValue({ list, total: 6 });
  await tap('打开1');
  await act(async () => screen.getByText('展开 4 条评论').click());
  await act(async () => screen.getAllByText('回复')[1].click());
  expect(isShown('回复 @人b')).toBe(true);
  type('写评论', ' 说得对 ');
  // Just the first attempt is refused. The second meets the reset mock, which returns undefined,
  // and that counts as success because publish doesn't read the answer.
  jest.mocked(publishComment).mockRejectedValueOnce(new ApiError(400, '评论过于频繁'));
  await tap('发送');
  // After a refusal the reply target is still there, so the next press sends the same reply again.
  expect([toasts, isShown('回复 @人b')]).toEqual([['评论过于频繁'], true]);
  await tap('发送');
  expect(publishComment).toHaveBeenLastCalledWith(
    expect.objectContaining({ postId: '1', content: '说得对', parentId: 'a', replyUserId: 'of b' }),
  );
  expect(isShown('回复 @人b')).toBe(false);
});

// With no data at all the header falls back to the opener's 7, while the failure appears both as a
// toast and in place of the list.
test('a failed list hides no count', async () => {
  fetchList.mockRejectedValue(new Error());
  await tap('打开1');
  expect(toasts).toEqual(['评论加载失败']);
  expect([isShown('评论加载失败'), isShown('7条评论')]).toEqual([true, true]);
});

// The mock notes the change and then throws, like a server that took the comment but whose answer
// never came. The list loads again with the comment in it, yet the typed text stays, since the
// sheet can't tell for sure that the sending worked.
test('a comment whose answer was lost shows if it has arrived, before anybody sends it again', async () => {
  fetchList.mockResolvedValueOnce({ list: [], total: 0 });
  await tap('打开1');
  type('写评论', '话a');
  jest.mocked(publishComment).mockImplementationOnce(async () => {
    noteChange('comments');
    throw new ApiError(0, '网络异常');
  });
  // Set after the first load has used up its own answer, so this one serves the reload that the
  // noted change sets off.
  fetchList.mockResolvedValueOnce({ list: [comment('a')], total: 1 });
  await tap('发送');
  expect([toasts, isShown('话a')]).toEqual([['网络异常'], true]);
  expect(screen.getByLabelText<HTMLInputElement>('写评论').value).toBe('话a');
});

// Sending works but the reload fails. The field must be empty, and a notice has to say that the
// comment is out. Pressing the notice loads a list with a new load symbol, which ends the notice.
test('a comment that was sent is not written twice because its list did not load again', async () => {
  fetchList.mockResolvedValueOnce({ list: [comment('a')], total: 1 });
  await tap('打开1');
  type('写评论', '话b');
  jest.mocked(publishComment).mockImplementationOnce(async () => noteChange('comments'));
  fetchList.mockRejectedValueOnce(new Error());
  await tap('发送');
  expect(screen.getByLabelText<HTMLInputElement>('写评论').value).toBe('');
  fetchList.mockResolvedValueOnce({ list: [comment('b'), comment('a')], total: 2 });
  await tap('评论已发布，但列表加载失败，点击重试');
  expect([isShown('话b'), screen.queryByRole('alert')]).toEqual([true, null]);
});

// The report opens as a page, and the sheet has to step aside without being unmounted.
// Half-written text and unfolded replies live in its state, so finding both after going back
// proves that it stayed mounted.
test('the report of a comment lies in front, and afterwards the sheet is as it was', async () => {
  const list = [comment('a', { childComments: [comment('b')] })];
  fetchList.mockResolvedValue({ list, total: 1 });
  await tap('打开1');
  await act(async () => screen.getByText('展开 1 条评论').click());
  type('写评论', '写到一半');
  await act(async () => screen.getAllByText('举报')[1].click());
  expect([isShown('举报页'), isShown('1条评论')]).toEqual([true, false]);
  await act(async () => goBack());
  await settle();
  expect(screen.getByLabelText<HTMLInputElement>('写评论').value).toBe('写到一半');
  expect(isShown('话b')).toBe(true);
});

// The first answer is held back to show that the button stays at 0 meanwhile. Later the server
// answers false twice: the first takes 1 back to 0, the second meets a comment that isn't liked
// and must leave it at 0.
test('a like shows once the server has answered', async () => {
  fetchList.mockResolvedValue({ list: [comment('a')], total: 1 });
  await tap('打开1');
  const finish = holdNextCall(jest.mocked(likeComment));
  await tap('点赞，0');
  expect(screen.getByRole('button', { name: '点赞，0' })).toBeTruthy();
  await act(async () => finish({ isLiked: true }));
  expect(screen.getByRole('button', { name: '取消点赞，1' })).toBeTruthy();
  // Another device may have taken the like back first.
  jest.mocked(likeComment).mockResolvedValue({ isLiked: false });
  await tap('取消点赞，1');
  await tap('点赞，0');
  expect(screen.getByRole('button', { name: '点赞，0' })).toBeTruthy();
});
