/*
 * Opens the video page on a routed stack and checks what it shows and asks for while a person
 * swipes, pulls, taps and leaves. The APIs are mocked: answer queues replies of the video list in
 * the order of the asks, the first being the window around the post. Each player is replaced by a
 * text with its video's number and whether it plays, which players reads back.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import {
  fetchPostDetail,
  fetchPublishVideoList,
  incrementPostView,
  likePost,
  type PostVideoWindow,
  type PublishPost,
} from '@/services/api/publish';
import { fetchVodPlayAuth } from '@/services/api/vod';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { settle, tap } from '@/test/press';
import { VideoDetailPage } from './video-detail-page';

jest.mock('@/services/api/publish');
jest.mock('@/services/api/vod');
jest.mock('@/session', () => ({ userModel: { userId: 'me' } }));
jest.mock('@/features/publishing/player/vod-environment', () => ({
  ensureVodEnvInitialized: async () => {},
}));
// The factory runs while the imports load, when the constants below have no values yet; a function
// declaration is there already. Jest lets a factory use names of this file only if they begin with
// mock.
jest.mock('@/features/publishing/player/vod-player-view', () => ({
  VodPlayerView: MockPlayerView,
}));

/** Without a network no video loads. */
let mockIsOffline = false;

interface PlayerProps {
  active: boolean;
  isCovered: boolean;
  source: { vid: string };
  onError: (text: string) => void;
}

/** Tells which video it has, and whether that plays. */
function MockPlayerView({ active, isCovered, source, onError }: PlayerProps) {
  // Speaks up at mounting or for a new onError, so being online again does not by itself take a
  // failure away.
  useEffect(() => {
    if (mockIsOffline) onError('没有网络');
  }, [onError]);
  // The number comes out of the vid: v with 19 digits ending in 5 becomes 5播放 or 5准备.
  return <Text>{`${Number(source.vid.slice(1))}${active && !isCovered ? '播放' : '准备'}`}</Text>;
}

const PAGE_HEIGHT = 800;
Object.defineProperty(document.documentElement, 'clientHeight', { value: PAGE_HEIGHT });

/**
 * The default vid has 20 characters. Tests pass v1 or an empty one for a post whose video can't be
 * played.
 */
const post = (number: number, more: PublishPost = {}): PublishPost => ({
  postId: String(number),
  title: `视频${number}`,
  vodVid: `v${String(number).padStart(19, '0')}`,
  author: { userId: 'other', nickname: '老许', avatarUrl: '' },
  ...more,
});
const NOTHING: PostVideoWindow = {
  ...{ prevList: [], nextList: [], hasMorePrev: false, hasMoreNext: false },
};
const fetchVideos = jest.mocked(fetchPublishVideoList);
const answer = (more: Partial<PostVideoWindow>) =>
  fetchVideos.mockResolvedValueOnce({ ...NOTHING, ...more });

/** The videos that have players, and which one plays. */
const players = () => screen.queryAllByText(/播放|准备/).map(({ textContent }) => textContent);
const toasts: (string | undefined)[] = [];

const ReportPage = () => <Text>举报页</Text>;

async function open() {
  await act(async () =>
    openRoutes('/circle/video-detail?postId=5', {
      './_layout.tsx': Stack,
      './circle/video-detail.tsx': VideoDetailPage,
      './profile/content-report.tsx': ReportPage,
    }),
  );
  await act(async () => {});
}

/**
 * Climbs from the first player's text to the page placed by its top style, then three parents up
 * to what scrolls. It depends on that nesting and needs a player on the page.
 */
const scroller = () => {
  const pages = screen.getAllByText(/播放|准备/)[0].closest('[style*="top"]');
  const element = pages?.parentElement?.parentElement?.parentElement;
  if (!element) throw new Error('There are no pages');
  return element;
};

/** Moves by so many pages, as a finger does. */
const swipe = (pages: number) =>
  act(async () => {
    const element = scroller();
    element.scrollTop += pages * PAGE_HEIGHT;
    // Setting scrollTop in jsdom sends no event, so the page hears of the move only from here.
    fireEvent.scroll(element);
  });

beforeEach(() => {
  jest.useFakeTimers();
  // Also drops implementations and replies that a test left in the queue, so the defaults are set
  // anew below.
  jest.resetAllMocks();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
  jest
    .mocked(fetchVodPlayAuth)
    .mockImplementation(async (vid) => ({ vid, playAuthToken: `for ${vid}` }));
  jest.mocked(incrementPostView).mockResolvedValue({ viewCount: 9 });
});

// prevList starts with the nearest, so it is turned round: with 3 and 1 left out for their vids
// the list is 2, 4, 5, 6, 7, and 2 and 7 are too far off for a player.
test('opens at the post, with players for it and its neighbours alone', async () => {
  answer({
    prevList: [post(4), post(3, { vodVid: 'v1' }), post(2), post(1, { vodVid: '' })],
    current: post(5),
    nextList: [post(6), post(7)],
  });
  await open();
  expect(players()).toEqual(['4准备', '5播放', '6准备']);
});

test('videos that come in front move nobody away', async () => {
  answer({ current: post(5, { likeCount: 3 }), nextList: [post(6)], hasMorePrev: true });
  const finish = holdNextCall(fetchVideos);
  await open();
  expect(fetchVideos).toHaveBeenLastCalledWith(
    expect.objectContaining({ postId: '5', direction: 'prev', excludePostIds: ['5', '6'] }),
  );
  await swipe(1);
  expect(players()).toEqual(['5准备', '6播放']);
  await act(async () => finish({ ...NOTHING, prevList: [post(4), post(3)] }));
  expect(players()).toEqual(['5准备', '6播放']);
  // The page of 6 was at 1 * 800; with two more in front it is at 3 * 800, so the scroll place has
  // to move along with the items.
  expect(scroller().scrollTop).toBe(3 * PAGE_HEIGHT);
  await settle();
  await swipe(-2);
  expect(players()).toEqual(['3准备', '4播放', '5准备']);
});

test('a video that comes at both ends shows once', async () => {
  answer({ current: post(5), hasMorePrev: true, hasMoreNext: true });
  answer({ prevList: [post(6)] });
  answer({ nextList: [post(6)] });
  await open();
  // Whichever answer comes first brings 6; the other finds it in seen and drops it. Sorting leaves
  // open on which side it went.
  expect(players().sort()).toEqual(['5播放', '6准备']);
});

/** Tries to go on where there is no further video. */
const pull = () => act(async () => void fireEvent.touchMove(scroller(), { bubbles: false }));
const asked = () =>
  fetchVideos.mock.calls.slice(1).map(([{ postId, excludePostIds }]) => [postId, excludePostIds]);

test('whoever pulls at the end goes on, though the next page failed and the last video is gone', async () => {
  answer({ current: post(5), nextList: [post(6), post(7)], hasMoreNext: true });
  fetchVideos.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await open();
  await swipe(2);
  fetchVideos.mockRejectedValueOnce(new ApiError(400, '动态不存在'));
  answer({ nextList: [post(8)] });
  await pull();
  // The network error ends the first ask at once. On the pull, 7 is refused, and askBeside goes on
  // from place 0 to min(2 * 0 + 1, 2) = 1, which is 6.
  expect(asked().map(([postId]) => postId)).toEqual(['7', '7', '6']);
  expect(players()).toEqual(['6准备', '7播放', '8准备']);
});

test('pages without a video that can be played are passed over, but not for ever', async () => {
  answer({ current: post(5), hasMoreNext: true });
  for (const number of [6, 7, 8]) {
    answer({ nextList: [post(number, { vodVid: number === 7 ? '' : 'v1' })], hasMoreNext: true });
  }
  answer({ nextList: [post(9)], hasMoreNext: true });
  fetchVideos.mockResolvedValue({ ...NOTHING, hasMoreNext: true });
  await open();
  expect(players()).toEqual(['5播放', '9准备']);
  // Unplayable posts never become items, so the ask still starts from 5, but they join seen and
  // are excluded from then on.
  expect(asked().pop()).toEqual(['5', ['5', '6', '7', '8']]);
  await swipe(1);
  // Four asks found 9. From there five empty answers in a row end the search, and a pull starts
  // five more.
  expect(asked()).toHaveLength(4 + 5);
  await pull();
  expect(asked()).toHaveLength(4 + 5 + 5);
});

// 700 ms on 5 is short of the 800 needed, so 6 counts first, 5 on the return, and 6 not again.
test('a video that was watched for a moment counts once', async () => {
  answer({ current: post(5), nextList: [post(6)] });
  await open();
  await act(async () => void (await jest.advanceTimersByTimeAsync(700)));
  await swipe(1);
  await settle();
  await swipe(-1);
  await settle();
  await swipe(1);
  await settle();
  expect(jest.mocked(incrementPostView).mock.calls).toEqual([['6'], ['5']]);
});

// The second tap comes while the first request is held and sends none of its own; the refusal then
// leaves the count at 0.
test('a like shows at once, and a refused one goes without taking anything else along', async () => {
  answer({ current: post(5, { likeCount: 0 }) });
  await open();
  const finish = holdNextCall(jest.mocked(likePost));
  await tap('点赞，0');
  await tap('取消点赞，1');
  await act(async () => finish(Promise.reject(new ApiError(500, '系统繁忙'))));
  expect(screen.getByRole('button', { name: '点赞，0' })).toBeTruthy();
  expect([toasts, jest.mocked(likePost).mock.calls.length]).toEqual([['系统繁忙'], 1]);
});

test('a credential that comes late takes no like back', async () => {
  // Its own: those of other tests are kept.
  answer({ current: post(50, { likeCount: 0 }) });
  const finish = holdNextCall(jest.mocked(fetchVodPlayAuth));
  jest.mocked(likePost).mockResolvedValue({ isLiked: true, likeCount: 1 });
  await open();
  await tap('点赞，0');
  expect(players()).toEqual([]);
  expect(screen.getByText('正在加载视频…')).toBeTruthy();
  await act(async () => finish({ vid: post(50).vodVid ?? '', playAuthToken: 'late' }));
  expect(players()).toEqual(['50播放']);
  expect(screen.getByRole('button', { name: '取消点赞，1' })).toBeTruthy();
});

// Both 5 and its neighbour 6 have failed. Coming to one renews that one alone.
test('a video that failed gets another try from whoever comes to it', async () => {
  answer({ current: post(5), nextList: [post(6)] });
  mockIsOffline = true;
  await open();
  expect(screen.getAllByText('没有网络')).toHaveLength(2);
  mockIsOffline = false;
  await swipe(1);
  expect(screen.getAllByText('没有网络')).toHaveLength(1);
  await settle();
  await swipe(-1);
  expect(screen.queryByText('没有网络')).toBeNull();
});

test('a tap on a video without a credential asks for another one', async () => {
  answer({ current: post(51) });
  jest.mocked(fetchVodPlayAuth).mockRejectedValueOnce(new ApiError(500, '系统繁忙'));
  await open();
  expect(screen.getByText('系统繁忙')).toBeTruthy();
  await tap('点击重试');
  expect(players()).toEqual(['51播放']);
  expect(screen.queryByText('系统繁忙')).toBeNull();
});

test('nothing plays behind the report of an author', async () => {
  answer({ current: post(5) });
  await open();
  await tap('举报');
  expect(screen.getByText('举报页')).toBeTruthy();
  // The page stays mounted under the report, so its player is still there but must be at rest.
  expect(players()).toEqual(['5准备']);
});

test('whoever comes back sees the newest likes, unless they have liked meanwhile', async () => {
  answer({ current: post(5, { likeCount: 3 }) });
  await open();
  const comeBack = async () => {
    await tap('举报');
    noteChange('posts');
    const finish = holdNextCall(jest.mocked(fetchPostDetail));
    await act(async () => router.back());
    await settle();
    return (likeCount: number) => act(async () => finish(post(5, { likeCount })));
  };
  const finishFirst = await comeBack();
  await finishFirst(7);
  expect(screen.getByLabelText('点赞，7')).toBeTruthy();

  const finishSecond = await comeBack();
  jest.mocked(likePost).mockResolvedValue({ isLiked: true, likeCount: 8 });
  await tap('点赞，7');
  // This answer was asked for before the like, so its 7 must not replace the 8.
  await finishSecond(7);
  expect(screen.getByLabelText('取消点赞，8')).toBeTruthy();
});

test.each([
  [() => answer({ current: post(5, { vodVid: 'v1' }) }), '暂无可播放的视频'],
  [() => fetchVideos.mockRejectedValueOnce(new ApiError(400, '动态不存在')), '动态不存在'],
  [() => fetchVideos.mockRejectedValueOnce(new Error()), '加载失败'],
])('says why there is nothing to see', async (prepare, text) => {
  // The replies are queued only now, since the table is built before beforeEach resets the mocks.
  prepare();
  await open();
  expect(screen.getByText(text)).toBeTruthy();
});
