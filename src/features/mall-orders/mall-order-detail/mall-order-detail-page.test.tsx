/*
 * Runs the order detail page against a mocked order API and a mocked payCenterApp, and checks what
 * the buyer can read and press. openOrder sets the server's answer through answerWith and then
 * opens the page on it; changeTo plays a change on the server by setting a new answer and telling
 * of it, which makes the page load again. Time is faked, so expectations about later loads come
 * after settle or an explicit advance.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import * as api from '@/services/api/mall-order';
import { PayError, type PayResult, payCenterApp } from '@/services/pay';
import { holdNextCall } from '@/test/hold-next-call';
import { openPageWithAlerts } from '@/test/open-routes';
import { settle, tap, type } from '@/test/press';
import { pull } from '@/test/pull';
import { MallOrderDetailPage } from './mall-order-detail-page';

jest.mock('@/services/api/mall-order');
// The rest of the payment code stays real, so holds and PayError work as they do for the buyer;
// just the step into the payment app is replaced.
jest.mock('@/services/pay', () => ({
  ...jest.requireActual('@/services/pay'),
  payCenterApp: jest.fn(),
}));
// Paying needs a known person: with an empty userId it would end at the request to log in.
jest.mock('@/session', () => ({ userModel: { userId: '5' } }));

const fetchDetail = jest.mocked(api.fetchMallOrderDetail);
const toasts: string[] = [];
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;
const headings = () => screen.getAllByRole('heading').map(({ textContent }) => textContent);
const buttons = () =>
  screen
    .getAllByRole('button')
    .map(({ textContent }) => textContent)
    .filter(Boolean);

/**
 * Unpaid and without a deliveryType, so it reads as a pickup order. Amounts are in hundredths of a
 * yuan: 57,600 for the goods and 600 for freight make 58,200, or ¥582.00. The empty actions leave
 * the footer to what is usual for the status.
 */
const ORDER: api.MallOrderDetail = {
  orderId: '1',
  merchantId: '1024',
  shopAvatar: '',
  shopName: '丰泽农资',
  createdAt: '2026-12-12 14:28:03',
  status: 10,
  actions: [],
  totalAmount: 57_600,
  freightAmount: 600,
  payAmount: 58_200,
  product: {
    productId: '7',
    productImage: '',
    productTitle: '油菜种',
    quantity: 6,
    unitPrice: 9600,
  },
  afterSale: null,
  logistics: null,
  voucher: null,
};

const VOUCHER = { voucherCode: '34098824', status: 1 };
const LOGISTICS = { expressCompany: '稻浪快运', expressNo: 'DL45' };

/** What is held outlives the page, so each test has an order of its own. */
let tests = 0;

beforeEach(() => {
  // Resetting also drops implementations, so a lasting answer set by one test can't serve the
  // next.
  jest.resetAllMocks();
  jest.useFakeTimers();
  toasts.length = 0;
  registerToastHandler(({ title, message = '' }) => toasts.push(title + message));
  tests += 1;
});

afterEach(() => jest.useRealTimers());

/**
 * The detail is spread last, so a test may overrule even the id, as the one for a missing order
 * does with ''.
 */
const answerWith = (detail: Partial<api.MallOrderDetail>) =>
  fetchDetail.mockResolvedValue({ ...ORDER, orderId: String(tests), ...detail });

async function openOrder(detail: Partial<api.MallOrderDetail>) {
  answerWith(detail);
  await openPageWithAlerts(`/order?orderId=${tests}`, MallOrderDetailPage);
  await settle();
}

/** As the calls do: a change is told, also when its answer fails. */
const changeTo = (detail: Partial<api.MallOrderDetail>) => async () => {
  // The new answer must stand before the change is told, or the reload would still get the old
  // order.
  answerWith(detail);
  noteChange('mall-orders');
};

// biome-ignore format: one order a line.
test.each<[hint: string, sections: string, footer: string, detail: Partial<api.MallOrderDetail>]>([
  ['超过支付时间，系统将自动取消', '待付款 商品信息 履约信息 价格明细 订单信息', '取消订单 去支付', {}],
  ['请在 00:00:00 内完成支付', '待付款 商品信息 收货信息 价格明细 订单信息', '去支付', { payExpireAt: '2020-01-01 00:00:00', deliveryType: 1, actions: ['pay', 'delete'] }],
  ['等待商家履约', '待核销 商品信息 核销凭证 履约信息 价格明细 订单信息', '查看券码', { status: 20, statusText: '待核销', voucher: VOUCHER, logistics: LOGISTICS, actions: ['viewVoucher'] }],
  ['包裹正在运输中', '已发货 商品信息 履约信息 价格明细 物流信息 订单信息', '确认收货 申请售后', { status: 30, logistics: LOGISTICS }],
  ['订单状态已更新', '交易成功 商品信息 履约信息 价格明细 订单信息', '申请售后 再次购买', { status: 40 }],
  ['不养虾了', '交易取消 商品信息 履约信息 价格明细 订单信息', '再次购买', { status: 50, cancelReason: '不养虾了' }],
  ['超时未支付或主动取消', '交易取消 商品信息 履约信息 价格明细 订单信息', '再次购买', { status: 50 }],
])('an order reads "%s" with its sections: %s', async (hint, sections, footer, detail) => {
  await openOrder(detail);
  expect(isShown(hint)).toBe(true);
  expect(headings().join(' ')).toContain(sections);
  // Copy buttons belong to the sections, so they are taken out before the footer is compared.
  expect(buttons().filter((text) => text !== '复制').join(' ')).toBe(footer);
});

test('a dialog stays open after a failure, and closes once the order has changed', async () => {
  await openOrder({ status: 20 });
  jest.mocked(api.applyMallOrderRefund).mockRejectedValueOnce(new ApiError(500, '已经发货'));
  await tap('申请退款');
  type('原因', ' 买多了 ');
  await tap('确认');
  expect(toasts).toEqual(['申请退款失败已经发货']);
  // The field is there but empty: confirming cleared it, and the failure left the dialog open.
  expect(screen.getByLabelText('原因', { selector: 'input' })).toHaveProperty('value', '');

  // Sent without a word from the server, which has it all the same.
  jest.mocked(api.applyMallOrderRefund).mockImplementationOnce(async () => {
    await changeTo({ status: 60 })();
    // Code 0 leaves open whether the request arrived, unlike the 500 above. So the toast says that
    // it may have been submitted, and the reloaded order with status 60 closes the dialog.
    throw new ApiError(0, '网络异常');
  });
  type('原因', '买多了');
  await tap('确认');
  expect(api.applyMallOrderRefund).toHaveBeenLastCalledWith({
    orderId: String(tests),
    reason: '买多了',
  });
  expect(toasts[1]).toContain('退款申请可能已经提交');
  expect(isShown('处理中请耐心等待')).toBe(true);
  expect(screen.queryByRole('dialog')).toBeNull();
});

test('a double press reaches no button that has just come', async () => {
  await openOrder({ status: 30 });
  jest.mocked(api.confirmMallOrderReceive).mockImplementation(changeTo({ status: 40 }));
  fireEvent.click(screen.getByRole('button', { name: '确认收货' }));
  await act(() => jest.advanceTimersByTimeAsync(300));
  // After 300 ms the success is told but the footer is still empty. A second press on the same
  // spot would otherwise hit 再次购买, which replaces 确认收货.
  expect([toasts, buttons()]).toEqual([['已确认收货'], []]);
  await settle();
  expect(isShown('再次购买')).toBe(true);
});

test('a failed load after a change is told, and leaves the order on screen', async () => {
  await openOrder({ status: 10 });
  jest.mocked(api.cancelMallOrder).mockImplementation(async () => {
    // The cancel itself succeeds; it is the load after it that fails, and each gets a toast of its
    // own.
    fetchDetail.mockRejectedValue(new ApiError(0, '网络异常'));
    noteChange('mall-orders');
  });
  await tap('取消订单');
  await tap('确认取消');
  expect(toasts).toEqual(['已取消订单', '加载失败网络异常']);
  expect(isShown('待付款')).toBe(true);
  expect(screen.queryByRole('dialog')).toBeNull();
  // This pull fails as well, so it mustn't claim that the order was updated.
  expect(await pull('待付款')).not.toBe('订单已更新');
});

test('a first load that fails says why, and only a missing order is called so', async () => {
  fetchDetail.mockRejectedValueOnce(new ApiError(0, '网络异常'));
  await openPageWithAlerts(`/order?orderId=${tests}`, MallOrderDetailPage);
  expect([isShown('网络异常'), isShown('订单不存在')]).toEqual([true, false]);
  // An answer with an empty id is what fetchOrder turns into 订单不存在; the network failure before it
  // must keep its own words.
  answerWith({ orderId: '' });
  await tap('重试');
  expect(isShown('订单不存在')).toBe(true);
  answerWith({ status: 40 });
  await tap('重试');
  expect(isShown('交易成功')).toBe(true);
});

test('without an id nothing is asked', async () => {
  await openPageWithAlerts('/order', MallOrderDetailPage);
  // No retry is offered, since there is no order that could be loaded.
  expect([isShown('订单不存在'), isShown('重试')]).toEqual([true, false]);
  expect(fetchDetail).not.toHaveBeenCalled();
});

test('a paid order asks for no more money while the notice is on its way', async () => {
  await openOrder({ payExpireAt: '2099-01-01 00:00:00' });
  jest.mocked(payCenterApp).mockRejectedValueOnce(new PayError('USER_CANCEL', '用户取消支付'));
  await tap('去支付');
  await tap('确认支付');
  // Leaving the payment app is no failure: nothing is said, and the one load is still that of
  // opening the page.
  expect([toasts, fetchDetail.mock.calls.length]).toEqual([[], 1]);

  const endPayment = holdNextCall(jest.mocked(payCenterApp));
  await tap('去支付');
  await tap('确认支付');
  // Processing means that the payment was handed in, though the order still answers with status
  // 10.
  endPayment({ status: 'processing' } as PayResult);
  await settle();
  const submitted = '支付已提交，请稍后查看订单状态';
  expect(toasts).toEqual([submitted]);
  // Both come from the hold and not from the status: the hint changes, and the countdown goes
  // although the deadline is far off.
  expect([isShown(submitted), isShown(/内完成支付/)]).toEqual([true, false]);

  // The notice comes after the first look.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  answerWith({ status: 20 });
  // Nothing is pressed here: the page looks again by itself and finds status 20.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(isShown('等待商家履约')).toBe(true);
});
