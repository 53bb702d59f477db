/*
 * Opens the article page through its real route with the API, the alert and the session mocked,
 * and plays through what a reader can do there. The comment composer is replaced by a stub that
 * keeps its props, so tests call its callbacks directly instead of typing. Default answers are set
 * before each test; single tests override them, mostly for one call, or hold an answer back to
 * check what shows in between.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router } from 'expo-router';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { noteChange } from '@/core/changes';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { getRoleStorage } from '@/core/storage';
import { registerToastHandler } from '@/core/toast';
import { lazyScreen } from '@/features/app-shell/lazy-screens/lazy-screen';
import { showAlert } from '@/platform/alert';
import {
  fetchArticleDetail,
  likeArticle,
  type NewsArticle,
  shareArticle,
} from '@/services/api/article';
import {
  fetchArticleCommentList,
  likeComment,
  publishComment,
} from '@/services/api/article-comment';
import type { Comment } from '@/services/api/comment';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, pressText } from '@/test/press';
import type { CommentComposer } from '@/ui/comments/comment-composer';

type ComposerProps = ComponentProps<typeof CommentComposer>;

/**
 * The `mock` prefix is what allows the hoisted jest.mock factory to use this variable. It holds
 * the props of the composer's latest render.
 */
let mockComposer: ComposerProps;

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/services/api/article');
jest.mock('@/services/api/article-comment');
// The user id stays 'me' even when a test clears the session, since the login itself is read from
// the role storage. As this id is never missing, the page doesn't need its fallback here.
jest.mock('@/session', () => ({ getRoleUserInfo: () => ({ userId: 'me' }) }));
jest.mock('@/ui/comments/comment-composer', () => ({
  CommentComposer(props: ComposerProps) {
    mockComposer = props;
    // The nickname as text makes a begun reply visible to the tests.
    return props.replyTarget ? `写给${props.replyTarget.nickname}` : null;
  },
}));

const fetchDetail = jest.mocked(fetchArticleDetail);
const fetchComments = jest.mocked(fetchArticleCommentList);
const toasts: string[] = [];
const isShown = (text: string) => screen.queryByText(text) !== null;

const toArticle = (articleId: string) =>
  ({
    articleId,
    title: `文章${articleId}`,
    content: `<p>正文${articleId}</p>`,
    createdAt: '',
    viewCount: 12345,
    isLiked: false,
    likeCount: 8,
    commentCount: 0,
  }) as NewsArticle;
/**
 * The user id doubles as comment id, so people in one list need different ids.
 */
function toComment(userId: string, nickname: string) {
  const comment: Partial<Comment> = {
    commentId: userId,
    userId,
    nickname,
    content: '好',
    images: '',
    createdAt: '',
    childComments: [],
  };
  return comment as Comment;
}

const openArticle = () =>
  act(async () =>
    openRoutes('/news/7', {
      './news/[id].tsx': lazyScreen('news', 'NewsDetailPage'),
      './profile/content-report.tsx': function Report() {
        const { targetUserId, nickname } = useRouteParams<'/profile/content-report'>();
        return <Text>{`举报${targetUserId}：${nickname}`}</Text>;
      },
    }),
  );

beforeEach(() => {
  jest.clearAllMocks();
  getRoleStorage('user').setSession({ token: 'token' });
  // Emptied rather than replaced, as the constant array is shared by the handler and the tests.
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
  fetchDetail.mockImplementation(async ({ articleId }) => toArticle(articleId));
  fetchComments.mockResolvedValue({ list: [], total: 0 });
  jest.mocked(likeArticle).mockResolvedValue({} as never);
  // Reporting a share fails by default, and the page must bear that without a word.
  jest.mocked(shareArticle).mockRejectedValue(new Error());
});

test('each press of the like counts at once, and whatever ends the sheet is a share', async () => {
  await openArticle();
  expect(fetchDetail.mock.calls).toEqual([[{ articleId: '7', userId: 'me' }]]);
  await press('点赞，8');
  await press('取消点赞，9');
  // The count went from 8 to 9 and back to 8, with one request for each press.
  expect(screen.getByRole('button', { name: '点赞，8' })).toBeTruthy();
  expect(jest.mocked(likeArticle).mock.calls).toEqual([['7'], ['7']]);

  // An AbortError is how the browser tells that the share sheet was dismissed; it counts as a
  // share all the same.
  Object.assign(navigator, { share: () => Promise.reject(new DOMException('', 'AbortError')) });
  await press('分享');
  await press('分享');
  // Two presses leave a single share on record, because sharing runs through the navigation guard.
  expect(jest.mocked(shareArticle).mock.calls).toEqual([['7', 'native']]);
});

test('without a login as a user a reader is asked for it, and nothing is sent', async () => {
  getRoleStorage('user').clearSession();
  fetchComments.mockResolvedValue({ list: [toComment('42', '老许')], total: 1 });
  Object.assign(navigator, { share: async () => {} });
  await openArticle();
  // Sharing itself needs no login and raises no alert, but without one the server isn't told, as
  // the last line of the test checks.
  await press('分享');
  for (const attempt of [
    () => press('点赞，8'),
    () => press(/^点赞/),
    async () => mockComposer.mayPublish?.(),
  ]) {
    // Cleared each time, so that every attempt has to bring exactly one alert of its own.
    jest.mocked(showAlert).mockClear();
    await attempt();
    expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(['请先登录用户版']);
  }
  // The login is asked for before anything changes, so the count is still 8.
  expect(screen.getByRole('button', { name: '点赞，8' })).toBeTruthy();
  for (const call of [likeArticle, likeComment, shareArticle]) expect(call).not.toHaveBeenCalled();
});

test('comments show while the article still loads', async () => {
  fetchComments.mockResolvedValue({ list: [toComment('42', '老许')], total: 1 });
  // Holds the article back while the comments are answered at once.
  const finish = holdNextCall(fetchDetail);
  await openArticle();
  expect(isShown('老许')).toBe(true);
  await act(async () => finish(toArticle('7')));
  // The title is expected twice, the navigation bar being one of its places.
  expect([isShown('老许'), screen.getAllByText('文章7').length]).toEqual([true, 2]);
});

test('the text only grows, as it says itself', async () => {
  await openArticle();
  const frame = screen.getByTitle<HTMLIFrameElement>('图文介绍');
  const heights = [100, 500, 300, 800].map((value) => {
    const data = JSON.stringify({ type: 'height', value });
    // A message made by hand has no source unless it is given, and here it has to come from the
    // frame's own window.
    const source = frame.contentWindow;
    act(() => void window.dispatchEvent(new MessageEvent('message', { data, source })));
    return frame.parentElement?.style.height;
  });
  // 100 leaves the box at 200px, and 300 after 500 changes nothing; only larger values move it.
  expect(heights).toEqual(['200px', '500px', '500px', '800px']);
});

test('a new comment counts, and brings the comments anew', async () => {
  await openArticle();
  expect(isShown('留言')).toBe(true);
  // Publishing also notes a change of the comments, as a second reason to load them again.
  jest.mocked(publishComment).mockImplementation(async () => noteChange('comments'));
  await act(async () => {
    await mockComposer.publish({ content: '好' });
    await mockComposer.onPublished();
  });
  // The mocked list still answers a total of 0, while publishing raises the article's own count
  // from 0 to 1.
  expect(isShown('留言 1')).toBe(true);
  // One load on opening and one after publishing: the noted change and `onPublished` together must
  // not cause two.
  expect(fetchComments.mock.calls.map(([{ pageNum }]) => pageNum)).toEqual([1, 1]);
});

test('without the article people can still talk, and report each other but not themselves', async () => {
  fetchDetail.mockRejectedValue(new Error());
  // Three cases for a report: the reader's own comment, an author with a blank id, and one with a
  // blank nickname.
  const list = [toComment('me', '我'), toComment(' ', '无名'), toComment('42', ' ')];
  fetchComments.mockResolvedValue({ list, total: 3 });
  await openArticle();
  expect(isShown('资讯详情')).toBe(true);
  for (const position of [0, 1]) await pressText('举报', position);
  // The first toast is the failed article; the other two answer the reports at positions 0 and 1,
  // neither of which opens the report page.
  expect(toasts).toEqual(['加载失败', '不能举报自己', '无法举报']);
  fetchDetail.mockResolvedValue(toArticle('7'));
  await press('重试');
  expect(screen.getAllByText('文章7')).toHaveLength(2);
  await pressText('举报', 2);
  // The blank nickname is replaced by the user id, so 42 stands on both sides.
  expect(isShown('举报42：42')).toBe(true);
});

test('another try brings the comments too, and a pull without them has failed', async () => {
  for (const call of [fetchDetail, fetchComments]) call.mockRejectedValueOnce(new Error());
  await openArticle();
  // When both loads fail, the article's failure speaks for the page and the comments add no
  // message of their own.
  expect(isShown('留言加载失败，点击重试')).toBe(false);
  fetchComments.mockResolvedValueOnce({ list: [toComment('42', '老许')], total: 1 });
  await press('重试');
  expect(isShown('回复')).toBe(true);

  // Only the comments fail this time, the article answers as usual, and yet the pull counts as
  // failed.
  fetchComments.mockRejectedValueOnce(new Error());
  const heading = screen.getByText('留言');
  fireEvent.mouseDown(heading, { clientY: 100 });
  // A short move followed by a long one, with the button held, makes the pull: 150 in all from
  // where it began.
  for (const clientY of [110, 250]) fireEvent.mouseMove(heading, { clientY, buttons: 1 });
  await act(async () => {});
  fireEvent.mouseUp(heading);
  expect(await screen.findByText('刷新失败')).toBeTruthy();
});

test('a link to another article shows that one alone, and takes no begun reply along', async () => {
  fetchComments.mockResolvedValueOnce({ list: [toComment('42', '老许')], total: 1 });
  await openArticle();
  await pressText('回复');
  expect(isShown('写给老许')).toBe(true);

  // Holds the answer for article 8, so that the reader can move on to 9 before it arrives.
  const answer = holdNextCall(fetchDetail);
  await act(async () => router.dismissTo('/news/8'));
  expect(isShown('写给老许')).toBe(false);
  await act(async () => router.dismissTo('/news/9'));
  // The answer for 8 comes when 9 is already open and must not take its place.
  await act(async () => answer(toArticle('8')));
  expect([isShown('文章8'), screen.getAllByText('文章9').length]).toEqual([false, 2]);
});
