/*
 * Runs the paged list, the scroll watcher and the loading at the end together, as a screen would,
 * and counts the pages fetched. `openList` sets up a list whose first page is there; the tests
 * then send scroll, wheel, touch and size events by hand and move fake time on.
 */
import { act, renderHook } from '@testing-library/react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useNextPageAtEnd } from './use-next-page-at-end';
import { usePaginatedList } from './use-paginated-list';
import { useScrollEnd } from './use-scroll-end';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets promises settle between timers, so a fetched page has reached the
 * list when this completes.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

type FetchPage = (pageNum: number) => Promise<{ list: string[]; hasMore: boolean }>;

/** A first page that more than fills the window. */
async function openList(fetchPage: FetchPage) {
  const { result } = renderHook(() => {
    const list = usePaginatedList({ fetchPage, quiet: true });
    // `loadMore` is declared further down, because it needs `isEndNear` from this call. That works
    // as long as the callback runs only on later events.
    const { events, isEndNear } = useScrollEnd(300, (place) => {
      if (place.isEndNear) loadMore();
    });
    const loadMore = useNextPageAtEnd(list, isEndNear);
    return events;
  });
  const layout = { x: 0, y: 0, width: 375, height: 800 };
  // Lets the first page arrive before the sizes are told.
  await pass(0);
  result.current.onContentSizeChange(375, 2000);
  result.current.onLayout({ nativeEvent: { layout } } as LayoutChangeEvent);
  // Content of 2000 in a window of 800 leaves 1200 below, so even after a wait the second page
  // isn't asked for.
  await pass(1000);
  expect(fetchPage).toHaveBeenCalledTimes(1);
  return {
    events: result,
    // 1200 is the furthest offset there is: 2000 - 800.
    scrollToEnd: () =>
      act(() =>
        result.current.onScroll({
          nativeEvent: { contentOffset: { x: 0, y: 1200 } },
        } as NativeSyntheticEvent<NativeScrollEvent>),
      ),
  };
}

test('at the very end, where nothing moves, a new scroll asks again for a page that failed', async () => {
  const fetchPage = jest.fn(async (pageNum: number) => {
    if (pageNum === 2) throw new Error('没有网络');
    return { list: ['第 1 行'], hasMore: true };
  });
  const { events, scrollToEnd } = await openList(fetchPage);
  scrollToEnd();
  await pass(100);
  // Still the same scroll.
  act(() => events.current.onWheel());
  await pass(1000);
  expect(fetchPage).toHaveBeenCalledTimes(2);

  // After a pause, a wheel or a touch counts as a new scroll. It asks for page 2 again, since a
  // failed page doesn't move the list on, and `true` marks the load as silent.
  for (const move of [events.current.onWheel, events.current.onTouchMove]) {
    fetchPage.mockClear();
    act(() => move());
    await pass(1000);
    expect(fetchPage.mock.calls).toEqual([[2, 10, true]]);
  }
});

test('a covered page, which has no size in the browser, asks for no more rows until it shows', async () => {
  const fetchPage = jest.fn(async (pageNum: number) => ({
    list: [`第 ${pageNum} 行`],
    hasMore: true,
  }));
  const { events, scrollToEnd } = await openList(fetchPage);
  scrollToEnd();
  // Page 2 is already on its way here, which makes two calls; the size of zero must not bring a
  // third.
  act(() => events.current.onContentSizeChange(0, 0));
  await pass(1000);
  await pass(1000);
  expect(fetchPage).toHaveBeenCalledTimes(2);
  // With the offset still at 1200, only 2050 - 1200 - 800 = 50 are left below, so the end is near
  // and page 3 follows without a new scroll.
  act(() => events.current.onContentSizeChange(375, 2050));
  await pass(100);
  expect(fetchPage).toHaveBeenCalledTimes(3);
});
