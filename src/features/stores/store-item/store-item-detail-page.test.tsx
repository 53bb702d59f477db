/*
 * Opens the item pages by address in a small router and checks what a reader sees, what is asked
 * of the server and which toasts come up. Only the request function is replaced, so the parsing of
 * params, the reading of answers and the loading of records run as they are. The cases go from
 * addresses and kinds to failed loads, buying and booking.
 */
import { act, screen } from '@testing-library/react';
import { Stack } from 'expo-router';
import { Text } from 'react-native';
import { noteChange } from '@/core/changes';
import { ApiError, request } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { registerToastHandler } from '@/core/toast';
import { openRoutes } from '@/test/open-routes';
import { press, settle, type } from '@/test/press';
import { pull } from '@/test/pull';
import { CourseDetailPage } from './course-detail-page';
import { FarmGoodsPage } from './farm-goods-page';
import { StoreItemDetailPage } from './store-item-detail-page';

// ApiError and the id helpers stay real, because the pages rely on them to refuse a bad address.
jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

const OFFLINE = new ApiError(0, '网络异常');
/**
 * Leaves out canBuy, the pictures, the description and the shop's fields, so that the tests also
 * cover what the page shows in their absence.
 */
const ITEM = { itemId: 12, productTitle: '水泵检修', priceText: '¥80', stock: 6, merchant: {} };
const ask = jest.mocked(request);
const toasts: string[] = [];
/**
 * Looks for all matches, because a text that appears twice would make the single query throw.
 */
const shows = (text: string) => screen.queryAllByText(text).length > 0;
const hasButton = (name: string) => screen.queryAllByRole('button', { name }).length > 0;

/**
 * Stands in for the order page and prints the params it got, such as 'school 12'.
 */
function Bought() {
  const { productId, productType } = useRouteParams<'/mall/order-confirm'>();
  return <Text>{`${productType} ${productId}`}</Text>;
}

async function open(address: string) {
  openRoutes(address, {
    './_layout.tsx': () => <Stack screenOptions={{ headerShown: false }} />,
    './circle/farm-res-product.tsx': FarmGoodsPage,
    './circle/school-course.tsx': CourseDetailPage,
    './mall/order-confirm.tsx': Bought,
    './mall/store-item-detail.tsx': StoreItemDetailPage,
  });
  await settle();
}

const openItem = (itemType: string) =>
  open(`/mall/store-item-detail?itemId=12&merchantId=3&itemType=${itemType}`);

beforeEach(() => {
  jest.useFakeTimers();
  toasts.length = 0;
  // A toast without a message would end in a blank, hence the trim.
  registerToastHandler(({ title, message }) => toasts.push([title, message].join(' ').trim()));
  // Drops the calls and any unused one-time answers of the test before; the usual answer has to be
  // set again after it.
  ask.mockReset();
  ask.mockResolvedValue(ITEM);
});
afterEach(() => jest.useRealTimers());

// The second address uses the other param names, and its %2012 is ' 12', which has to be asked for
// as '12'. The last two name no kind and get that of their page.
test.each([
  ['/mall/store-item-detail?itemId=12&merchantId=3&itemType=repair', 'repair', '维修服务'],
  ['/mall/store-item-detail?productId=%2012&shopId=3&itemType=school', 'school', '飞校课程'],
  ['/circle/school-course?itemId=12&merchantId=3', 'school', '飞校课程'],
  ['/circle/farm-res-product?itemId=12&merchantId=3', 'agricultural', '农资服务'],
])('%s shows one of the kind %s', async (address, tabType, kind) => {
  await open(address);
  expect(ask.mock.lastCall?.[1]?.data).toEqual({ itemId: '12', merchantId: '3', tabType });
  expect(shows(kind)).toBe(true);
});

// An address must give two well-formed ids and a known kind. 'toString' is a name that plain
// objects inherit, '012' has a leading zero, and an empty itemType doesn't fall back to the page's
// default.
test.each([
  '/mall/store-item-detail?itemId=12&merchantId=3&itemType=spare_part',
  '/mall/store-item-detail?itemId=12&merchantId=3&itemType=toString',
  '/mall/store-item-detail?itemId=12&merchantId=3',
  '/circle/school-course?itemId=12&merchantId=3&itemType=',
  '/circle/school-course?itemId=012&merchantId=3',
  '/circle/school-course?itemId=12',
])('for %s nobody is asked', async (address) => {
  await open(address);
  expect([shows('商品信息无效'), ask.mock.calls]).toEqual([true, []]);
});

// The third case has no canBuy, so no action may show. A text has to match an element's whole
// text, so '江' must stand apart from the shop's name.
test.each([
  ['repair', {}, ['¥80', '库存 6', '平台商家', '暂无商品详情'], '预约'],
  ['school', { canBuy: true, stock: 0, priceText: '' }, ['面议', '暂时缺货'], '立即购买'],
  ['school', { merchant: { shopName: '江淮飞校' } }, ['江', '江淮飞校'], undefined],
])('a %s with %j shows %j, and offers %s', async (kind, record, texts, action) => {
  ask.mockResolvedValue({ ...ITEM, ...record });
  await openItem(kind);
  expect(texts.filter((text) => !shows(text))).toEqual([]);
  expect(['预约', '立即购买'].filter(hasButton)).toEqual(action ? [action] : []);
});

// Five entries come in: the preview a.png and the four of the banner. The second a.png and the
// later video c.MOV drop out, which leaves b.mp4, a.png and d.png, hence 1/3.
test('the first video comes before the pictures, each of which shows once', async () => {
  const bannerContent = [' b.mp4?t=1 ', 'a.png', 'c.MOV', 'd.png'];
  ask.mockResolvedValue({ ...ITEM, previewImg: 'a.png', bannerContent });
  await openItem('school');
  expect(shows('1/3')).toBe(true);
  const videos = [...document.querySelectorAll('video')].map(({ src }) => src.split('/').at(-1));
  expect(videos).toEqual(['b.mp4?t=1']);
});

test('a pull that failed keeps the item, and a first load that failed can be tried again', async () => {
  // Fails the first load only; the retry gets the usual answer again.
  ask.mockRejectedValueOnce(OFFLINE);
  await openItem('repair');
  expect([shows('网络异常'), toasts]).toEqual([true, []]);
  await press('重试');

  ask.mockRejectedValueOnce(OFFLINE);
  expect(await pull('水泵检修')).toBe('刷新失败');
  // The first failure took the page's place and raised no toast. A failed pull has an item to
  // keep, so it is told by toast instead.
  expect([shows('水泵检修'), toasts]).toEqual([true, ['刷新失败 网络异常']]);
});

test('a course is bought on the page of its order, which may take the last one', async () => {
  ask.mockResolvedValue({ ...ITEM, canBuy: true });
  await openItem('school');
  await press('立即购买');
  expect(shows('school 12')).toBe(true);

  ask.mockResolvedValue({ ...ITEM, stock: 0 });
  // The item page is still mounted below the order page and loads again when orders change.
  await act(async () => noteChange('mall-orders'));
  expect(shows('暂时缺货')).toBe(true);
});

test('a repair is booked at its shop, unless it has no id', async () => {
  ask.mockResolvedValue({ ...ITEM, appointmentId: 5 });
  await openItem('repair');
  await press('预约');
  expect(shows('维修门店')).toBe(true);
  type('联系人姓名', '王芳');
  type('手机号码', '13800138000');
  await press('提交预约');
  const visit = { appointmentType: 1, merchantId: '3', productId: '12' };
  expect(ask.mock.lastCall?.[1]?.data).toMatchObject(visit);
  expect(toasts).toContain('预约成功 门店将尽快与您联系');

  // The address still holds a valid id, so the pull succeeds, but the record it brings has none to
  // book with. The form must stay shut.
  ask.mockResolvedValue({ ...ITEM, itemId: '' });
  await pull('水泵检修');
  await press('预约');
  expect(toasts.at(-1)).toBe('预约信息加载中，请稍后再试');
  expect(screen.queryByLabelText('手机号码')).toBeNull();
});
