/*
 * Checks the list of course orders through its tabs and buttons, with the order API and the
 * router's push replaced. The answers are set before the step that fetches them. What the page did
 * is read from the recorded queries, the pushed routes, the toasts and the visible text.
 */
import { act, screen } from '@testing-library/react';
import { router } from 'expo-router';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { cancelMallOrder, fetchMallOrderList, type MallOrderItem } from '@/services/api/mall-order';
import { openPageWithAlerts } from '@/test/open-routes';
import { tap } from '@/test/press';
import { SchoolOrderList } from './school-order-list';

jest.mock('@/services/api/mall-order');

const toasts: string[] = [];
/**
 * Pushing does nothing but record, so the list stays open and several buttons can be tried in one
 * test.
 */
const opened = jest.spyOn(router, 'push').mockImplementation();
const isShown = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  toasts.length = 0;
  registerToastHandler(({ title, message = '' }) => toasts.push(title + message));
  jest.mocked(cancelMallOrder).mockImplementation(async () => noteChange('mall-orders'));
});

afterEach(() => jest.useRealTimers());

/**
 * Orders share the id 1 unless a test gives another, so a list of several needs ids of its own.
 * The total equals the length, which makes it a single page.
 */
const answerWith = (...orders: object[]) =>
  jest.mocked(fetchMallOrderList).mockResolvedValue({
    currentPage: 1,
    total: orders.length,
    list: orders.map(
      (order) => ({ orderId: '1', actions: [], product: {}, ...order }) as unknown as MallOrderItem,
    ),
  });

test('each tab asks for its orders, and shows none of another one after a failure', async () => {
  answerWith({ status: 50, statusText: '已退款' });
  await openPageWithAlerts('/orders', SchoolOrderList);
  expect(isShown('已退款')).toBe(true);
  // Only the next fetch fails, the one for the first tab pressed. Later tabs get the standing
  // answer again.
  jest.mocked(fetchMallOrderList).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  for (const tab of ['待付款', '待核销', '已核销']) {
    await act(async () => screen.getByRole('tab', { name: tab }).click());
    // After the failure the error must show, and not the order left from the tab before.
    if (tab === '待付款') expect([isShown('已退款'), isShown('网络异常')]).toEqual([false, true]);
  }
  const asked = jest.mocked(fetchMallOrderList).mock.calls.map(([query]) => query);
  const all = { scope: 'school', pageNum: 1, pageSize: 10 };
  // Comparing the whole list also proves that each tab asked exactly once, the failed one
  // included.
  expect(asked).toEqual([
    all,
    { ...all, status: 10 },
    { ...all, status: 20, voucherStatus: 1 },
    { ...all, voucherStatus: 2 },
  ]);
});

test('buttons lead on', async () => {
  // The four statuses lead to four different sets of buttons, so each label tapped below belongs
  // to one order.
  answerWith(
    { status: 10 },
    { orderId: '2', status: 20 },
    { orderId: '3', status: 40, product: { productId: '7' } },
    { orderId: '4', status: 50 },
  );
  await openPageWithAlerts('/orders', SchoolOrderList);
  for (const button of ['去支付', '查看券码', '再来一单', '重新下单']) await tap(button);
  const orderPage = '/profile/school-order-detail';
  expect(opened.mock.calls).toEqual([
    [{ pathname: orderPage, params: { orderId: '1' } }],
    [{ pathname: orderPage, params: { orderId: '2' } }],
    [{ pathname: '/mall/order-confirm', params: { productId: '7', productType: 'school' } }],
  ]);
  // The fourth order has a product without an id, so ordering again ends in a toast and not in a
  // route.
  expect(toasts).toEqual(['暂时无法再次下单']);
});

test('an order is cancelled after a question', async () => {
  answerWith({ status: 10 });
  await openPageWithAlerts('/orders', SchoolOrderList);
  await tap('取消订单');
  // The cancelled order must be ready before the confirmation, because the mocked request notes
  // the change that reloads the list.
  answerWith({ status: 50 });
  await tap('确认取消');
  expect(cancelMallOrder).toHaveBeenCalledWith({ orderId: '1' });
  expect(toasts).toEqual(['已取消订单']);
  // Without a text from the server, the card falls back to the label of the derived status.
  expect([isShown('确认取消'), isShown('交易取消')]).toEqual([false, true]);
});
