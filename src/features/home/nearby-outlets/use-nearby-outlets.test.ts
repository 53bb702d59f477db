/*
 * Tests the hook without any screen: how pages are joined, and which answer counts when several
 * loads overlap. Requests are held back and finished in a chosen order, while `rerender` with
 * another position stands for a move. Outlets are reduced to one-letter ids, so a whole list reads
 * as one word.
 */
import { act, renderHook } from '@testing-library/react';
import { fetchStoreList } from '@/services/api/store';
import { holdNextCall } from '@/test/hold-next-call';
import { useNearbyOutlets } from './use-nearby-outlets';

jest.mock('@/services/api/store');

const fetchStores = jest.mocked(fetchStoreList);
const onMoreFailed = jest.fn();
const NOWHERE = { lng: 0, lat: 0 };
const HEFEI = { lng: 117.2, lat: 31.8 };
const SHANGHAI = { lng: 121.4, lat: 31.2 };

/**
 * Each letter becomes one outlet. The default total of 12 is more than any page here brings, so
 * `loadMore` still has something to ask for.
 */
const page = (ids: string, total = 12) =>
  ({ list: [...ids].map((merchantId) => ({ merchantId })), total }) as Awaited<
    ReturnType<typeof fetchStoreList>
  >;

async function open(position = HEFEI) {
  const outlets = renderHook((place) => useNearbyOutlets({ ...place, onMoreFailed }), {
    initialProps: position,
  });
  // Lets an answer that is ready arrive and be drawn. A held request is still running after this.
  await act(async () => {});
  return outlets;
}

type Outlets = Awaited<ReturnType<typeof open>>;

const idsOf = ({ result }: Outlets) =>
  result.current.outlets.map(({ merchantId }) => merchantId).join('');

/** Starts a load that tells how it ended. */
function start({ result }: Outlets, action: 'refresh' | 'loadMore') {
  let completion!: Promise<boolean>;
  act(() => {
    completion = result.current[action]();
  });
  return completion;
}

beforeEach(() => {
  jest.resetAllMocks();
});

test('further pages add what is new, one at a time, until all are there', async () => {
  fetchStores.mockResolvedValueOnce(page('abcde', 7));
  const outlets = await open();
  const finish = holdNextCall(fetchStores);
  // The second call comes before any answer, finds `loadingMore` already set in the ref, and
  // completes with `false` without a request.
  const both = [start(outlets, 'loadMore'), start(outlets, 'loadMore')];
  expect(outlets.result.current.loadingMore).toBe(true);
  // The `e` is on both pages, as when a new outlet has pushed it on. It is kept once: 5 + 3 - 1 =
  // 7, which is the total, so the next `loadMore` asks for nothing.
  await act(async () => finish(page('efg', 7)));
  expect(await Promise.all(both)).toEqual([true, false]);
  expect(idsOf(outlets)).toBe('abcdefg');
  expect(await start(outlets, 'loadMore')).toBe(false);

  const filters = { latitude: 31.8, longitude: 117.2, sort: 'nearby', pageSize: 5 };
  expect(fetchStores.mock.calls).toEqual([
    [{ ...filters, pageNum: 1 }],
    [{ ...filters, pageNum: 2 }],
  ]);
});

test('a further page that fails is told, and can be asked for again', async () => {
  fetchStores.mockResolvedValueOnce(page('abcde'));
  const outlets = await open();
  fetchStores.mockRejectedValueOnce(new Error());
  expect(await act(outlets.result.current.loadMore)).toBe(false);
  expect(onMoreFailed).toHaveBeenCalledTimes(1);
  // The failure left `lastPage` at 1, so this answers page 2 again.
  fetchStores.mockResolvedValueOnce(page('fgh'));
  expect(await act(outlets.result.current.loadMore)).toBe(true);
  expect(idsOf(outlets)).toBe('abcdefgh');
});

test('answers for an earlier place change nothing, whether they come or fail', async () => {
  // Two loads for the first position are held: the one from mounting and a refresh. The move then
  // starts a third, which is the newest.
  const finishFirst = holdNextCall(fetchStores);
  const outlets = await open(NOWHERE);
  const finishRefresh = holdNextCall(fetchStores);
  const refreshed = start(outlets, 'refresh');
  fetchStores.mockResolvedValueOnce(page('vwxyz'));
  outlets.rerender(HEFEI);
  await act(async () => {});
  await act(async () => finishFirst(page('abcde', 99)));
  await act(async () => finishRefresh(Promise.reject(new Error())));
  // Its own request failed, but a refresh that was overtaken completes with the result of the
  // newest, which succeeded.
  expect(await refreshed).toBe(true);
  expect(idsOf(outlets)).toBe('vwxyz');
  expect(outlets.result.current).toMatchObject({ total: 12, loading: false, error: undefined });

  // Functions, so that the rejected promise is made only when it is handed over and doesn't count
  // as unhandled before.
  for (const answer of [async () => page('fgh'), () => Promise.reject(new Error())]) {
    const finishMore = holdNextCall(fetchStores);
    const more = start(outlets, 'loadMore');
    fetchStores.mockResolvedValueOnce(page('abcde'));
    expect(await act(outlets.result.current.refresh)).toBe(true);
    // The refresh has to clear this itself, since the load it supersedes returns without touching
    // the state.
    expect(outlets.result.current.loadingMore).toBe(false);
    await act(async () => finishMore(answer()));
    expect(await more).toBe(false);
    // In the second round the refresh brings the same ids as before. The old load is still
    // dropped, because lists are compared by identity and not by content.
    expect(idsOf(outlets)).toBe('abcde');
  }
  expect(onMoreFailed).not.toHaveBeenCalled();
});

test('a refresh that a newer one has overtaken ends as that one did', async () => {
  fetchStores.mockResolvedValueOnce(page('abcde'));
  const outlets = await open();
  const finish = holdNextCall(fetchStores);
  const overtaken = start(outlets, 'refresh');
  // Meant for the request that the move to the next position starts; the refresh above already has
  // its held one.
  fetchStores.mockRejectedValueOnce(new Error());
  outlets.rerender(SHANGHAI);
  await act(async () => finish(page('fghij')));
  expect(await overtaken).toBe(false);
  expect(idsOf(outlets)).toBe('abcde');
});

test('the outlets of a place stay, and go on, until those of the next one are there', async () => {
  fetchStores.mockResolvedValueOnce(page('abcde'));
  const outlets = await open();
  // One failure for the load that the move starts, one for the refresh below.
  fetchStores.mockRejectedValueOnce(new Error()).mockRejectedValueOnce(new Error());
  outlets.rerender(SHANGHAI);
  await act(async () => {});
  expect(await act(outlets.result.current.refresh)).toBe(false);
  expect(idsOf(outlets)).toBe('abcde');
  fetchStores.mockResolvedValueOnce(page('fghij'));
  // The position is already the new one, but the list still carries the filters it was loaded
  // with, so its second page is asked for around the former place.
  await act(outlets.result.current.loadMore);
  expect(fetchStores).toHaveBeenLastCalledWith(
    expect.objectContaining({ longitude: HEFEI.lng, pageNum: 2 }),
  );
});
