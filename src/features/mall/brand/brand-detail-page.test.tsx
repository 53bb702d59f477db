/*
 * Checks the brand page's sorting, filters, retry and handling of a bad id, with the three scene
 * requests replaced. The tests work the page by its labels and judge it by the last query sent for
 * products and by the text on screen.
 */
import { act, screen } from '@testing-library/react';
import {
  fetchSceneBrandDetail,
  fetchSceneConfig,
  fetchSceneProductList,
} from '@/services/api/scene-product';
import { openRoutes } from '@/test/open-routes';
import { press } from '@/test/press';
import { BrandDetailPage } from './brand-detail-page';

jest.mock('@/services/api/scene-product', () => ({
  ...jest.requireActual('@/services/api/scene-product'),
  fetchSceneBrandDetail: jest.fn(),
  fetchSceneConfig: jest.fn(),
  fetchSceneProductList: jest.fn(),
}));

const fetchBrand = jest.mocked(fetchSceneBrandDetail);
const fetchConfig = jest.mocked(fetchSceneConfig);
const fetchList = jest.mocked(fetchSceneProductList);

/**
 * The code is what ends up in the query, while the name is what the page shows.
 */
const option = (code: string, name: string) => ({ code, key: '', name });
/**
 * A filter field's key becomes the name of its query parameter, such as tankVolume: '60'.
 */
const CONFIG = {
  sortOptions: [option('price_asc', '价格从低到高')],
  scenarios: [],
  filterFields: [
    { key: 'tankVolume', name: '药箱容量', options: [option('40', '40升'), option('60', '60升')] },
    { key: 'energyMode', name: '动力方式', options: [option('oil', '油动')] },
  ],
};

beforeEach(() => {
  // Unlike clearing, this also drops implementations and unused one-time answers, so the defaults
  // are set again below. The brand request gets none.
  jest.resetAllMocks();
  fetchConfig.mockResolvedValue(CONFIG);
  fetchList.mockResolvedValue({ total: 0, list: [] });
});

const open = (brandId: string) =>
  act(async () =>
    openRoutes(`/brand?brandId=${brandId}&brandName=禾翎`, { './brand.tsx': BrandDetailPage }),
  );
const shows = (text: string) => screen.queryByText(text) !== null;

test('one option of each filter counts at once, until it is pressed again', async () => {
  await open('7');
  await press('排序筛选');
  await press('价格从低到高', 'radio');
  // Choosing a sort order closes its options at once.
  expect(screen.queryByRole('radio')).toBeNull();
  await press('机型参数筛选');
  await press('药箱容量40升', 'radio');
  // Replaces the 40 litres chosen before. Together with the energy mode that makes two filters,
  // not three.
  await press('药箱容量60升', 'radio');
  await press('动力方式油动', 'radio');
  expect(shows('筛选 2')).toBe(true);
  const query = { brandId: '7', pageNum: 1, pageSize: 50, tankVolume: '60', energyMode: 'oil' };
  expect(fetchList).toHaveBeenLastCalledWith({ ...query, sort: 'price_asc' });

  // The button now bears the name of the chosen order. Choosing that again removes sort from the
  // query and leaves the filters alone.
  await press('价格从低到高筛选');
  await press('价格从低到高', 'radio');
  expect(fetchList).toHaveBeenLastCalledWith(query);
});

test('another try loads whatever the page lacks', async () => {
  // All three requests fail a single time, so the page opens with neither products nor sort
  // options.
  fetchBrand.mockRejectedValueOnce({});
  fetchConfig.mockRejectedValueOnce({});
  fetchList.mockRejectedValueOnce({});
  await open('7');
  expect([shows('获取商品列表失败'), shows('排序')]).toEqual([true, false]);
  fetchBrand.mockResolvedValueOnce({ name: '禾翎智能', onSaleCount: 3 } as never);
  // One press must repeat all three requests: the brand's name, the sort button and the empty
  // list's text each come from a different one.
  await press('重试');
  expect(['禾翎智能', '排序', '暂无相关机型'].map(shows)).toEqual([true, true, true]);
});

test('an id that can be none loads no machines', async () => {
  // The leading zero makes the id invalid. The name from the route still shows, but no retry is
  // offered, as it couldn't help.
  await open('012');
  expect(['禾翎', '品牌信息无效', '重试'].map(shows)).toEqual([true, true, false]);
  expect([fetchConfig, fetchList].map(({ mock }) => mock.calls)).toEqual([[], []]);
});
