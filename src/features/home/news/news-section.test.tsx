/*
 * Tests the news section from tabs to footer, with only the article request and event tracking
 * replaced. `open` mounts it and returns the two actions that the page around it performs through
 * the ref, scrolling on and pulling to refresh. Pages asked for, titles shown and events sent are
 * then read as plain lists. Time is faked, so pauses between scrolls are under the tests' control.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { trackEventData } from '@/services/analytics';
import { fetchArticleList } from '@/services/api/article';
import { holdNextCall } from '@/test/hold-next-call';
import { press, pressText, settle } from '@/test/press';
import { NewsSection, type NewsSectionHandle } from './news-section';

jest.mock('@/services/api/article', () => ({ fetchArticleList: jest.fn() }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));

type Answer = Awaited<ReturnType<typeof fetchArticleList>>;

const fetchPage = jest.mocked(fetchArticleList);
/**
 * Gives `undefined` after each reset, which counts as not near, so no page follows by itself
 * unless a test says otherwise.
 */
const isEndNear = jest.fn();
const onArticlePress = jest.fn();

/** Rows from this number on. */
const answer = (from: number, count = 10, total: number | undefined = 100) =>
  ({
    list: Array.from({ length: count }, (_, index) => ({
      articleId: String(from + index),
      title: `新闻${from + index}`,
      coverImage: '',
      createdAt: '',
      viewCount: 0,
    })),
    total,
  }) as Answer;

const shownTitles = () => screen.queryAllByText(/^新闻/).map((title) => title.textContent);
const askedPages = () => fetchPage.mock.calls.map(([{ pageNum }]) => pageNum);
/**
 * One short text for each event, its action and article id, such as `impression 1`.
 */
const reports = () =>
  jest.mocked(trackEventData).mock.calls.map(([, data]) => `${data?.action} ${data?.news_id}`);

async function open() {
  const news = createRef<NewsSectionHandle>();
  render(<NewsSection isEndNear={isEndNear} onArticlePress={onArticlePress} ref={news} />);
  await settle();
  return {
    scroll: () => act(async () => news.current?.loadMore()),
    refresh: () => act(async () => news.current?.refresh()),
  };
}

beforeEach(() => {
  jest.resetAllMocks();
  jest.useFakeTimers();
});
// Fake timers would otherwise stay on after the last test.
afterEach(() => jest.useRealTimers());

// A full page of ten ends the list only if the total is reached or missing; totals of 0 and -1 are
// not taken at their word. A page of nine ends it even when the total says 100.
test.each<[count: number, total: number | undefined, ends: boolean]>([
  [10, 11, false],
  [10, 0, false],
  [10, -1, false],
  [10, 10, true],
  [9, 100, true],
  [10, undefined, true],
])('%i rows of %s in all: the list ends there: %s', async (count, total, ends) => {
  // The total is set after the spread, since passing `undefined` to `answer` would bring back its
  // default of 100.
  fetchPage.mockResolvedValueOnce({ ...answer(1, count), total });
  await open();
  expect(screen.queryByText('没有更多了') !== null).toBe(ends);
});

test('another category starts anew, and what comes late for the former is dropped', async () => {
  fetchPage.mockResolvedValueOnce(answer(1));
  const news = await open();
  // Ten rows came, but only the first three are reported as seen.
  expect(reports()).toEqual(['impression 1', 'impression 2', 'impression 3']);

  // Three requests are held in turn: the pull in the first category, then the first page of each
  // of the next two. The former two end only after their lists have gone.
  const failRefresh = holdNextCall(fetchPage);
  const refreshed = news.refresh();
  const finishPolicy = holdNextCall(fetchPage);
  await press('政策', 'tab');
  expect(fetchPage).toHaveBeenLastCalledWith({ articleType: 'policy', pageNum: 1, pageSize: 10 });
  expect(shownTitles()).toEqual([]);
  expect(screen.getByText('正在加载资讯...')).toBeTruthy();

  const finishEvents = holdNextCall(fetchPage);
  await press('赛事', 'tab');
  await act(async () => finishPolicy(answer(20)));
  await act(async () => failRefresh(Promise.reject(new Error())));
  // The pull has not failed: nobody waits for its rows any more.
  expect(await refreshed).toBe(true);
  await act(async () => finishEvents(answer(30, 2)));
  expect(shownTitles()).toEqual(['新闻30', '新闻31']);
  expect(reports().slice(3)).toEqual(['impression 30', 'impression 31']);

  await pressText('新闻31');
  expect(reports().at(-1)).toBe('click 31');
  expect(onArticlePress).toHaveBeenCalledWith('31');
});

test('after a page that failed, only a new scroll or a press asks for it again', async () => {
  fetchPage.mockResolvedValueOnce(answer(1));
  const news = await open();
  fetchPage.mockRejectedValue(new Error());
  // Five moves 200 ms apart count as one scroll, so the failed page is asked for once. After the
  // pause that `settle` gives, a move counts as a new scroll.
  for (let move = 0; move < 5; move += 1) {
    await news.scroll();
    await act(() => jest.advanceTimersByTimeAsync(200));
  }
  expect(askedPages()).toEqual([1, 2]);
  await settle();
  await news.scroll();
  expect(askedPages()).toEqual([1, 2, 2]);

  fetchPage.mockResolvedValueOnce(answer(10));
  await press('加载失败，点击重试');
  expect(askedPages()).toEqual([1, 2, 2, 2]);
  // The page brings articles 10 to 19, and 10 is there already: 10 + 10 - 1 = 19.
  expect(shownTitles()).toHaveLength(19);
  // Still those of the first page; further pages report no impressions.
  expect(reports()).toHaveLength(3);
});

test('rows that leave room in the window are followed by the next page, until one fails', async () => {
  isEndNear.mockReturnValue(true);
  fetchPage
    .mockResolvedValueOnce(answer(1))
    .mockResolvedValueOnce(answer(11))
    .mockRejectedValue(new Error());
  await open();
  // Gives time for requests that would follow. The second page comes without a scroll, the third
  // fails, and no fourth request may appear.
  await settle();
  await settle();
  expect(askedPages()).toEqual([1, 2, 3]);
});

test('a pull tells whether it failed, also during another load, and keeps the rows then', async () => {
  // The first load never ends in this test, so the pull has to make its own request and tell its
  // own result.
  holdNextCall(fetchPage);
  const news = await open();
  fetchPage.mockRejectedValueOnce(new Error());
  expect(await news.refresh()).toBe(false);
  expect(screen.getByText('资讯加载失败')).toBeTruthy();
  fetchPage.mockResolvedValueOnce(answer(1, 2));
  await press('重新加载');

  fetchPage.mockRejectedValueOnce(new Error());
  expect(await news.refresh()).toBe(false);
  expect(shownTitles()).toEqual(['新闻1', '新闻2']);
  // A pull that succeeds replaces the rows instead of adding to them, and its first rows are
  // reported again as seen.
  fetchPage.mockResolvedValueOnce(answer(5, 1));
  expect(await news.refresh()).toBe(true);
  expect(shownTitles()).toEqual(['新闻5']);
  expect(reports()).toEqual(['impression 1', 'impression 2', 'impression 5']);
});
