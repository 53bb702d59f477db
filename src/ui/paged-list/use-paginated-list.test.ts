/*
 * Checks how `usePaginatedList` behaves when loads follow, overtake or fail one another. The hook
 * runs against a single mock, `fetchPage`, whose answers are used up in the order of the calls, so
 * a test has to queue or hold an answer before the action that asks for it. A held call ends only
 * when the test says so, which makes each race repeatable. The tests look at the view that the
 * hook returns and often at the arguments of the calls too, since a wrong page number may not show
 * in the rows.
 */
import { act, renderHook } from '@testing-library/react';
import { noteChange } from '@/core/changes';
import { toast } from '@/core/toast';
import type { PageResult } from '@/services/api/paging';
import { holdNextCall } from '@/test/hold-next-call';
import { type PaginatedListOptions, usePaginatedList } from './use-paginated-list';

jest.mock('@/core/toast');

interface Row {
  id: number;
}

const rows = (...ids: number[]): Row[] => ids.map((id) => ({ id }));
const page = (ids: number[], hasMore = true): PageResult<Row> => ({ list: rows(...ids), hasMore });
/**
 * Takes the page number from 1, the page size and a flag, which the tests expect to be false for
 * the first load and true for next pages and silent reloads.
 */
const fetchPage = jest.fn<Promise<PageResult<Row>>, [number, number, boolean]>();

beforeEach(() => {
  // Drops queued answers as well as recorded calls, so that one left unused can't reach the next
  // test.
  jest.resetAllMocks();
});

/** A list that shows its first page. */
async function openList(options: Partial<PaginatedListOptions<Row>> = {}) {
  // Goes to the back of the queue: where a test has held a call before, the first load gets that
  // one and these rows answer the call after it.
  fetchPage.mockResolvedValueOnce(page([1, 2]));
  const { result } = renderHook(() =>
    usePaginatedList({ fetchPage, getItemKey: ({ id }) => id, ...options }),
  );
  // Lets the load that began on mounting settle, so that its rows are in the view.
  await act(async () => {});
  return result;
}

const idsOf = ({ items }: { items: Row[] }) => items.map(({ id }) => id);

test('pages follow each other until the last one, and what comes again brings its new values', async () => {
  const list = await openList();
  expect(list.current).toMatchObject({ items: rows(1, 2), hasMore: true, initialLoading: false });

  const next = page([2, 3, 3], false);
  // Row 2 repeats one of the first page and row 3 comes twice in the same answer, yet each may
  // show only once.
  fetchPage.mockResolvedValueOnce(next);
  // The second call comes in the same moment, before anything is drawn.
  await act(() => Promise.all([list.current.loadMore(), list.current.loadMore()]));
  expect(idsOf(list.current)).toEqual([1, 2, 3]);
  // Compares identity, because the old and the new row 2 are equal in content.
  expect(list.current.items[1]).toBe(next.list[0]);
  // The last page said that there are no more, so this call must not reach `fetchPage`.
  await act(list.current.loadMore);
  expect(fetchPage.mock.calls).toEqual([
    [1, 10, false],
    [2, 10, true],
  ]);
});

test.each([
  ['refresh', () => page([3, 4])],
  ['reload', () => page([3, 4])],
  ['reload', () => Promise.reject(new Error())],
] as const)(
  'a next page that ends after a later %s changes nothing, even when it fails',
  async (action, end) => {
    const list = await openList();
    // Held before the other answer is queued, as the next page is asked for first.
    const finishMore = holdNextCall(fetchPage);
    let more: Promise<unknown> | undefined;
    act(() => {
      more = list.current.loadMore();
    });
    fetchPage.mockResolvedValueOnce(page([7, 8]));
    await act(list.current[action]);
    await act(async () => {
      // The answer is made only now: a rejected promise created in the table would stand unhandled
      // until its test ran.
      finishMore(end());
      await more;
    });
    const view = { items: rows(7, 8), loadingMore: false, moreError: null };
    expect(list.current).toMatchObject(view);
  },
);

test('a next page that was asked for during a silent reload counts only if it still comes next', async () => {
  const list = await openList();
  fetchPage.mockResolvedValueOnce(page([3, 4]));
  await act(list.current.loadMore);

  const finishReload = holdNextCall(fetchPage);
  const finishMore = holdNextCall(fetchPage);
  let both: Promise<unknown> | undefined;
  act(() => {
    // The reload asks for page 1 and `loadMore` for page 3, and both are under way together.
    both = Promise.all([list.current.reload(), list.current.loadMore()]);
  });
  await act(async () => finishReload(page([7, 8])));
  await act(async () => {
    finishMore(page([5, 6]));
    await both;
  });
  // The reload shares no row with the old list, so that starts over with one page. Rows 5 and 6
  // were page 3 of the old one and no longer come next.
  expect(idsOf(list.current)).toEqual([7, 8]);

  fetchPage.mockResolvedValueOnce(page([9]));
  await act(list.current.loadMore);
  expect(fetchPage).toHaveBeenLastCalledWith(2, 10, true);
  expect(idsOf(list.current)).toEqual([7, 8, 9]);
});

// Each case gives the answer for page 1, the ids expected afterwards and the page asked for next,
// where null means no call. Three pages of two rows show before. The next page agrees with the
// whole pages that show, plus one: 7 rows make 3 whole pages, so page 4 follows, while 5 rows make
// 2, so page 3 is asked for again and its known rows are merged.
test.each([
  ['the same rows', page([1, 2]), [1, 2, 3, 4, 5, 6], 4],
  ['a new row', page([7, 1]), [7, 1, 2, 3, 4, 5, 6], 4],
  ['a row that has moved up', page([5, 1]), [5, 1, 2, 3, 4, 6], 4],
  ['a row less', page([1, 3]), [1, 3, 4, 5, 6], 3],
  ['only new rows', page([7, 8]), [7, 8], 2],
  ['fewer rows than a page', page([1, 3], false), [1, 3], null],
])(
  'a silent reload with %s keeps those below where the two meet',
  async (_name, answer, ids, next) => {
    const list = await openList({ pageSize: 2 });
    for (const more of [page([3, 4]), page([5, 6])]) {
      fetchPage.mockResolvedValueOnce(more);
      await act(list.current.loadMore);
    }
    // `mockClear` forgets the calls but not the queued answers.
    fetchPage.mockClear().mockResolvedValueOnce(answer);
    await act(list.current.reload);
    expect(fetchPage.mock.calls).toEqual([[1, 2, true]]);
    expect(idsOf(list.current)).toEqual(ids);

    fetchPage.mockClear().mockResolvedValueOnce(page([]));
    await act(list.current.loadMore);
    expect(fetchPage.mock.calls).toEqual(next ? [[next, 2, true]] : []);
  },
);

test('no row is left out after one that has gone from below the first page', async () => {
  fetchPage.mockResolvedValueOnce({ ...page([1, 2]), total: 6 });
  fetchPage.mockResolvedValueOnce({ ...page([3, 4]), total: 6 });
  const { result: list } = renderHook(() =>
    usePaginatedList({ fetchPage, getItemKey: ({ id }) => id, pageSize: 2 }),
  );
  await act(async () => {});
  await act(list.current.loadMore);
  // The total falls from 6 to 5 though the first page is the same, so a row further down has gone
  // and the later ones have moved up.
  fetchPage.mockResolvedValueOnce({ ...page([1, 2]), total: 5 });
  await act(list.current.reload);
  fetchPage.mockResolvedValueOnce({ ...page([4, 5]), total: 5 });
  await act(list.current.loadMore);
  // Page 2 is asked for again instead of page 3. With row 3 gone, row 5 has moved up to page 2 and
  // would be skipped otherwise.
  expect(fetchPage).toHaveBeenLastCalledWith(2, 2, true);
  expect(idsOf(list.current)).toEqual([1, 2, 3, 4, 5]);
});

test('no row is left out where some have gone before the next page came', async () => {
  fetchPage.mockResolvedValueOnce({ ...page([1, 2]), total: 6 });
  // A total of 4 instead of 6 tells that rows 1 and 2 have gone, so this second page is no longer
  // the one after the rows that show. The two answers below it serve the new load from the start,
  // all within one `loadMore`.
  fetchPage.mockResolvedValueOnce({ ...page([5, 6], false), total: 4 });
  fetchPage.mockResolvedValueOnce({ ...page([3, 4]), total: 4 });
  fetchPage.mockResolvedValueOnce({ ...page([5, 6], false), total: 4 });
  const { result: list } = renderHook(() =>
    usePaginatedList({ fetchPage, getItemKey: ({ id }) => id, pageSize: 2 }),
  );
  await act(async () => {});
  await act(list.current.loadMore);
  expect(idsOf(list.current)).toEqual([3, 4, 5, 6]);
  expect(list.current).toMatchObject({ hasMore: false, loadingMore: false });
});

test('a change on the server can concern any row, so all pages that show load again', async () => {
  const list = await openList({ pageSize: 2, about: 'orders' });
  fetchPage.mockResolvedValueOnce(page([3, 4]));
  await act(list.current.loadMore);
  // Unlike `reload`, which asks for page 1 alone and would keep row 3, a change loads both pages,
  // and row 3 goes.
  fetchPage
    .mockClear()
    .mockResolvedValueOnce(page([1, 2]))
    .mockResolvedValueOnce(page([4, 5]));
  await act(async () => noteChange('orders'));
  expect(fetchPage.mock.calls).toEqual([
    [1, 2, true],
    [2, 2, true],
  ]);
  expect(idsOf(list.current)).toEqual([1, 2, 4, 5]);

  // Answers every further call, not just one. The list is empty after the refresh, and a change
  // must still ask for its first page.
  fetchPage.mockResolvedValue(page([], false));
  await act(list.current.refresh);
  fetchPage.mockClear();
  await act(async () => noteChange('orders'));
  expect(fetchPage.mock.calls).toEqual([[1, 2, true]]);
});

test('a change also counts for a first load that is on its way, and for one that failed', async () => {
  const finish = holdNextCall(fetchPage);
  const { result: list } = renderHook(() => usePaginatedList({ fetchPage, about: 'orders' }));
  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  await act(async () => noteChange('orders'));
  // These rows were asked for before the change, so they don't count, and the failure of the
  // second call is what shows.
  await act(async () => finish(page([1, 2])));
  expect(list.current).toMatchObject({ items: [], error: '没有网络', initialLoading: false });

  fetchPage.mockResolvedValueOnce(page([3]));
  await act(async () => noteChange('orders'));
  expect(list.current).toMatchObject({ items: rows(3), error: null });
});

test('whoever pulled learns that it failed, though a silent load has begun since', async () => {
  const list = await openList();
  const finishPull = holdNextCall(fetchPage);
  // `void` keeps the promise from `act`, which would otherwise have to be awaited although the
  // call is still held.
  act(() => void list.current.refresh());
  // Never finished: the silent load is still under way when the pull fails.
  holdNextCall(fetchPage);
  act(() => void list.current.reload());
  await act(async () => finishPull(Promise.reject(new Error('没有网络'))));
  expect(toast.error).toHaveBeenCalledWith('刷新失败', '没有网络');
});

test('a refresh ends the waiting for whatever it overtakes', async () => {
  // Holds the first load for good, so the rows that `openList` queues go to the refresh.
  holdNextCall(fetchPage);
  const list = await openList();
  expect(list.current.initialLoading).toBe(true);
  await act(list.current.refresh);
  expect(list.current).toMatchObject({ items: rows(1, 2), initialLoading: false });

  holdNextCall(fetchPage);
  act(() => void list.current.loadMore());
  fetchPage.mockResolvedValueOnce(page([3]));
  await act(list.current.refresh);
  expect(list.current).toMatchObject({ items: rows(3), loadingMore: false });
});

test('an answer that is older than a change is asked for again', async () => {
  const list = await openList();
  const finish = holdNextCall(fetchPage);
  fetchPage.mockResolvedValueOnce(page([5]));
  let reloaded: Promise<unknown> | undefined;
  act(() => {
    reloaded = list.current.reload();
    // Changes the rows while the reload is under way, which makes its answer older than what
    // shows.
    list.current.changeItems(() => rows(9));
  });
  await act(async () => {
    finish(page([1, 2]));
    await reloaded;
  });
  // The first load, the reload and its repetition. Neither rows 1 and 2 nor the local row 9
  // outlast the fresh answer.
  expect(fetchPage).toHaveBeenCalledTimes(3);
  expect(idsOf(list.current)).toEqual([5]);
});

test('of two refreshes the later one counts, whichever ends first', async () => {
  const list = await openList();
  const finishFirst = holdNextCall(fetchPage);
  const finishSecond = holdNextCall(fetchPage);
  let both: Promise<unknown> | undefined;
  act(() => {
    both = Promise.all([list.current.refresh(), list.current.refresh()]);
  });
  // The later refresh ends first, and row 4 of the earlier one must not replace its row 5.
  await act(async () => finishSecond(page([5])));
  await act(async () => {
    finishFirst(page([4]));
    await both;
  });
  expect(list.current).toMatchObject({ items: rows(5), refreshing: false });
});

// The title is that of the expected toast, or null where the failure is silent. Only a pull and a
// next page tell the user by toast.
test.each([
  ['refresh', '刷新失败', '没有网络'],
  ['reload', null, '没有网络'],
  ['retry', null, '没有网络'],
  // What shows isn't in doubt.
  ['loadMore', '加载更多失败', null],
] as const)(
  'a failing %s keeps the rows and completes with false',
  async (action, title, error) => {
    const list = await openList();
    fetchPage.mockRejectedValueOnce(new Error('没有网络'));
    let outcome: unknown;
    await act(async () => {
      outcome = await list.current[action]();
    });
    // A failure ends in false, not in a rejection, so callers need no catch.
    expect(outcome).toBe(false);
    expect(list.current).toMatchObject({
      items: rows(1, 2),
      error,
      hasMore: true,
      initialLoading: false,
      refreshing: false,
      loadingMore: false,
    });
    expect(jest.mocked(toast.error).mock.calls).toEqual(title ? [[title, '没有网络']] : []);
  },
);

test('another try for a next page forgets that the last one failed', async () => {
  const list = await openList();
  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  await act(list.current.loadMore);
  holdNextCall(fetchPage);
  act(() => void list.current.loadMore());
  // Seen while the second try is still held: the old error goes at its start, not with its answer.
  expect(list.current).toMatchObject({ loadingMore: true, moreError: null });
});

test('a list that loads only when told so shows its first load as such', async () => {
  const { result } = renderHook(() => usePaginatedList({ fetchPage, autoLoad: false }));
  expect(result.current.initialLoading).toBe(false);
  const finish = holdNextCall(fetchPage);
  act(() => {
    result.current.reload();
  });
  expect(result.current.initialLoading).toBe(true);
  // What is thrown here has no message, so the general text stands in for it.
  await act(async () => finish(Promise.reject({ code: 5 })));
  expect(result.current).toMatchObject({
    error: '加载失败，请稍后重试',
    initialLoading: false,
  });
});

test('an answer that ended too early is told in the app’s own words', async () => {
  fetchPage.mockRejectedValueOnce(new SyntaxError('Unexpected end of JSON input'));
  const { result } = renderHook(() => usePaginatedList({ fetchPage, quiet: true }));
  await act(async () => {});
  expect(result.current.error).toBe('加载失败，请稍后重试');
});

test('the rows of another filter get no next page, and go when the new ones cannot be had', async () => {
  fetchPage.mockResolvedValueOnce(page([1, 2]));
  const { result: list, rerender } = renderHook(
    (filter: string) => usePaginatedList({ fetchPage, filter }),
    { initialProps: 'open' },
  );
  await act(async () => {});

  // The call must be held before `rerender`, as the hook starts the load of a new filter in its
  // layout effect. Gives back the function that ends that load.
  const choose = (filter: string) => {
    const finish = holdNextCall(fetchPage);
    rerender(filter);
    return (answer: PageResult<Row> | Promise<never>) => act(async () => finish(answer));
  };
  const finishPaid = choose('paid');
  await act(list.current.loadMore);
  // The first load and that of `paid`. The rows still showing belong to `open`, so a next page of
  // them would be mixed into another filter's list.
  expect(fetchPage).toHaveBeenCalledTimes(2);
  expect(list.current).toMatchObject({ items: rows(1, 2), error: null });

  const finishClosed = choose('closed');
  // The failure of a filter that is no longer chosen must neither show an error nor clear the
  // rows.
  await finishPaid(Promise.reject(new Error('太晚')));
  expect(list.current).toMatchObject({ items: rows(1, 2), error: null });
  await finishClosed(Promise.reject(new Error('没有网络')));
  // Rows 1 and 2 stayed only while the new ones could still come.
  expect(list.current).toMatchObject({ items: [], error: '没有网络' });

  fetchPage.mockResolvedValueOnce(page([5]));
  await act(list.current.retry);
  // This failure is for the same filter as the rows that show, so row 5 stays.
  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  await act(list.current.reload);
  expect(idsOf(list.current)).toEqual([5]);
});

test('where the rows of another filter go at once, none of them comes back, and no later page first', async () => {
  fetchPage.mockResolvedValueOnce({ ...page([1, 2]), total: 9 });
  const { result: list, rerender } = renderHook(
    (filter: string) => usePaginatedList({ fetchPage, filter, clearsAtOnce: true }),
    { initialProps: 'open' },
  );
  await act(async () => {});
  // Stays open across the change of filter, so that its row 3 arrives when the list already
  // belongs to `paid`.
  const finishMore = holdNextCall(fetchPage);
  act(() => void list.current.loadMore());

  const finishPaid = holdNextCall(fetchPage);
  rerender('paid');
  // The total goes with the rows, and the waiting for the old next page ends, although its call is
  // still open.
  const waiting = { items: [], total: undefined, initialLoading: true, loadingMore: false };
  expect(list.current).toMatchObject(waiting);
  await act(async () => finishMore(page([3])));
  expect(list.current).toMatchObject(waiting);

  // The first choice again, before the second one has its rows.
  fetchPage.mockRejectedValueOnce(new Error('没有网络'));
  // Back at `open`, the load starts anew and fails. Neither the earlier rows of `open` nor the
  // late row 4 of `paid` may fill the list.
  rerender('open');
  await act(async () => finishPaid(page([4])));
  expect(list.current).toMatchObject({ items: [], error: '没有网络', initialLoading: false });
  fetchPage.mockClear();
  await act(list.current.loadMore);
  // Without a first page there is nothing for a next one to follow.
  expect(fetchPage).not.toHaveBeenCalled();
});
