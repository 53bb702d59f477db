/*
 * Drives the feed section through its props and its handle, with requests and events mocked, and
 * checks what is asked for, shown and counted. `open` renders the section and returns actions
 * wrapped in `act`, so that state has settled before a test looks. Replies have to be queued
 * before the action that uses them, and for the first page that means before `open`.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import type { FeedTab } from '@/features/circle/look/circle-tokens';
import { trackEventData } from '@/services/analytics';
import { fetchPostList } from '@/services/api/publish';
import { holdNextCall } from '@/test/hold-next-call';
import { pressText, settle } from '@/test/press';
import { type RecommendationHandle, RecommendationSection } from './recommendation-section';

jest.mock('@/services/api/publish');
// Only the sender is replaced. The cards still read the real `AnalyticsEvent`.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics'),
  trackEventData: jest.fn(),
}));

const fetchPage = jest.mocked(fetchPostList);
const askedBodies = () => fetchPage.mock.calls.map(([body]) => body);
const shownTitles = () => screen.queryAllByText(/^动态/).map((title) => title.textContent);
/**
 * Takes the id of every recorded event whatever its action; that works because no card is pressed
 * in these tests.
 */
const impressions = () =>
  jest.mocked(trackEventData).mock.calls.map(([, data]) => data?.dynamic_id);

/**
 * The total plays no part in paging: whether more follows is judged by the length of the page.
 */
const posts = (...ids: number[]) => ({
  list: ids.map((id) => ({ postId: `${id}`, title: `动态${id}` })),
  total: 99,
});
const range = (from: number, count = 10) => Array.from({ length: count }, (_, i) => from + i);

async function open(cityCode = '') {
  const feed = createRef<RecommendationHandle>();
  const section = (activeTab: FeedTab, code: string) => (
    <RecommendationSection
      activeTab={activeTab}
      cardWidth={165}
      cityCode={code}
      isEndNear={() => false}
      ref={feed}
    />
  );
  const { rerender } = render(section('recommend', cityCode));
  await settle();
  return {
    // Without a code of its own, a tab is shown with the one given to `open`.
    show: (tab: FeedTab, code = cityCode) => act(async () => rerender(section(tab, code))),
    refresh: () => act(async () => feed.current?.refresh()),
    loadMore: () => act(async () => feed.current?.loadMore()),
  };
}

beforeEach(() => {
  // Also drops replies that a test queued but never used, which would otherwise answer the next
  // one.
  jest.resetAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the page asks for more until a page is short; posts that come twice show once', async () => {
  // The first page holds post 1 twice and 2 to 9 once, ten in all, so it counts as full. The
  // second has three posts and ends the list, so the second `loadMore` asks for nothing. Nine
  // different posts and the new 10 and 11 make 11.
  fetchPage.mockResolvedValueOnce(posts(1, ...range(1, 9))).mockResolvedValueOnce(posts(9, 10, 11));
  const { loadMore } = await open();
  await loadMore();
  await loadMore();
  expect(askedBodies()).toEqual([
    { listType: 'recommend', pageNum: 1, pageSize: 10 },
    { listType: 'recommend', pageNum: 2, pageSize: 10 },
  ]);
  expect(shownTitles()).toHaveLength(11);
  expect(screen.getByText('没有更多了')).toBeTruthy();
});

test('another tab shows its own posts alone, and none before the city is known', async () => {
  // Keeps the recommended posts waiting until the tab has changed, so they arrive for a feed that
  // is no longer mounted. The single call counted below is theirs, as the local tab without a city
  // sends none.
  const finish = holdNextCall(fetchPage);
  const { show } = await open();
  await show('local');
  await act(async () => finish(posts(1)));
  expect(screen.getByText('同城暂时还没有新内容')).toBeTruthy();
  expect(fetchPage).toHaveBeenCalledTimes(1);

  fetchPage.mockResolvedValueOnce(posts(2));
  await show('local', '340104');
  const body = { listType: 'nearby', cityCode: '340104', pageNum: 1, pageSize: 10 };
  expect(fetchPage).toHaveBeenLastCalledWith(body);
  expect(shownTitles()).toEqual(['动态2']);
});

test('a pull that fails keeps the posts and says so', async () => {
  fetchPage.mockResolvedValueOnce(posts(1, 2)).mockRejectedValueOnce(new Error());
  const { refresh } = await open();
  expect(await refresh()).toBe(false);
  expect(shownTitles()).toEqual(['动态1', '动态2']);
});

test('each created card is one impression; one that stays in its column sends no other', async () => {
  // Even places go left. At first 1 and 3 are left and 2 is right; after the refresh 4 and 1 are
  // left and 2 is right. So 1 and 2 keep their cards, and only 4 is created.
  fetchPage.mockResolvedValueOnce(posts(1, 2, 3)).mockResolvedValueOnce(posts(4, 2, 1));
  const { refresh } = await open();
  expect(impressions().sort()).toEqual(['1', '2', '3']);
  expect(await refresh()).toBe(true);
  expect(impressions().sort()).toEqual(['1', '2', '3', '4']);
});

test('a first page that failed can be tried again', async () => {
  // The second reply is an empty page, so a retry that works shows the empty text in place of the
  // error.
  fetchPage.mockRejectedValueOnce(new Error()).mockResolvedValueOnce(posts());
  await open();
  await pressText('重试');
  expect(screen.getByText('暂时没有推荐内容')).toBeTruthy();
});
