/*
 * Pulls refreshable views with the mouse on a fake clock and reads the header's text to tell which
 * phase they are in. It covers the scroll view, whose refresh lasts as long as the promise from
 * `onRefresh`, and the list control, which follows its `refreshing` prop. The last test checks
 * which scroll offsets a throttled listener hears.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { FlatList, Text } from 'react-native';
import { ListRefreshControl } from '@/ui/list-refresh-control';
import { BoundedRefreshScrollView } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const header = () => screen.getByRole('status').textContent;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Presses on the text "第 1 行" and moves `way` down once the content follows. */
async function pull(way: number) {
  // The first 7 points only get the gesture going; `way` counts from there, so a pull of 110 ends
  // at 100 + 7 + 110 = 217.
  const row = screen.getByText('第 1 行');
  fireEvent.mouseDown(row, { clientY: 100 });
  fireEvent.mouseMove(row, { clientY: 107, buttons: 1 });
  fireEvent.mouseMove(row, { clientY: 107 + way, buttons: 1 });
  await pass(0);
}

async function release() {
  fireEvent.mouseUp(screen.getByText('第 1 行'));
  await pass(1);
}

async function pullAndRelease(way: number) {
  await pull(way);
  await release();
}

/**
 * Each call adds its own pair of ends, in the order of the calls, so a test decides when and how a
 * refresh finishes.
 */
function createLoad() {
  const ends: { succeed: (value?: unknown) => void; fail: (error: Error) => void }[] = [];
  const load = jest.fn(() => new Promise<unknown>((succeed, fail) => ends.push({ succeed, fail })));
  return { load, ends };
}

// A promise that resolves with nothing is a success; `false` counts as a failure, as a rejection
// does.
test.each([
  ['succeeds', (end: ReturnType<typeof createLoad>['ends'][0]) => end.succeed(), '已更新'],
  ['completes with false', (end) => end.succeed(false), '刷新失败'],
  ['fails', (end) => end.fail(new Error()), '刷新失败'],
])('the view stays open until the refresh %s, says so, and closes', async (_name, end, label) => {
  const { load, ends } = createLoad();
  render(
    <BoundedRefreshScrollView onRefresh={load}>
      <Text>第 1 行</Text>
    </BoundedRefreshScrollView>,
  );
  // 90 is too short to refresh, while the 110 used below is enough. The wait lets the view close
  // before the next pull.
  await pullAndRelease(90);
  expect(load).not.toHaveBeenCalled();
  await pass(500);

  await pull(110);
  expect(header()).toBe('松开刷新');
  await release();
  // However long the load takes, the view stays open, and another pull meanwhile starts no second
  // load.
  await pass(5000);
  expect([header(), load.mock.calls.length]).toEqual(['正在更新', 1]);
  await pullAndRelease(110);
  expect([header(), load.mock.calls.length]).toEqual(['正在更新', 1]);

  end(ends[0]);
  // The result is readable at 170 ms and still at 370 ms after the end; by 470 ms the header is
  // back to its first text.
  await pass(170);
  expect(header()).toBe(label);
  await pass(200);
  expect(header()).toBe(label);
  await pass(100);
  expect(header()).toBe('下拉刷新');
  // Once closed, the view can be pulled again.
  await pullAndRelease(110);
  expect(load).toHaveBeenCalledTimes(2);
});

test('a view that goes away during its refresh leaves nothing behind', async () => {
  const { load, ends } = createLoad();
  const { unmount } = render(
    <BoundedRefreshScrollView onRefresh={load}>
      <Text>第 1 行</Text>
    </BoundedRefreshScrollView>,
  );
  await pullAndRelease(110);
  await pass(1000);
  unmount();
  // The load ends after the view has gone, and this must not start the timers that would show the
  // result and close it.
  ends[0].succeed();
  await pass(0);
  expect(jest.getTimerCount()).toBe(0);
});

test('a finger that was there before the refresh of a list does not hold it open', async () => {
  const list = (refreshing: boolean) => (
    <FlatList
      data={['第 1 行']}
      refreshControl={<ListRefreshControl refreshing={refreshing} />}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  );
  const { rerender } = render(list(false));
  fireEvent.mouseDown(screen.getByText('第 1 行'), { clientY: 100 });
  rerender(list(true));
  await pass(1000);
  rerender(list(false));
  await pass(300);
  // The mouse has been down since before the refresh and moves only now, after its end. This late
  // move of 50 must not keep the view open.
  fireEvent.mouseMove(screen.getByText('第 1 行'), { clientY: 150, buttons: 1 });
  await pass(500);
  expect(header()).toBe('下拉刷新');
});

test('the refresh control of a list follows `refreshing` and never calls an unknown end a success', async () => {
  const onRefresh = jest.fn();
  const list = (refreshing: boolean) => (
    <FlatList
      data={['第 1 行']}
      refreshControl={<ListRefreshControl onRefresh={onRefresh} refreshing={refreshing} />}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  );
  const { rerender } = render(list(false));
  // The prop alone opens the view, without a pull, and so `onRefresh` isn't called.
  rerender(list(true));
  await pass(1000);
  expect(header()).toBe('正在更新');
  rerender(list(false));
  // The control can't know how the load ended, so the header keeps its text while closing instead
  // of reporting a success.
  await pass(100);
  expect(header()).toBe('正在更新');
  await pass(500);
  expect(header()).toBe('下拉刷新');
  expect(onRefresh).not.toHaveBeenCalled();

  // Acts as a parent that sets `refreshing` as soon as it is asked to refresh; that must not lead
  // to a second call.
  onRefresh.mockImplementation(() => rerender(list(true)));
  await pullAndRelease(110);
  await pass(1000);
  expect([header(), onRefresh.mock.calls.length]).toEqual(['正在更新', 1]);
});

test('who hears of a scroll only now and then still learns where it ended', async () => {
  const offsets: number[] = [];
  render(
    <BoundedRefreshScrollView
      onScroll={({ nativeEvent }) => offsets.push(nativeEvent.contentOffset.y)}
      scrollEventThrottle={200}
      testID="scroller"
    />,
  );
  const scroller = screen.getByTestId('scroller');
  // Elements have no size in the test's DOM, and a view without one counts as covered, so the
  // width is set by hand. It has to be configurable to be changed again later.
  const setWidth = (value: number) =>
    Object.defineProperty(scroller, 'offsetWidth', { configurable: true, value });
  const scroll = (offset: number) => {
    scroller.scrollTop = offset;
    fireEvent.scroll(scroller);
    return pass(20);
  };
  setWidth(375);
  // The offsets come 20 ms apart, well within the throttle of 200 ms: 100 is told at once, 300 is
  // skipped, and 700 follows when the scrolling has stopped.
  for (const offset of [100, 300, 700]) await scroll(offset);
  expect(offsets).toEqual([100]);
  await pass(1000);
  expect(offsets).toEqual([100, 700]);

  // Another screen covers it before the last event.
  await scroll(900);
  // 900 came after a long pause and was told at once, so 950 has to wait. By the time it is due
  // the view has no width, and neither 950 nor the reset to 0 may be told.
  await scroll(950);
  setWidth(0);
  scroller.scrollTop = 0;
  await pass(1000);
  expect(offsets).toEqual([100, 700, 900]);
});
