/*
 * Opens the spare part page by its route and checks what it shows for good, odd, missing and
 * failed answers. Only the request is mocked, so the record passes through the real service and
 * hook on its way to the screen. Toasts are gathered in an array, which tells a failure on the
 * page from one that is merely announced.
 */
import { screen } from '@testing-library/react';
import { ApiError, request } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { openRoutes } from '@/test/open-routes';
import { press, settle } from '@/test/press';
import { pull } from '@/test/pull';
import { SparePartDetailPage } from './spare-part-detail-page';

jest.mock('@/core/http', () => ({
  ...jest.requireActual('@/core/http'),
  request: jest.fn(),
}));

const OFFLINE = new ApiError(0, '网络异常');
const PART = { productId: 12, productTitle: '智能电池', price: 768000, stock: 8 };
const ask = jest.mocked(request);
const toasts: string[] = [];
const shows = (text: string) => screen.queryAllByText(text).length > 0;
const hasButton = (name: string) => screen.queryAllByRole('button', { name }).length > 0;

async function open(productId: string) {
  openRoutes(`/mall/spare-part-detail?productId=${productId}`, {
    './mall/spare-part-detail.tsx': SparePartDetailPage,
  });
  await settle();
}

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the handler and the tests share this one array.
  toasts.length = 0;
  registerToastHandler(({ title, message }) => toasts.push([title, message].join(' ').trim()));
  ask.mockReset();
  ask.mockResolvedValue(PART);
});
afterEach(() => jest.useRealTimers());

test.each([
  [{}, ['¥7680', '库存 8', '平台商家', '商', '暂无商品详情'], true],
  [{ price: 0, stock: 0, canBuy: false }, ['¥0', '暂无库存'], false],
  [{ merchant: { shopName: '翼帆' }, richtext: '八月的新货' }, ['翼', '翼帆', '八月的新货'], true],
])('a part with %j shows %j', async (record, texts, canBuy) => {
  ask.mockResolvedValue({ ...PART, ...record });
  await open(' 12 ');
  expect(texts.filter((text) => !shows(text))).toEqual([]);
  expect(hasButton('立即购买')).toBe(canBuy);
});

test('pictures come once, and videos not at all', async () => {
  // 'a.png' repeats the preview and 'b.mp4' is a video, so two pictures remain and the counter
  // reads 1/2.
  const bannerContent = ['a.png', 'b.mp4', ' c.png '];
  ask.mockResolvedValue({ ...PART, previewImg: 'a.png', bannerContent });
  await open('12');
  expect(shows('1/2')).toBe(true);
});

test('a pull that failed keeps the part, and a first load that failed can be tried again', async () => {
  ask.mockRejectedValueOnce(OFFLINE);
  await open('12');
  // A failed first load fills the page and raises no toast, since there is no part to keep. The
  // rejection held for one call, so the retry gets the part.
  expect([shows('网络异常'), toasts]).toEqual([true, []]);
  await press('重试');

  ask.mockRejectedValueOnce(OFFLINE);
  expect(await pull('智能电池')).toBe('刷新失败');
  expect([shows('智能电池'), toasts]).toEqual([true, ['刷新失败 网络异常']]);
});

// Both get the same null answer. '012' fails as an id, which is an error and offers a retry; '12'
// is a proper id without a product, where trying again isn't offered.
test.each([
  ['012', '商品ID无效', true],
  ['12', '商品不存在', false],
])('a part %s that is none: %s', async (productId, text, canRetry) => {
  ask.mockResolvedValue(null);
  await open(productId);
  expect([shows(text), hasButton('重试')]).toEqual([true, canRetry]);
});
