/*
 * Runs the product page in a real router with only the network request replaced, and checks both
 * sorts of machine, failures, the parameter sheet and booking. Each test sets `answers`, opens an
 * address and then reads the screen, the paths sent or the toasts.
 */
import { act, screen } from '@testing-library/react';
import { router, Stack } from 'expo-router';
import { Text } from 'react-native';
import { ApiError, request } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { press, settle, type } from '@/test/press';
import { pull } from '@/test/pull';
import { ProductDetailPage } from './product-detail-page';

// The rest of the module stays real, so the check of ids and `ApiError` work as in the app.
jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

const OFFLINE = new ApiError(0, '网络异常');
const SHOP = { merchantId: 3, shopName: '皖中飞防', contactAddress: '青年路', distance: 25340 };
/**
 * One record serves both sorts of page, so it holds pictures as well as rich text, and the shop
 * under two names. The price is in hundredths: 3280000 shows as ¥32800. The mark in front and the
 * blank value are there to be left out.
 */
const MACHINE = {
  ...{ productId: 7, productTitle: '禾翎 H40', brandName: '禾翎', price: 3280000, stock: 6 },
  scenarioNames: ['__hot', '农业植保', '清洗作业', '物流'],
  configItems: [
    { label: '药箱', value: '40 L' },
    { label: '喷幅', value: ' ' },
  ],
  ...{ store: SHOP, merchant: SHOP, detailImages: ['a.svg'], richtext: '收割季后换机' },
};
const PARAMS = { groups: [{ group: 'a', name: '机身', items: [{ label: '防护', value: '' }] }] };

/** What the server answers; a failure is thrown. */
let answers: Record<string, unknown>;
const toasts: string[] = [];
/**
 * Drops the first three pieces of each path, which leaves such as "drone/detail".
 */
const sent = () =>
  jest.mocked(request).mock.calls.map(([path]) => path.split('/').slice(3).join('/'));
const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
const hasButton = (name: string) => screen.queryAllByRole('button', { name }).length > 0;

/**
 * The layout and the store page are needed too, as some tests leave the product page.
 */
async function open(query: string) {
  openRoutes(`/mall/product-detail?${query}`, {
    './_layout.tsx': () => <Stack screenOptions={{ headerShown: false }} />,
    './mall/product-detail.tsx': ProductDetailPage,
    './mall/store-detail.tsx': () => <Text>店铺</Text>,
  });
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  toasts.length = 0;
  registerToastHandler(({ title, message }) => toasts.push([title, message].join(' ').trim()));
  answers = { detail: MACHINE, params: PARAMS, submit: { appointmentId: 5 } };
  jest.mocked(request).mockReset();
  // The last piece of the path picks the answer, so "drone/detail" and "secondHand/detail" share
  // one. It is looked up at the call, which lets a test change `answers` midway.
  jest.mocked(request).mockImplementation(async (path) => {
    const answer = answers[path.split('/').at(-1) ?? ''];
    if (answer instanceof Error) throw answer;
    return answer;
  });
});
afterEach(() => jest.useRealTimers());

// A source that isn't known opens the page of a new machine, just as none does.
test.each([
  ['', '商品详情', '服务门店', '预约'],
  ['&source=any', '商品详情', '服务门店', '预约'],
  ['&source=secondHand', '二手机详情', '商家信息', '立即购买'],
])('with "%s" the page is called %s, and offers %s and %s', async (source, title, shop, action) => {
  const isNew = action === '预约';
  await open(`productId=7${source}`);
  expect(screen.getAllByRole('heading')[0].textContent).toBe(title);
  for (const text of [shop, '¥32800', '禾翎 · 农业植保 · 清洗作业', '库存 6', '药箱']) {
    expect(shows(text)).toBe(true);
  }
  expect(shows('喷幅')).toBe(false);
  expect(hasButton(action)).toBe(true);
  expect(hasButton('查看全部商品参数')).toBe(isNew);
  expect(hasButton('预览商品详情图1')).toBe(isNew);
  expect(shows('收割季后换机')).toBe(!isNew);
  expect(shows('25.3km')).toBe(isNew);
  // The order matters: the parameters are asked for only once the machine has come, and a used
  // machine never asks for them.
  expect(sent()).toEqual(isNew ? ['drone/detail', 'drone/params'] : ['secondHand/detail']);

  await press('进入皖中飞防');
  expect(shows('店铺')).toBe(true);
});

test('an id that can be none is never asked for, nor tried again', async () => {
  // Digits alone aren't enough: the leading zero makes this id invalid.
  await open('productId=012');
  expect(shows('商品ID无效')).toBe(true);
  expect([hasButton('返回'), hasButton('重试')]).toEqual([true, false]);
  expect(sent()).toEqual([]);
});

test('a load that failed can be tried again, and a pull that failed takes the machine away', async () => {
  answers.detail = OFFLINE;
  await open('productId=7');
  expect(shows('网络异常')).toBe(true);

  // Holds the answer to the next request, so that the loading state lasts long enough to be seen.
  // `answers.detail` is still the failure, which the later pull then meets.
  const answer = holdNextCall(jest.mocked(request));
  await press('重试');
  expect(shows('加载中...')).toBe(true);
  await act(async () => answer(MACHINE));
  expect(shows('¥32800')).toBe(true);

  // What says how it ended goes with the machine.
  await pull('¥32800').catch(() => {});
  expect([shows('¥32800'), shows('网络异常')]).toEqual([false, true]);
});

test('parameters that could not be loaded can be tried again in their sheet, which covers no other page', async () => {
  // Set before the page opens, because the sheet loads when it is mounted and not when it is
  // opened.
  answers.params = OFFLINE;
  await open('productId=7');
  await press('查看全部商品参数');
  expect(shows('网络异常')).toBe(true);
  answers.params = { groups: [] };
  await press('重试');
  expect(shows('暂无产品参数')).toBe(true);

  // As a copied link does.
  act(() => router.push('/mall/store-detail'));
  await settle();
  expect(shows('暂无产品参数')).toBe(false);
});

test('a visit is booked for this machine at its shop, unless that has no id', async () => {
  await open('productId=7');
  await press('预约');
  type('联系人姓名', '王芳');
  type('手机号码', '13800138000');
  await press('提交预约');
  // The shop's id is the number 3 in the record but goes out as text.
  const visit = { appointmentType: 2, merchantId: '3', productId: '7' };
  expect(jest.mocked(request).mock.lastCall?.[1]?.data).toMatchObject(visit);
  expect(toasts).toEqual(['预约成功 门店将尽快与您联系']);

  // A shop without an id reaches the page only through another load, which the change of
  // `productId` brings about. The action then ends in a toast, and the form stays shut.
  answers.detail = { ...MACHINE, store: {} };
  await settle();
  act(() => router.setParams({ productId: '8' }));
  await settle();
  await press('预约');
  expect(toasts.at(-1)).toBe('预约信息加载中，请稍后再试');
  expect(screen.queryByLabelText('手机号码')).toBeNull();
});
