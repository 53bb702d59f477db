/*
 * Tests the list hook against a mocked request: how the query is put together, how pages join up,
 * and what failures leave behind. Answers are queued one by one before the step that uses them, so
 * their order has to follow the order of the loads.
 */
import { act, renderHook } from '@testing-library/react';
import { toast } from '@/core/toast';
import { fetchSceneProductList, type SceneProduct } from '@/services/api/scene-product';
import { useSceneProductList } from './use-scene-product-list';

jest.mock('@/core/toast');
jest.mock('@/services/api/scene-product');

const fetchList = jest.mocked(fetchSceneProductList);
const product = (productId: string) =>
  ({
    productId,
    productTitle: `植保机 ${productId}`,
    scenarioNames: [],
  }) as unknown as SceneProduct;
const answer = (total: number, ...ids: string[]) => ({ total, list: ids.map(product) });

// A reset also drops answers that an earlier test queued but didn't use.
beforeEach(() => jest.resetAllMocks());

test('asks for what is chosen, page by page, and keeps its rows when one fails', async () => {
  fetchList.mockResolvedValueOnce(answer(5, '8', '9'));
  // Each key tests a rule: `sort` sends its first value and wins over that of `baseParams`,
  // `scene` goes out whole as `scenarios`, and the empty `tankVolume` and the unknown `color` add
  // nothing.
  const filters = { sort: ['price_asc', 'x'], scene: ['b', 'a'], tankVolume: [], color: ['red'] };
  const { result: list } = renderHook(() =>
    useSceneProductList(filters, { baseParams: { brandId: '3', sort: 'new' }, pageSize: 2 }),
  );
  expect(list.current).toMatchObject({ items: [], initialLoading: true });
  await act(async () => {});
  const query = { brandId: '3', sort: 'price_asc', scenarios: ['b', 'a'], pageSize: 2 };
  expect(fetchList.mock.calls).toEqual([[{ ...query, pageNum: 1 }]]);

  fetchList.mockRejectedValueOnce(new Error('网络异常'));
  await act(list.current.loadMore);
  expect(list.current).toMatchObject({ error: null, hasMore: true, total: 5 });
  // The failed page is asked for again. Product 9 comes a second time, as rows do when the
  // server's list shifts between two pages.
  fetchList.mockResolvedValueOnce(answer(5, '9', '10'));
  await act(list.current.loadMore);
  fetchList.mockResolvedValueOnce(answer(5, '11'));
  await act(list.current.loadMore);
  expect(fetchList).toHaveBeenLastCalledWith({ ...query, pageNum: 3 });
  // The number after the dash is the place in the whole list: page 3 with two per page starts at
  // 4. Product 9 stays once, with its later place.
  expect(list.current.items.map(({ id }) => id)).toEqual(['8-0', '9-2', '10-3', '11-4']);
  expect(list.current.hasMore).toBe(false);
  expect(toast.error).not.toHaveBeenCalled();
});

test('another try shows the waiting, and a pull learns how it ended', async () => {
  // An error without a message makes the hook fall back on its own text.
  fetchList.mockRejectedValueOnce({});
  const { result: list } = renderHook(() => useSceneProductList({}));
  await act(async () => {});
  expect(list.current).toMatchObject({ error: '获取商品列表失败', initialLoading: false });

  fetchList.mockResolvedValueOnce(answer(1, '8'));
  let retry: Promise<boolean> | undefined;
  // This `act` isn't awaited, so that the state during the load can be looked at before the
  // promise is.
  act(() => {
    retry = list.current.retry();
  });
  expect(list.current).toMatchObject({ error: null, initialLoading: true });
  await act(async () => expect(await retry).toBe(true));

  fetchList.mockRejectedValueOnce(new Error('网络异常'));
  await act(async () => expect(await list.current.refresh()).toBe(false));
  expect(list.current.items).toHaveLength(1);
});
