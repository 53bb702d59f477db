/*
 * Drives the works tab through what it renders, with the page request and the navigation mocked.
 * `open` mounts the tab and gives two levers: `signal` renders it again with another
 * `scrollNearEnd`, and `refresh` calls the handle as a pull would. The tests queue an answer on
 * `fetchPage`, or hold one back, before the step that asks for it, and then compare the page
 * numbers asked for and the titles shown.
 */
import { act, render, screen } from '@testing-library/react';
import { createRef } from 'react';
import { openPage } from '@/core/navigation/open-page';
import { fetchPublishPostUserList, type PublishPost } from '@/services/api/publish';
import { holdNextCall } from '@/test/hold-next-call';
import { settle, tap } from '@/test/press';
import { WorksTabContent, type WorksTabHandle } from './works-tab-content';

jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/services/api/publish', () => ({ fetchPublishPostUserList: jest.fn() }));

const fetchPage = jest.mocked(fetchPublishPostUserList);
/**
 * Page numbers in the order of the calls, so a page that was asked for again appears twice.
 */
const askedPages = () => fetchPage.mock.calls.map(([{ pageNum }]) => pageNum);
/**
 * Matches only titles made by `page`: the notice 暂无作品 doesn't start with 作品 and isn't counted.
 */
const shownTitles = () => screen.queryAllByText(/^作品/).map((title) => title.textContent);

/** Posts from this number on. */
const page = (from: number, count = 10) => ({
  list: Array.from(
    { length: count },
    (_, index): PublishPost => ({ postId: String(from + index), title: `作品${from + index}` }),
  ),
});

/** Opens the tab, with a function that tells whether the end of its page is near. */
async function open({ nearEnd = false } = {}) {
  const works = createRef<WorksTabHandle>();
  const tab = (scrollNearEnd: boolean) => (
    <WorksTabContent pilotId="7" ref={works} screenWidth={375} scrollNearEnd={scrollNearEnd} />
  );
  const { rerender } = render(tab(nearEnd));
  await settle();
  // By now the cards are laid out too.
  await settle();
  return {
    // `act` passes on the result of `refresh`, which tells whether the load succeeded.
    refresh: () => act(async () => works.current?.refresh()),
    signal: (scrollNearEnd: boolean) => act(async () => rerender(tab(scrollNearEnd))),
  };
}

beforeEach(() => {
  // Also drops answers that were queued but not used, so that they can't serve the next test.
  jest.resetAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('cards show a short title and the likes, and open the page of their kind', async () => {
  fetchPage.mockResolvedValueOnce({
    list: [
      { postId: '1', title: '一二三四五六七八九十一二三四🌾', mediaType: 1, likeCount: 36 },
      { postId: '2', title: '一二三四五六七八九十一二三四🌾六', mediaType: 2 },
      { postId: '3', title: '' },
    ],
  });
  await open();
  expect(fetchPage).toHaveBeenCalledWith({
    authorUserId: '7',
    publishType: 1,
    pageNum: 1,
    pageSize: 10,
  });
  const texts = screen.getAllByRole('button').map((card) => card.textContent);
  // The cut comes after 15 characters, with the emoji counted as one: the first title has exactly
  // 15 and stays whole, the second has 16 and loses its last. Counted in UTF-16 units, the first
  // would already be 16 long. A missing like count shows as 0.
  expect(texts).toEqual([
    '一二三四五六七八九十一二三四🌾36',
    '一二三四五六七八九十一二三四🌾...0',
    '无标题0',
  ]);

  // The label keeps the full title that the card cuts, and names the video kind. A post without a
  // media type opens as an ordinary one.
  await tap('视频：一二三四五六七八九十一二三四🌾六，0个赞');
  await tap('无标题，0个赞');
  expect(jest.mocked(openPage).mock.calls).toEqual([
    [{ pathname: '/circle/video-detail', params: { postId: '2' } }],
    [{ pathname: '/circle/post-detail', params: { postId: '3' } }],
  ]);
});

test('a full page is followed by the next one near the end; one that failed is asked for again', async () => {
  fetchPage.mockResolvedValueOnce(page(1));
  const { signal } = await open();
  expect(askedPages()).toEqual([1]);

  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  await signal(true);
  await settle();
  expect(askedPages()).toEqual([1, 2]);
  expect(screen.queryByText('加载失败')).toBeNull();

  // The signal has to go away and come back: while it merely stayed on, the failed page wasn't
  // asked for again.
  await signal(false);
  // Posts 10 to 18, of which 10 is already there from the first page: 10 + 9 - 1 = 18 cards.
  fetchPage.mockResolvedValueOnce(page(10, 9));
  await signal(true);
  expect(askedPages()).toEqual([1, 2, 2]);
  // One that had moved on to the second page meanwhile isn't there twice.
  expect(shownTitles()).toHaveLength(18);

  // The last page had 9 posts where 10 were asked for, so it was the final one and a new signal
  // asks for nothing.
  await signal(false);
  await signal(true);
  expect(askedPages()).toHaveLength(3);
});

test('cards that leave the end in sight are followed by more, until a page fails', async () => {
  fetchPage
    .mockResolvedValueOnce(page(1))
    .mockResolvedValueOnce(page(11))
    .mockRejectedValue(new Error());
  await open({ nearEnd: true });
  // More rounds than the three pages need. Every later call would fail as well, so a fourth
  // request would show up in the list.
  await settle();
  await settle();
  await settle();
  expect(askedPages()).toEqual([1, 2, 3]);
});

test('a first page that failed can be tried again, and only then further ones', async () => {
  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  const { signal } = await open();
  await signal(true);
  expect(askedPages()).toEqual([1]);
  expect(screen.getByText('加载失败')).toBeTruthy();
  // An empty first page is a success: the notice changes from the failure to 暂无作品.
  fetchPage.mockResolvedValueOnce(page(1, 0));
  await tap('重试');
  expect(screen.getByText('暂无作品')).toBeTruthy();
});

test('a pull loads anew whatever runs, keeps the cards when it fails, and tells so', async () => {
  const finishFirst = holdNextCall(fetchPage);
  const { refresh, signal } = await open();
  fetchPage.mockResolvedValueOnce(page(20));
  expect(await refresh()).toBe(true);
  // The first load ends after the refresh that overtook it, and its posts 1 to 10 must not replace
  // 20 to 29.
  await act(async () => finishFirst(page(1)));
  expect(shownTitles()[0]).toBe('作品20');

  const finishMore = holdNextCall(fetchPage);
  await signal(true);
  fetchPage.mockResolvedValueOnce(page(40));
  expect(await refresh()).toBe(true);
  // The next page of before is still on its way, and the end still in sight.
  fetchPage.mockResolvedValueOnce(page(50, 1));
  await settle();
  // Ten cards from the refresh and one from the page after it make 11. The late posts 30 to 39
  // belong to the list of before and are dropped, else there would be 21.
  await act(async () => finishMore(page(30)));
  expect(shownTitles()).toHaveLength(11);

  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  expect(await refresh()).toBe(false);
  expect(shownTitles()).toHaveLength(11);
});
