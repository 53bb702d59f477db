/*
 * Tests the product list page through what a user sees and presses, and the impression hook by
 * itself. The page tests open the real page on a route with the two fetches mocked, then compare
 * the tags on screen with the query of the last list call. The hook test feeds lists of visible
 * cards to the callback and reads the reported events. The mocks are shared, so their calls are
 * cleared and their answers set again before each test.
 */
import { act, renderHook, screen } from '@testing-library/react';
import type { ViewToken } from 'react-native';
import { useScreenAround } from '@/core/navigation/screen-around';
import type { SceneProductItem } from '@/features/mall/machines/items';
import { trackEventData } from '@/services/analytics';
import { fetchSceneConfig, fetchSceneProductList } from '@/services/api/scene-product';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { ProductListPage } from './product-list-page';
import { useImpressions } from './use-impressions';

// Mocked without a factory, so useScreenAround gives undefined until a test sets it, as the last
// one does.
jest.mock('@/core/navigation/screen-around');
// The event names stay real; only the sending is replaced.
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/analytics-event'),
  trackEventData: jest.fn(),
}));
// getOptionCode has to stay real, since the page finds and compares options by it.
jest.mock('@/services/api/scene-product', () => ({
  ...jest.requireActual('@/services/api/scene-product'),
  fetchSceneConfig: jest.fn(),
  fetchSceneProductList: jest.fn(),
}));

const fetchList = jest.mocked(fetchSceneProductList);
const fetchConfig = jest.mocked(fetchSceneConfig);

const option = (code: string, name: string) => ({ code, key: '', name });
const CONFIG = {
  sortOptions: [option('default', '综合排序'), option('price_asc', '价格从低到高')],
  // Known by another name.
  scenarios: [{ code: '', key: 'agriculture', name: '农业植保' }, option('cleaning', '清洗作业')],
  filterFields: [
    { key: 'tankVolume', name: '药箱容量', options: [option('40', '40-60升')] },
    { key: 'sprayWidth', name: '喷幅', options: [] },
  ],
};

beforeEach(() => {
  // The counts below, such as one list call before submitting, hold only when the calls of earlier
  // tests are gone.
  jest.clearAllMocks();
  fetchConfig.mockResolvedValue(CONFIG);
  fetchList.mockResolvedValue({ total: 0, list: [] });
});

const FILTER = '筛选场景选机商品';
/**
 * The async act lets the first answers arrive before a test goes on.
 */
const openPage = () => act(async () => openRoutes('/list', { './list.tsx': ProductListPage }));
const openPanel = () => press(FILTER);
const tags = () =>
  screen.queryAllByRole('button', { name: /^移除筛选/ }).map((tag) => tag.textContent);
const lastQuery = () => fetchList.mock.lastCall?.[0];

test('what is chosen counts once it is submitted, and each of its tags takes it back', async () => {
  await openPage();
  expect(screen.getByText('0 款商品')).toBeTruthy();
  await openPanel();
  expect(screen.queryByText('喷幅')).toBeNull();
  await press('应用场景清洗作业', 'checkbox');
  await press('应用场景农业植保', 'checkbox');
  await press('排序综合排序', 'radio');
  await press('排序价格从低到高', 'radio');
  await press('药箱容量40-60升', 'radio');
  // One for each scene pressed. The three radio presses aren't reported.
  expect(trackEventData).toHaveBeenCalledTimes(2);
  // Still the call of the first load: five presses in the panel have asked for nothing.
  expect(fetchList).toHaveBeenCalledTimes(1);
  await press('提交');
  expect(tags()).toEqual(['清洗作业', '农业植保', '价格从低到高', '40-60升']);
  expect(screen.getByText('暂无符合条件的机型，可调整筛选后重试')).toBeTruthy();
  const query = { pageNum: 1, pageSize: 10, sort: 'price_asc', tankVolume: '40' };
  expect(lastQuery()).toEqual({ ...query, scenarios: ['cleaning', 'agriculture'] });

  // The second press of a double one would hit the next tag.
  await press('移除筛选清洗作业');
  await press('移除筛选农业植保');
  // Four tags less one: only the first of the two presses took effect.
  expect(tags()).toEqual(['农业植保', '价格从低到高', '40-60升']);
  expect(lastQuery()).toEqual({ ...query, scenarios: ['agriculture'] });

  // The reset is cancelled, so the panel must open again with the submitted price_asc and not with
  // the emptied draft.
  await openPanel();
  await press('重置');
  await press('取消');
  await openPanel();
  expect(screen.getByRole('radio', { name: '排序价格从低到高', checked: true })).toBeTruthy();
  await press('重置');
  await press('提交');
  expect(tags()).toEqual([]);
  // With nothing chosen the query has no filter keys at all, not even empty ones.
  expect(lastQuery()).toEqual({ pageNum: 1, pageSize: 10 });
});

test('a choice that could not be loaded can be loaded again', async () => {
  // The error has no text of its own, so the page's failureText is what shows. It fails just once,
  // and the retry gets CONFIG.
  fetchConfig.mockRejectedValueOnce({});
  await openPage();
  await openPanel();
  expect(screen.getByText('获取筛选配置失败')).toBeTruthy();
  await press('重试');
  expect(screen.getByRole('radio', { name: '排序综合排序' })).toBeTruthy();
});

test('each machine is reported once, and none that comes while another page lies above', () => {
  let isInFront = true;
  // isFocused reads the flag when it is called, so changing isInFront is enough to cover or
  // uncover the screen.
  const getScreen = () => ({ isFocused: () => isInFront }) as ReturnType<typeof useScreenAround>;
  jest.mocked(useScreenAround).mockImplementation(getScreen);
  const { result, rerender } = renderHook(useImpressions);
  const report = result.current;
  const see = (...ids: string[]) =>
    report({
      viewableItems: ids.map((productId) => ({
        item: { productId, name: `植保机 ${productId}` },
      })) as ViewToken<SceneProductItem>[],
    });
  see('1', '2');
  isInFront = false;
  see('2', '3');
  isInFront = true;
  rerender();
  see('2', '4');
  const events = jest.mocked(trackEventData).mock.calls;
  // 2 comes three times but counts once. 3 came only while the screen was covered, so it is
  // missing.
  expect(events.map(([, data]) => data?.product_id)).toEqual(['1', '2', '4']);
  // After a render it must still be the same function, as a list may not be given another one.
  expect(result.current).toBe(report);
});
