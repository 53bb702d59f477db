/*
 * Checks how the store calls turn loose server answers into complete values. A test sets an answer
 * with answerWith, calls a fetch and compares what comes back. The answer stays in place until the
 * next answerWith, so several calls can read the same one.
 */
import { request } from '@/core/http';
import {
  fetchNearbyServiceList,
  fetchStoreCatalogList,
  fetchStoreHomeDetail,
  fetchStoreItemDetail,
  fetchStoreList,
} from './store';

// Jest lifts this above the imports, so the store module gets the mocked request too. The rest
// stays real, as readShown needs the true ApiError to throw.
jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

const answerWith = (answer: unknown) => jest.mocked(request).mockResolvedValue(answer);

const PAGE = { pageNum: 1, pageSize: 10 };

test('rows of stores read odd members as empty ones, and know a missing distance', async () => {
  // A negative distance becomes 0, while words, undefined and an absent member, as in the fifth
  // row, become null.
  const list = ['3.5', -2, '很近', undefined].map((distanceKm) => ({ distanceKm }));
  answerWith({ total: '很多', list: [...list, { businessScopes: ['植保', '', 12] }] });
  const { total, list: stores } = await fetchStoreList();
  expect(total).toBe(0);
  expect(stores.map(({ distanceKm }) => distanceKm)).toEqual([3.5, 0, null, null, null]);
  expect(stores[4]).toEqual({
    businessScopes: ['植保', '12'],
    contactAddress: '',
    contactPhone: '',
    distanceKm: null,
    distanceText: '',
    merchantId: '',
    shopIntroduction: '',
    shopLogoUrl: '',
    shopName: '',
  });
  // The same answer is read again, but the nearby list uses toCount for the distance: what was
  // null is now 0, and 3.5 keeps its fraction.
  const position = { latitude: 31.8, longitude: 117.2 };
  const nearby = await fetchNearbyServiceList({ ...PAGE, ...position, serviceType: 'agri' });
  expect(nearby.list.map(({ distanceKm }) => distanceKm)).toEqual([3.5, 0, 0, 0, 0]);
});

test('a store is written to under its own id unless it has another one, and shows whole tabs only', async () => {
  // Only the first tab is whole: the second has an empty key, the third no label.
  const tabs = [{ key: 'repair', label: '维修' }, { key: '', label: '空' }, { key: 'school' }];
  // The numeric id reads as text and also fills the absent merchantImUserId. Latitude 0 is a real
  // coordinate and must not turn into null.
  answerWith({ merchantId: 88, latitude: 0, longitude: '东经', hasLocation: 1, tabs });
  expect(await fetchStoreHomeDetail({ merchantId: '88' })).toMatchObject({
    merchantImUserId: '88',
    hasLocation: true,
    latitude: 0,
    longitude: null,
    tabs: [{ key: 'repair', label: '维修' }],
  });
  // An empty text has to give null, although Number('') would be 0.
  answerWith({ hasLocation: true, latitude: '', longitude: '117.2' });
  const unplaced = await fetchStoreHomeDetail({ merchantId: '88' });
  expect([unplaced.latitude, unplaced.longitude]).toEqual([null, 117.2]);
  answerWith({ code: 0, message: 'ok' });
  await expect(fetchStoreHomeDetail({ merchantId: '88' })).rejects.toThrow('店铺信息加载失败');
});

test('goods belong to the store that was asked for them', async () => {
  // The first row lacks a merchant and takes the one asked for; the second keeps its own.
  answerWith({ total: 2, list: [{ itemId: 1, stock: -1 }, { merchantId: 9 }] });
  const query = { ...PAGE, tabType: 'agricultural' };
  const idsOf = async (merchantId?: string) =>
    (await fetchStoreCatalogList({ ...query, merchantId })).list.map((item) => item.merchantId);
  expect(await idsOf('7')).toEqual(['7', '9']);
  expect(await idsOf()).toEqual(['', '9']);

  // The tab that was asked for decides itemType, even against the server's 'school'.
  answerWith({ itemId: 1, itemType: 'school' });
  const item = await fetchStoreItemDetail({ itemId: '1', merchantId: '7', tabType: 'repair' });
  expect(item).toMatchObject({
    itemType: 'repair',
    bannerContent: [],
    canBuy: false,
    merchant: { merchantId: '7', merchantImUserId: '7', shopName: '' },
  });
});
