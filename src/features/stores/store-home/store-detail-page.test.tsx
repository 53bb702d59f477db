/*
 * Runs the real shop page against a faked server and checks what shows, what was asked and which
 * toasts appear. The tests change `store` and `shelves` between steps, and `answer` reads them
 * anew at each request, so a reload or a pull meets the new state. Navigation, sharing, links and
 * the map are mocks, whose calls are compared.
 */
import { act, screen } from '@testing-library/react';
import { ApiError, request } from '@/core/http';
import { openPage } from '@/core/navigation/open-page';
import { registerToastHandler } from '@/core/toast';
import { openUrl } from '@/platform/opener';
import { shareStore } from '@/services/share-links';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, settle, tap } from '@/test/press';
import { pull } from '@/test/pull';
import { openMapNav } from '@/ui/map-navigation';
import { StoreDetailPage } from './store-detail-page';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));
jest.mock('@/core/navigation/open-page', () => ({ openPage: jest.fn() }));
jest.mock('@/platform/opener', () => ({ openUrl: jest.fn() }));
jest.mock('@/services/share-links', () => ({ shareStore: jest.fn() }));
jest.mock('@/ui/map-navigation', () => ({ openMapNav: jest.fn() }));

const OFFLINE = new ApiError(0, '网络异常');
const TABS = [
  { key: 'repair', label: '维修' },
  { key: 'spare_part', label: '零配件' },
];
const STORE = { merchantId: '5', shopName: '云翼维修站', tabs: TABS };

/** What the server answers; an error fails. */
let store: object | Error;
/**
 * Rows by tab key; an error in place of the rows fails that tab alone.
 */
let shelves: Record<string, object[] | Error>;
/**
 * One entry per answered request: the merchant's id for the shop, or tab and page such as 'repair
 * 1'.
 */
const asked: string[] = [];
const toasts: string[] = [];
const shows = (text: string) => screen.queryAllByText(text).length > 0;

/**
 * Tells the two requests apart by the end of their path. Throwing inside an async function rejects
 * the request, as a real failure would.
 */
async function answer(path: string, { data }: { data: Record<string, string> }) {
  const isHome = path.endsWith('/store/detail');
  asked.push(isHome ? data.merchantId : `${data.tabType} ${data.pageNum}`);
  const found = isHome ? store : shelves[data.tabType];
  if (found instanceof Error) throw found;
  return isHome ? found : { list: found, total: (found as object[]).length };
}

async function open(query = 'storeId=5') {
  openRoutes(`/mall/store-detail?${query}`, { './mall/store-detail.tsx': StoreDetailPage });
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  asked.length = 0;
  toasts.length = 0;
  // The trim removes the space that is left where a toast has a title only.
  registerToastHandler(({ title, message }) => toasts.push([title, message].join(' ').trim()));
  // `clearAllMocks` forgets calls but keeps implementations, so `request` is reset too before it
  // gets `answer` again.
  jest
    .mocked(request)
    .mockReset()
    .mockImplementation(answer as typeof request);
  store = STORE;
  shelves = {
    repair: [{ itemId: '1', itemType: 'repair', productTitle: '换电机', stock: 3 }],
    spare_part: [{ itemId: '2', itemType: 'spare_part', productTitle: '桨叶', priceText: '¥9' }],
  };
});
afterEach(() => jest.useRealTimers());

test('each tab loads once, and a late answer reaches no other tab', async () => {
  // Both ids are given to show that `storeId` wins: the shop asked for is 5, not 9.
  await open('storeId=5&shopId=9');
  expect(asked).toEqual(['5', 'repair 1']);
  expect(['维修 · 零配件', '换电机', '面议', '库存 3'].filter((text) => !shows(text))).toEqual([]);

  // The held request doesn't pass through `answer` and leaves no entry in `asked`. That the log is
  // unchanged at the end therefore shows that neither tab was asked for again.
  const answerParts = holdNextCall(jest.mocked(request));
  await press('零配件', 'tab');
  expect([shows('换电机'), shows('正在加载店铺内容')]).toEqual([false, true]);
  await press('维修', 'tab');
  // The parts arrive while the repair tab is open: they must be kept for their own tab without
  // showing here.
  await act(async () => answerParts({ list: shelves.spare_part, total: 1 }));
  expect([shows('换电机'), shows('桨叶')]).toEqual([true, false]);
  await press('零配件', 'tab');
  expect([shows('桨叶'), shows('暂时缺货')]).toEqual([true, true]);
  expect(asked).toEqual(['5', 'repair 1']);
});

test('a pull that half failed says so and keeps what shows', async () => {
  await open();
  // Only the shop's request fails now. Its old name has to stay, while the tab's new row still
  // replaces the former one.
  store = OFFLINE;
  shelves.repair = [{ itemId: '3', itemType: 'repair', productTitle: '换水泵' }];
  expect(await pull('云翼维修站')).toBe('刷新失败');
  expect([shows('云翼维修站'), shows('换水泵')]).toEqual([true, true]);
  expect(toasts).toEqual(['刷新失败 部分内容未更新，请稍后重试']);
});

test('where the open tab has gone, the first one opens', async () => {
  await open();
  await press('零配件', 'tab');
  // The chosen tab is missing from the new list, so the page falls back to 'repair', whose rows
  // were loaded before.
  store = { ...STORE, tabs: [TABS[0], { key: 'school', label: '课程' }] };
  await pull('云翼维修站');
  await settle();
  expect([shows('换电机'), shows('桨叶')]).toEqual([true, false]);
});

test('what could not be loaded can be tried again, also a tab alone', async () => {
  // Both requests fail at first. The page's own button brings back the shop, whose tab still
  // fails, and the tab's button then loads just the rows.
  store = OFFLINE;
  shelves.repair = OFFLINE;
  await open();
  expect([shows('店铺暂时无法访问'), shows('网络异常')]).toEqual([true, true]);
  store = STORE;
  await tap('重新加载');
  expect(shows('内容加载失败')).toBe(true);
  shelves.repair = [];
  await tap('重试');
  expect(shows('这里什么都没有')).toBe(true);
});

test.each([
  ['', '店铺ID无效'],
  ['shopId=9', '这里什么都没有'],
])('an address with "%s" shows %s', async (query, text) => {
  // The answer has neither a name nor tabs. Without any id the page reports that instead, and
  // `shopId` alone is enough to load the shop.
  store = { shopIntroduction: ' ' };
  await open(query);
  expect(shows(text)).toBe(true);
});

test.each([
  ['spare_part', '/mall/spare-part-detail', { productId: '7' }],
  ['school', '/mall/store-item-detail', { itemId: '7', itemType: 'school', merchantId: '5' }],
  ['second_hand', '/mall/product-detail', { productId: '7', source: 'secondHand' }],
  ['drone', '/mall/product-detail', { productId: '7', source: 'scene' }],
])('a row of the kind %s opens %s, once', async (itemType, pathname, params) => {
  // Each row is put on the repair shelf, so it must be the row's own kind that picks the page, not
  // the open tab. The id comes as a number and leaves as a string.
  shelves.repair = [{ itemId: 7, itemType, productTitle: '甲' }];
  await open();
  await press('查看甲详情');
  await press('查看甲详情');
  expect(jest.mocked(openPage).mock.calls).toEqual([[{ pathname, params }]]);
});

test('a shop is shared, called, written to and found on the map', async () => {
  jest.mocked(shareStore).mockRejectedValue(new Error());
  jest.mocked(openUrl).mockRejectedValue(new Error());
  // A latitude of 0 is a real place and must not count as missing. The spaces around the phone
  // number are dropped before dialling.
  store = { ...STORE, contactPhone: ' 0551 ', hasLocation: true, latitude: 0, longitude: 117 };
  await open();
  for (const name of ['分享', '电话', '在线咨询', '到店导航']) await tap(name);
  expect(shareStore).toHaveBeenCalledWith('5', '云翼维修站');
  expect(openUrl).toHaveBeenCalledWith('tel:0551');
  expect(openPage).toHaveBeenCalledWith({
    pathname: '/chat-demo',
    params: { conversationID: 'C2C5' },
  });
  expect(openMapNav).toHaveBeenCalledWith({ lat: 0, lng: 117, name: '云翼维修站' });
  expect(toasts).toEqual(['分享失败 请稍后重试', '无法拨打电话 0551']);
});

test('a shop without phone, place and id says what it lacks', async () => {
  // A blank phone counts as none, and a latitude without its longitude is no place, whatever
  // `hasLocation` says. The id in the address doesn't stand in for the one that the answer lacks.
  store = { contactPhone: ' ', hasLocation: true, latitude: 31 };
  await open();
  for (const name of ['电话', '在线咨询', '到店导航']) await tap(name);
  expect(toasts).toEqual(['暂无联系电话', '暂无在线客服', '暂无店铺位置信息']);
});
