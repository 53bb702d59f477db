/*
 * Renders the carousel with the preview and the page focus mocked, first with pictures alone, then
 * with a video before them. The test DOM plays no media, so `play`, `pause` and `duration` are
 * faked on the prototype, and the fakes send the events a browser would. Fake timers move the
 * hiding of the button along, and its computed opacity tells whether it shows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { registerToastHandler } from '@/core/toast';
import { press } from '@/test/press';
import { SafeArea } from '@/test/safe-area';
import { previewImages } from '@/ui/image-preview';
import { isVideoUrl } from './is-video-url';
import { ProductImageCarousel } from './product-image-carousel';

jest.mock('@/ui/image-preview', () => ({ previewImages: jest.fn() }));

/**
 * Read at each render, so a new value counts only after a `rerender`. The name has to begin with
 * `mock`, or Jest refuses it inside the hoisted factory below.
 */
let mockIsFocused = true;
jest.mock('expo-router', () => ({ useIsFocused: () => mockIsFocused }));

// Nothing has a size here, and pages of no width can't be told apart.
const WIDTH = 375;
Object.defineProperty(document.documentElement, 'clientWidth', { value: WIDTH });

const [A, B, C] = ['a', 'b', 'c'].map((name) => `https://a.test/${name}.svg`);

// In the first row the empty address and the second A are dropped and the order is kept; B, also
// the main image, isn't repeated. A single picture gets no counter.
test.each([
  [{ carouselImages: [A, '', B, A, C], mainImage: B }, [A, B, C], '1/3'],
  [{ carouselImages: [], mainImage: C }, [C], null],
  [{}, [], null],
])('of %j each picture shows once, and opens among the others', async (given, shown, counter) => {
  render(<ProductImageCarousel {...given} showBackButton={false} />, { wrapper: SafeArea });
  expect(screen.queryAllByRole('button')).toHaveLength(shown.length);
  expect(screen.queryByText(/^\d\/\d$/)?.textContent ?? null).toBe(counter);
  expect(screen.queryByText('暂无商品图片') === null).toBe(shown.length > 0);
  if (shown.length === 0) return;
  // Presses the last picture, so that a wrong index would show: 2 of three pictures, 0 of one.
  await press('预览商品图片', 'button', shown.length - 1);
  expect(previewImages).toHaveBeenLastCalledWith(shown, shown.length - 1);
});

test('videos are known by the end of their address', () => {
  // The third has its video ending only in the query, and the last has mp4 as its name, not its
  // extension.
  const links = ['a.MOV?t=1', 'b.webm', 'c.png?from=d.mp4', 'mp4.png'];
  expect(links.map(isVideoUrl)).toEqual([true, true, false, false]);
});

describe('a video', () => {
  const carousel = () => (
    <ProductImageCarousel
      carouselImages={[A, B]}
      showBackButton={false}
      video="https://a.test/v.mp4"
    />
  );
  // The async form lets promises settle between timers, which the result of `play` needs.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const button = () => screen.getByRole('button', { name: /^(播放|暂停)$/ });
  /** What the button says, or nothing while it is hidden. */
  const shown = () =>
    getComputedStyle(button()).opacity !== '0' && button().getAttribute('aria-label');
  const findVideo = () => document.querySelector('video') as HTMLVideoElement;
  const turn = () => press(/^(播放|暂停)$/);
  const turnPage = async (page: number) => {
    // Climbs three levels from the first picture's button to the element that scrolls, so another
    // wrapper in the carousel would break this.
    const pages = screen.getAllByRole('button', { name: '预览商品图片' })[0].parentElement
      ?.parentElement?.parentElement as HTMLElement;
    // Nothing scrolls by itself here, so the offset is set by hand: page 1 starts at 375.
    pages.scrollLeft = page * WIDTH;
    fireEvent.scroll(pages);
    await pass(200);
  };

  const { prototype } = HTMLMediaElement;
  let play: jest.SpyInstance<Promise<void>>;
  beforeEach(() => {
    jest.useFakeTimers();
    mockIsFocused = true;
    // A plain function and not an arrow, since `this` must be the element that was played for the
    // event to come from it.
    play = jest.spyOn(prototype, 'play').mockImplementation(async function (this: HTMLElement) {
      this.dispatchEvent(new Event('playing'));
    });
    jest.spyOn(prototype, 'pause').mockImplementation(function (this: HTMLElement) {
      this.dispatchEvent(new Event('pause'));
    });
    jest.spyOn(prototype, 'duration', 'get').mockReturnValue(10);
  });
  afterEach(() => {
    // The fakes sit on a prototype that all media elements share, and one test replaces them once
    // more, so they must not outlast their test.
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  test('stands before the pictures, which open without it', async () => {
    render(carousel(), { wrapper: SafeArea });
    expect(screen.getByText('1/3')).toBeTruthy();
    // The video takes the first of three pages but has no place in the preview, so B on the third
    // page opens with index 1.
    await press('预览商品图片', 'button', 1);
    expect(previewImages).toHaveBeenLastCalledWith([A, B], 1);
  });

  test('hides its button while it plays, and begins anew after its end', async () => {
    render(carousel(), { wrapper: SafeArea });
    await pass(2000);
    expect(shown()).toBe('播放');
    await turn();
    // The button still shows after 900 ms of playing and is gone after 1100; a press on the video
    // then brings it back.
    await pass(900);
    expect(shown()).toBe('暂停');
    await pass(200);
    expect(shown()).toBe(false);
    fireEvent.click(findVideo());
    expect(shown()).toBe('暂停');

    // With 9.8 of 10 seconds played, the first press pauses, and the next one starts from 0 and
    // not with the last 0.2 seconds.
    findVideo().currentTime = 9.8;
    await turn();
    await pass(2000);
    expect(shown()).toBe('播放');
    await turn();
    expect(findVideo().currentTime).toBe(0);
  });

  test('pauses as soon as a picture or another page takes its place', async () => {
    const { rerender } = render(carousel(), { wrapper: SafeArea });
    await turn();
    await turnPage(1);
    expect(screen.getByText('2/3')).toBeTruthy();
    expect(shown()).toBe('播放');

    // Coming back doesn't resume the video; it waits for a press.
    await turnPage(0);
    expect(shown()).toBe('播放');
    await turn();
    expect(shown()).toBe('暂停');
    mockIsFocused = false;
    rerender(carousel());
    expect(shown()).toBe('播放');
  });

  test('keeps its button while it waits for data, and when it is left before it plays', async () => {
    const { rerender } = render(carousel(), { wrapper: SafeArea });
    await turn();
    await pass(2000);
    expect(shown()).toBe(false);
    // Playback has stalled without a pause, so the button has to return and stay.
    fireEvent.waiting(findVideo());
    await pass(2000);
    expect(shown()).toBe('播放');

    play.mockImplementation(
      () =>
        new Promise((_, fail) => {
          // Browsers reject a `play` that is still pending with an AbortError when the video is
          // paused, and this fake does the same.
          jest.spyOn(prototype, 'pause').mockImplementation(() => {
            fail(new DOMException('Held', 'AbortError'));
          });
        }),
    );
    await turn();
    mockIsFocused = false;
    rerender(carousel());
    await pass(2000);
    expect(shown()).toBe('播放');
  });

  test('takes a double press for one', async () => {
    render(carousel(), { wrapper: SafeArea });
    await turn();
    // Follows with no time in between. Taken as a press of its own it would pause the video, and
    // the button would say 播放.
    await turn();
    expect(shown()).toBe('暂停');
  });

  test('that does not play says so, and can be tried again', async () => {
    const toasts: unknown[] = [];
    registerToastHandler(({ title }) => toasts.push(title));
    // Fails just once, so the second press gets the working fake again.
    play.mockRejectedValueOnce(new DOMException('No source', 'NotSupportedError'));
    render(carousel(), { wrapper: SafeArea });
    await turn();
    await pass(2000);
    expect([toasts, shown()]).toEqual([['视频播放失败'], '播放']);
    await turn();
    expect(shown()).toBe('暂停');
  });
});
