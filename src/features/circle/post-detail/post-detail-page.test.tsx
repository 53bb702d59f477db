/*
 * Runs the whole post page through its route with the API mocked, and checks what is on the
 * screen, which calls went out and which toasts came. Before each test the answers are set to a
 * loaded post, no comments and likes that succeed; a test then replaces an answer just ahead of
 * the step that needs it.
 */
import { act, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { Text } from 'react-native';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { registerToastHandler } from '@/core/toast';
import type { Comment } from '@/services/api/comment';
import { fetchPilotPublicHomepage } from '@/services/api/pilot-homepage';
import {
  favoritePost,
  fetchCommentList,
  fetchPostDetail,
  likePost,
  type PublishPost,
  publishComment,
} from '@/services/api/publish';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, type } from '@/test/press';
import { PostDetailPage } from './post-detail-page';

// Jest lifts these calls above the imports, so the page already gets the mocked modules when it is
// loaded.
jest.mock('@/services/api/publish');
jest.mock('@/services/api/pilot-homepage');
// A plain function rather than a jest.fn, so resetAllMocks leaves the viewer in place.
jest.mock('@/session', () => ({ getCurrentUserInfo: () => ({ userId: 'me' }) }));

/**
 * The numbers are picked for how they read: 12345 is ¥123 as a price and 1.2万 as views, and one
 * like on top of 9999 turns the count into 1.0万.
 */
const POST: PublishPost = {
  ...{ postId: '7', title: '收工', mediaType: 0, price: 12_345, viewCount: 12_345 },
  ...{ isLiked: false, likeCount: 9999, isFavorited: true, favoriteCount: 1, commentCount: 0 },
  author: { userId: '42', nickname: '老许', avatarUrl: 'a.png' },
};
const fetchHomepage = jest.mocked(fetchPilotPublicHomepage);
const toasts: string[] = [];
/**
 * queryByText throws when several elements match, so a text asked for here may stand on the screen
 * only once.
 */
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;

/**
 * Prints the id from the route, so a test can see whose homepage was opened.
 */
function Homepage() {
  return <Text>{`主页${useRouteParams<'/profile/intro'>().id}`}</Text>;
}
/**
 * The async act lets answers that are already resolved arrive and be drawn before the test looks.
 */
const open = () =>
  act(async () =>
    openRoutes('/circle/post-detail?postId=7', {
      './circle/post-detail.tsx': PostDetailPage,
      './profile/intro.tsx': Homepage,
    }),
  );

// The reset also removes the answers of the mocks, so they are set anew after it. The toast list
// is emptied in place because the handler and the tests share that one array.
beforeEach(() => {
  jest.resetAllMocks();
  toasts.length = 0;
  registerToastHandler(({ title, message }) => toasts.push([title, message].join(' ').trim()));
  jest.mocked(fetchPostDetail).mockResolvedValue(POST);
  jest.mocked(fetchCommentList).mockResolvedValue({ list: [], total: 0 });
  for (const call of [likePost, favoritePost]) jest.mocked(call).mockResolvedValue({} as never);
});

// The post starts as not liked but kept once, so the first press adds a like and the second takes
// the keep away, down to 0.
test('likes and keeps show at once, and one that fails is taken back', async () => {
  await open();
  expect(isShown('¥123') && isShown(/1\.2万 浏览/)).toBe(true);
  await press('点赞，9999');
  await press('取消收藏，1');
  expect(isShown('1.0万')).toBe(true);
  expect(screen.getByRole('button', { name: '收藏，0' })).toBeTruthy();
  expect([jest.mocked(likePost).mock.calls, jest.mocked(favoritePost).mock.calls]).toEqual([
    [['7']],
    [['7']],
  ]);

  // Fetching the post fails as well, so the old count cannot come from a fresh answer: the page
  // has to take its own change back. Only the refused keep may raise a toast.
  jest.mocked(favoritePost).mockRejectedValue(new ApiError(0, '网络异常'));
  jest.mocked(fetchPostDetail).mockRejectedValue(new ApiError(0, '网络异常'));
  await press('收藏，0');
  expect(toasts).toEqual(['网络异常']);
  expect(screen.getByRole('button', { name: '收藏，0' })).toBeTruthy();
});

test('a comment counts, and brings the comments anew', async () => {
  await open();
  type('评论', '辛苦了');
  // The mock has to note both changes itself; they are what makes the page fetch the post and the
  // comments a second time.
  jest.mocked(publishComment).mockImplementation(async () => {
    for (const subject of ['posts', 'comments'] as const) noteChange(subject);
  });
  // Set after the page has opened, so the first fetch still saw 0 comments and the next one sees
  // 1.
  jest.mocked(fetchPostDetail).mockResolvedValue({ ...POST, commentCount: 1 });
  await press('发送');
  expect(publishComment).toHaveBeenCalledWith(
    expect.objectContaining({ postId: '7', content: '辛苦了', images: '[]' }),
  );
  expect(isShown('评论 1')).toBe(true);
  expect(fetchCommentList).toHaveBeenCalledTimes(2);
  expect(toasts).toEqual(['评论成功']);
});

test('a new answer shows, also where the others are folded away', async () => {
  const comment = (commentId: string, childComments: Comment[] = []): Comment => ({
    ...{ commentId, userId: '', nickname: '', avatarUrl: '', replyNickname: '' },
    ...{ content: `话${commentId}`, images: '', createdAt: '', isLiked: false, likeCount: 0 },
    ...{ replyCount: 0, childComments },
  });
  // Answer 3 is in view at first and 4 is folded away. The mocked list stays the same after
  // sending, so 4 can only appear because the fold opens.
  const list = [comment('1', [comment('2'), comment('3'), comment('4')])];
  jest.mocked(fetchCommentList).mockResolvedValue({ list, total: 1 });
  await open();
  expect([isShown('话3'), isShown('话4')]).toEqual([true, false]);
  await press('回复');
  type('评论', '辛苦了');
  await press('发送');
  expect(isShown('话4')).toBe(true);
});

test('a portrait leads to the homepage of a pilot, and says so where there is none', async () => {
  await open();
  // Each pair holds the server's message and the toast it becomes. The first two have a wording of
  // their own; any other message is shown behind a general title, as in the third.
  const failures = [
    ['飞手资料尚未通过审核', '该作者尚未通过飞手认证'],
    ['用户不存在', '作者的飞手主页暂不可用'],
    ['网络异常', '查看飞手主页失败 网络异常'],
  ];
  for (const [message] of failures) {
    fetchHomepage.mockRejectedValueOnce(new ApiError(400, message));
    await press('查看老许的主页');
  }
  expect(toasts).toEqual(failures.map(([, toast]) => toast));

  // Forgets the three failed calls, so the count below covers only the two presses that follow.
  fetchHomepage.mockClear();
  const finish = holdNextCall(fetchHomepage);
  await press('查看老许的主页');
  // The request is still held open, so this press must not start another.
  await press('查看老许的主页');
  await act(async () =>
    finish({ userId: '42' } as Awaited<ReturnType<typeof fetchPilotPublicHomepage>>),
  );
  expect(fetchHomepage).toHaveBeenCalledTimes(1);
  expect(isShown('主页42')).toBe(true);

  // From there the post can be opened once more, and liked.
  jest.mocked(fetchPostDetail).mockResolvedValue({ ...POST, isLiked: true, likeCount: 1 });
  // The post changes while the homepage lies over it, and going back has to show the new like.
  noteChange('posts');
  await act(async () => router.back());
  expect(screen.getByRole('button', { name: '取消点赞，1' })).toBeTruthy();
});

test('without the post people can still talk, and another try brings it', async () => {
  // Fails once only; the retry gets the answer set before each test.
  jest.mocked(fetchPostDetail).mockRejectedValueOnce(new ApiError(400, '动态不存在或已删除'));
  await open();
  expect(toasts).toEqual(['加载失败 请返回重试']);
  expect(isShown('动态不存在或已删除')).toBe(true);
  for (const name of ['举报', /^点赞/]) expect(screen.queryByRole('button', { name })).toBeNull();
  await press('重试');
  expect(isShown('收工')).toBe(true);
  expect(screen.getByRole('button', { name: /^点赞/ })).toBeTruthy();
});
