/*
 * Drives the course order's page through its buttons, with the order API, the payment and the
 * session replaced. A test sets the server's answer, opens the page, taps buttons by their labels,
 * and then reads the document's text and the collected toasts. Timers are fake, so waiting for a
 * payment's notice takes no real time. A changed answer shows only after the page has fetched
 * again, which a timer or a noted change brings about.
 */
import { act, screen } from '@testing-library/react';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import {
  applyMallOrderRefund,
  cancelMallOrder,
  fetchMallOrderDetail,
  type MallOrderDetail,
} from '@/services/api/mall-order';
import { PayError, payCenterApp } from '@/services/pay';
import { userModel } from '@/session';
import { openPageWithAlerts } from '@/test/open-routes';
import { tap, type } from '@/test/press';
import { SchoolOrderDetailPage } from './school-order-detail-page';

jest.mock('@/services/api/mall-order');
// The rest of the module stays real, PayError among it, from which the tests build their failures.
jest.mock('@/services/pay', () => ({
  ...jest.requireActual('@/services/pay'),
  payCenterApp: jest.fn(),
}));
// Starts empty and is filled by assignment, because importers hold on to this very object.
jest.mock('@/session', () => ({ userModel: {} }));

const toasts: string[] = [];
/**
 * Searches the whole body's text, so a phrase is found even when it is spread over several
 * elements or is part of a longer one.
 */
const isShown = (text: string) => document.body.textContent?.includes(text);
/** What is known of a payment outlives the page, so each test has an order of its own. */
let orderId = 0;

beforeEach(() => {
  // This forgets recorded calls but keeps implementations, so a test has to set the answers it
  // relies on.
  jest.clearAllMocks();
  jest.useFakeTimers();
  toasts.length = 0;
  registerToastHandler(({ title, message = '' }) => toasts.push(title + message));
  Object.assign(userModel, { userId: '5' });
  // By default both requests succeed and note a change, which makes the page fetch the order
  // again.
  for (const call of [cancelMallOrder, applyMallOrderRefund]) {
    jest.mocked(call).mockImplementation(async () => noteChange('mall-orders'));
  }
  orderId += 1;
});

afterEach(() => jest.useRealTimers());

/**
 * Stays in force for later fetches too. The given fields come last and so replace the defaults, as
 * payAmount: 0 does below.
 */
const answerWith = (fields: object) =>
  jest.mocked(fetchMallOrderDetail).mockResolvedValue({
    orderId: String(orderId),
    actions: [],
    product: { productTitle: '植保实训' },
    payAmount: 98_000,
    ...fields,
  } as unknown as MallOrderDetail);

async function openOrder(fields: object) {
  answerWith(fields);
  await openPageWithAlerts(`/order?orderId=${orderId}`, SchoolOrderDetailPage);
}

/**
 * Voucher status 1 alone makes this an order waiting to be redeemed.
 */
const PAID = { status: 20, voucher: { voucherCode: '48201937', status: 1 } };

test('a course is paid, and its code shows when the notice has come', async () => {
  await openOrder({ status: 10 });
  expect(isShown('支付完成生成券码')).toBe(true);
  // A payment that is still processing leaves the order unpaid on the server, so the page has to
  // wait for the notice.
  jest.mocked(payCenterApp).mockResolvedValue({ status: 'processing' } as never);
  await tap('去支付');
  // 98,000 fen are shown as 980 yuan, while the payment itself is still given fen.
  expect(isShown('应付 980元，将使用支付宝支付')).toBe(true);
  await tap('支付宝');
  expect(jest.mocked(payCenterApp).mock.lastCall).toMatchObject([
    {
      userId: '5',
      bizType: 2,
      bizId: String(orderId),
      channel: 'alipay',
      amount: 98_000,
      subject: '植保实训',
    },
  ]);
  expect(toasts).toEqual(['支付已提交，请稍后查看订单状态']);
  expect(isShown('券码生成中')).toBe(true);

  answerWith(PAID);
  // The page asks again by itself within these three seconds, with no press and no noted change.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(isShown('48201937')).toBe(true);
});

// Each row gives a name, the user's id, what the payment rejects with, and the toasts expected. A
// payment that the buyer cancelled is passed over in silence.
test.each([
  ['cancelled', '5', new PayError('USER_CANCEL', '用户取消支付'), []],
  ['failed', '5', new PayError('PAY_FAILED', '未安装支付宝客户端'), ['未安装支付宝客户端']],
  ['without a login', '', undefined, ['请先登录']],
])('a payment %s leaves the order to be paid', async (_how, userId, failure, told) => {
  Object.assign(userModel, { userId });
  await openOrder({ status: 10 });
  jest.mocked(payCenterApp).mockRejectedValue(failure);
  await tap('去支付');
  await tap('支付宝');
  expect(toasts).toEqual(told);
  // Asking a second time proves that the failed attempt doesn't block another one.
  await tap('去支付');
  expect(isShown('将使用支付宝支付')).toBe(true);
  await tap('取消');
});

// The amount is checked before the question, so nothing is asked when it is zero.
test('an order without an amount is not paid', async () => {
  await openOrder({ status: 10, payAmount: 0 });
  await tap('去支付');
  expect(toasts).toEqual(['订单金额无效']);
  expect(isShown('将使用支付宝支付')).toBe(false);
});

test('money is asked for with a reason, and the page then shows what the school says', async () => {
  await openOrder(PAID);
  await tap('申请退款');
  type('原因', ' 时间冲突 ');
  // Rejects a single time. The second request falls back to the default that succeeds.
  jest.mocked(applyMallOrderRefund).mockRejectedValueOnce(new ApiError(500, '已经开课'));
  await tap('确认');
  // The dialog closes after a failure as well, which is why it is opened again below.
  expect(isShown('请输入原因')).toBe(false);

  await tap('申请退款');
  type('原因', '时间冲突');
  // Set before the confirmation, since the successful request notes the change that triggers the
  // fetch.
  answerWith({ ...PAID, status: 60, statusText: '等待商家处理' });
  await tap('确认');
  expect(applyMallOrderRefund).toHaveBeenLastCalledWith({
    orderId: String(orderId),
    reason: '时间冲突',
  });
  expect(toasts).toEqual(['申请退款失败已经开课', '已申请退款']);
  expect(isShown('等待商家处理')).toBe(true);
  // The voucher still has status 1, but after-sale status 60 must replace the hint to show the
  // code.
  expect(isShown('到店后出示券码')).toBe(false);
});

test('a question closes when the order has gone on meanwhile', async () => {
  await openOrder({ status: 10 });
  await tap('取消订单');
  answerWith({ status: 50, cancelReason: '超过支付时间，系统已自动取消' });
  // Stands for a change made elsewhere while the question is open. The fetch that follows brings
  // an order that can't be cancelled any more.
  await act(async () => noteChange('mall-orders'));
  expect(screen.queryByRole('button', { name: '确认取消' })).toBeNull();
  expect(isShown('超过支付时间')).toBe(true);
});
