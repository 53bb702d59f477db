/*
 * Runs the carousel on a fake clock with a mocked server, router, preview and analytics, and
 * checks what it shows, reports and opens. Each test queues a server answer, lets `open` render
 * and load, and then moves the strip with `turn`. Scroll events have to be sent by hand, because
 * the strip learns only from them where it has come to rest.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { router } from 'expo-router';
import type { ComponentProps } from 'react';
import { request } from '@/core/http';
import { trackEventData } from '@/services/analytics';
import { holdNextCall } from '@/test/hold-next-call';
import { previewImages } from '@/ui/image-preview';
import { BannerCarousel, BannerTagId } from '.';

// The strip turns by itself only on a focused screen.
jest.mock('expo-router', () => ({ router: { push: jest.fn() }, useIsFocused: () => true }));
jest.mock('@/core/http', () => ({ ...jest.requireActual('@/core/http'), request: jest.fn() }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));
jest.mock('@/ui/image-preview', () => ({ previewImages: jest.fn() }));
jest.mock('@/ui/picture', () => ({ Picture: () => null }));

// Nothing has a size here, and a strip without one counts as covered.
Object.defineProperty(HTMLElement.prototype, 'offsetWidth', { value: 300 });

type Props = Partial<ComponentProps<typeof BannerCarousel>>;

const row = (id: number, target = {}) => ({
  id,
  title: `广告${id}`,
  imageUrl: `banners/${id}.svg`,
  ...target,
});

// Clearing forgets the calls but not the queued answers, so each test has to use up what it
// queues.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

const carousel = (props?: Props) => (
  <BannerCarousel tagId={BannerTagId.USER_CIRCLE} width={300} {...props} />
);

/**
 * The async form also lets promises finish, so `pass(0)` is enough to bring in an answer.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The answer is queued before rendering because the load starts with the first render's effects.
 */
async function open(list: unknown[], props?: Props) {
  jest.mocked(request).mockResolvedValueOnce({ list });
  const view = render(carousel(props));
  await pass(0);
  await reportScroll();
  return view;
}

/** As the browser does after each move, also after one that the app made. */
async function reportScroll() {
  // A single banner's strip stays at 0, so it isn't found and sends no event.
  const strip = [...document.querySelectorAll('div')].find((element) => element.scrollLeft > 0);
  if (strip) fireEvent.scroll(strip);
  await pass(300);
}

/**
 * The interval of 3000 ms goes on during the 300 ms of `reportScroll`: its ticks at 3000, 6000 and
 * 9000 fall within the waits that end at 3300, 6600 and 9900, one for each turn.
 */
async function turn() {
  await pass(3000);
  await reportScroll();
}

/**
 * Queries by role skip what is `aria-hidden`, so this gives the page in view without its
 * neighbours and copies.
 */
const titles = () => screen.queryAllByRole('button').map((page) => page.getAttribute('aria-label'));
const reports = () => jest.mocked(trackEventData).mock.calls.map(([, fields]) => fields);

test('each banner is counted once, when the strip comes to rest on it', async () => {
  const view = await open([row(1), row(2)]);
  expect(reports()).toEqual([]);

  // With two pages 300 wide, the first stands at 300 and its copy at 900. This turn goes to 600,
  // page 1. The next reaches 900, jumps back by 600 to 300 and settles as page 0.
  await turn();
  const second = { action: 'impression', title: '广告2', ad_id: '2', scene: 'u_circle' };
  expect(reports()).toEqual([second]);
  await turn();
  expect(reports()).toEqual([second, { ...second, title: '广告1', ad_id: '1' }]);

  // The same banners in another place and order: the mounted carousel remembers their ids, so
  // nothing is added.
  jest.mocked(request).mockResolvedValueOnce({ list: [row(2), row(1)] });
  view.rerender(carousel({ refreshKey: 1, tagId: BannerTagId.PILOT_CIRCLE }));
  for (let turns = 0; turns < 3; turns++) await turn();
  expect(reports()).toHaveLength(2);
});

test('places without a scene report nothing', async () => {
  await open([row(1), row(2)], { tagId: BannerTagId.MALL_HOME });
  await turn();
  fireEvent.click(screen.getByRole('button'));
  // Shows that the strip did turn, so the empty reports below don't come from standing still.
  expect(titles()).toEqual(['广告2']);
  expect(reports()).toEqual([]);
});

test('the newest list wins; a failed one leaves what was shown', async () => {
  const view = await open([row(1)]);
  const finishOlder = holdNextCall(jest.mocked(request));
  view.rerender(carousel({ refreshKey: 1 }));
  jest.mocked(request).mockResolvedValueOnce({ list: [row(3)] });
  view.rerender(carousel({ refreshKey: 2 }));
  await pass(0);
  // The older answer arrives after the newer one and is dropped, since its effect has already been
  // cleaned up.
  finishOlder({ list: [row(2)] });
  await pass(0);
  expect(titles()).toEqual(['广告3']);

  jest.mocked(request).mockRejectedValueOnce(new Error('offline'));
  view.rerender(carousel({ refreshKey: 3 }));
  await pass(0);
  expect(titles()).toEqual(['广告3']);

  // Unlike a failure, an answer without a list means that there are no banners, so the old ones
  // go.
  jest.mocked(request).mockResolvedValueOnce({});
  view.rerender(carousel({ refreshKey: 4 }));
  await pass(0);
  expect(view.container.innerHTML).toBe('');
});

const PICTURE = 'http://127.0.0.1:8101/images/banners/1.svg';
const WEB_PAGE = {
  pathname: '/webview',
  params: {
    url: encodeURIComponent('https://example.com/a?b=1'),
    title: encodeURIComponent('广告1'),
  },
};

// Without a target the picture opens, if there is one. Type 1 goes to the web page screen. App
// paths need type 0, which a missing type amounts to, and exactly one leading slash.
test.each([
  [{}, { preview: PICTURE }],
  [{ jumpType: 1, jumpUrl: '' }, { preview: PICTURE }],
  [{ jumpUrl: '', imageUrl: '' }, {}],
  [{ jumpType: 1, jumpUrl: 'https://example.com/a?b=1' }, { route: WEB_PAGE }],
  [{ jumpType: 0, jumpUrl: 'https://example.com' }, {}],
  [{ jumpUrl: '/user/mall' }, { route: '/user/mall' }],
  [{ jumpUrl: '//example.com/user' }, {}],
  [{ jumpUrl: 'user/mall' }, {}],
  [{ jumpType: 2, jumpUrl: '/user/mall' }, {}],
])('a banner with %j opens %j', async (target, { preview, route }: Record<string, unknown>) => {
  await open([row(1, target)]);
  fireEvent.click(screen.getByRole('button'));
  // The click stands alone because a single banner's impression waits for the first tick at 3000
  // ms, and only 300 ms have passed.
  expect(reports()).toEqual([{ action: 'click', title: '广告1', ad_id: '1', scene: 'u_circle' }]);
  expect(jest.mocked(previewImages).mock.calls).toEqual(preview ? [[[preview], 0]] : []);
  expect(jest.mocked(router.push).mock.calls).toEqual(route ? [[route]] : []);
});
