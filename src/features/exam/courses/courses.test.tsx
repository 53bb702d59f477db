/*
 * Tests the course pages through their real routes, with the server functions mocked and the media
 * element's `play` and `pause` spied on. The tests drive the player by firing media events at the
 * video element and read the result from what the page shows. Time is faked, so that the player's
 * wait can be passed at once.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { CaacFeaturePage } from '@/features/exam/caac-feature-page';
import { fetchCourseVideo, fetchCourseVideos } from '@/services/api/caac';
import { logIn } from '@/test/log-in';
import { openRoutes } from '@/test/open-routes';
import { press, settle } from '@/test/press';
import { countVideos, toDurationText, toVideoTitle } from './video-texts';

jest.mock('@/services/api/caac');
const fetchPage = jest.mocked(fetchCourseVideos);
const fetchVideo = jest.mocked(fetchCourseVideo);
/**
 * Its answer is set anew before each test, since one test makes it reject.
 */
const play = jest.spyOn(HTMLMediaElement.prototype, 'play');
/**
 * Later only cleared, not reset: a reset would also remove this empty implementation.
 */
const pause = jest.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation(() => {});

/**
 * Opens an address with all trainer pages in place and lets the first load finish before the test
 * looks.
 */
async function open(location: string) {
  await act(async () =>
    openRoutes(location, {
      './_layout.tsx': Stack,
      './index.tsx': () => null,
      './caac/[feature].tsx': CaacFeaturePage,
    }),
  );
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  logIn();
  play.mockReset().mockResolvedValue();
  pause.mockClear();
});
afterEach(() => jest.useRealTimers());

// Only an ending at the very end is cut off, in capitals or not. A name that consists of nothing
// else gets a general title.
test.each([
  ['失速.MP4', '失速'],
  ['失速.mp4 讲解', '失速.mp4 讲解'],
  ['.m3u8', '教学视频'],
])('the file %s is called %s', (fileName, title) => {
  expect(toVideoTitle(fileName)).toBe(title);
});

// Seconds are rounded before they are split: 59.7 becomes 60 and so "1:00", not "0:60". A length
// of 0 gives no text.
test('what the server leaves out of a length is not shown', () => {
  expect([125, 59.7, 0].map(toDurationText)).toEqual(['2:05', '1:00', '']);
  expect([countVideos(3, 12), countVideos(3, 0)]).toEqual(['3 节视频 · 12 分钟', '3 节视频']);
});

// A page holds 20 videos, so 20 need no pager and 21 need a second page.
test.each([
  [20, []],
  [21, ['上一页', '下一页']],
])('a chapter of %s videos has the pages that it needs', async (total, buttons) => {
  const videos = Array.from({ length: total }, (_, place) => ({
    id: String(place),
    fileName: `课${place + 1}.mp4`,
    duration: 8,
  }));
  // Cuts pages as the server would: of 21 videos, offset 20 leaves one.
  fetchPage.mockImplementation(async (id, offset = 0) => ({
    chapter: { id, name: '飞行原理', videoCount: total, totalDuration: 3 },
    total,
    list: videos.slice(offset, offset + 20),
  }));
  await open('/caac/course-videos?chapterId=4');
  // The pattern fits both pager buttons, which differ in their first character.
  expect(screen.queryAllByText(/^.一页$/).map((button) => button.textContent)).toEqual(buttons);
  if (buttons.length === 0) return;
  await press('下一页');
  await settle();
  expect(fetchPage).toHaveBeenLastCalledWith('4', 20);
  // The row's texts run together here: number 21, title 课21, length 0:08.
  expect(screen.getByRole('button', { name: '播放 课21' }).textContent).toBe('21课210:08');
  expect(screen.getByText('2 / 2')).toBeTruthy();
});

describe('a video', () => {
  // Looked up at each call, because a retry puts another element in the page.
  const element = () => document.querySelector('video') as HTMLVideoElement;
  const isWaiting = () => screen.queryByText('视频加载中…') !== null;

  beforeEach(async () => {
    fetchVideo.mockReset().mockResolvedValue({
      video: { id: '9', fileName: '失速.mp4', duration: 15 },
      objectUrl: 'https://videos.example/9.mp4',
      chapterName: '飞行原理',
    });
  });

  test('that fails says so, and gets a new player at the next try', async () => {
    await open('/caac/course-player?videoId=9');
    const first = element();
    // `contexts` holds the `this` of each call, here the element that was told to play.
    expect([play.mock.contexts, isWaiting()]).toEqual([[first], true]);
    fireEvent.error(first);
    expect([screen.getByRole('alert').textContent, isWaiting()]).toEqual([
      '视频暂时无法播放，请检查网络后重试',
      false,
    ]);
    await press('重新播放');
    expect(element()).not.toBe(first);
    // The second start belongs to the new element; the failed one isn't started again.
    expect(play.mock.contexts).toEqual([first, element()]);
    expect([screen.queryByRole('alert'), isWaiting()]).toEqual([null, true]);
    fireEvent.canPlay(element());
    expect(isWaiting()).toBe(false);
  });

  test('that stands still offers another try, and plays if it comes after all', async () => {
    await open('/caac/course-player?videoId=9');
    fireEvent.canPlay(element());
    // Waiting after having been ready counts as loading again, and the patience of 15 seconds
    // starts from here.
    fireEvent.waiting(element());
    expect([screen.queryByRole('alert'), isWaiting()]).toEqual([null, true]);
    await act(() => jest.advanceTimersByTimeAsync(15_000));
    expect([screen.queryByRole('alert') !== null, isWaiting()]).toEqual([true, false]);
    // The element stays mounted after the timeout, so a late start still clears the failure.
    fireEvent.playing(element());
    expect(screen.queryByRole('alert')).toBeNull();
  });

  test('that the browser starts only after a press has not failed', async () => {
    // Browsers reject `play` this way when they want a press first. The player ignores the
    // rejection and goes by the element's events, so the controls stay for that press.
    play.mockRejectedValue(new DOMException('No press yet', 'NotAllowedError'));
    await open('/caac/course-player?videoId=9');
    fireEvent.suspend(element());
    expect([screen.queryByRole('alert'), isWaiting(), element().controls]).toEqual([
      null,
      false,
      true,
    ]);
  });

  test('is silent while the app is in the background, and afterwards until a press', async () => {
    await open('/caac/course-player?videoId=9');
    const show = (state: string) => {
      // Defined on the document itself, over the inherited getter; `configurable` lets the next
      // call define it again.
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      act(() => void document.dispatchEvent(new Event('visibilitychange')));
    };
    show('hidden');
    expect(pause.mock.contexts).toEqual([element()]);
    show('visible');
    // Still the one call from opening: coming back to the front doesn't resume the video.
    expect(play).toHaveBeenCalledTimes(1);
  });

  test('is silent below another page, and begins anew when that goes', async () => {
    await open('/caac/course-player?videoId=9');
    const first = element();
    await act(async () => router.push('/'));
    expect(pause.mock.contexts).toEqual([first]);
    await act(async () => router.back());
    await settle();
    // Coming back from another page loads the video again, and this time playback does start by
    // itself, unlike after the background.
    expect(fetchVideo).toHaveBeenCalledTimes(2);
    expect(play.mock.contexts).toEqual([first, element()]);
  });
});
