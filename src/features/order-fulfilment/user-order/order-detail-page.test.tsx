/*
 * Runs the user's order page through its route, with the order API mocked and the rest of the page
 * real. The mocked changes call noteChange, which makes the page load the order again, so a test
 * sets the next answer of fetchUserOrderDetail before it presses a button. Calls and loads are
 * held open where a test needs to press something in between.
 */
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { noteChange } from '@/core/changes';
import { ApiError } from '@/core/http';
import { endSplash } from '@/core/splash';
import { registerToastHandler } from '@/core/toast';
import {
  cancelUserOrder,
  type DroneOrderDetail,
  fetchUserOrderDetail,
  reviewUserStage,
  submitUserOrderEvaluation,
} from '@/services/api/drone-order';
import { holdNextCall } from '@/test/hold-next-call';
import { openPageWithAlerts } from '@/test/open-routes';
import { tap } from '@/test/press';
import { OrderDetailPage } from './order-detail-page';

jest.mock('@/services/api/drone-order');

const toasts: string[] = [];
const isShown = (text: string) => screen.queryByText(text) !== null;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  toasts.length = 0;
  // Toasts are collected as titles, so a test can compare the whole list, including the order.
  registerToastHandler(({ title }) => toasts.push(title));
  // Set again before each test, because clearAllMocks forgets the calls but keeps implementations
  // that an earlier test put in.
  for (const call of [cancelUserOrder, reviewUserStage, submitUserOrderEvaluation]) {
    jest.mocked(call).mockImplementation(async () => noteChange('orders'));
  }
});

afterEach(() => jest.useRealTimers());

/** An answer also tells that the orders have changed. */
const endChange = (endCall: () => void) =>
  act(async () => {
    // The note comes first and starts the load, while the call itself is still open.
    noteChange('orders');
    endCall();
  });

/**
 * The answer is set before the page opens, since opening it already loads. A detail with its own
 * orderId replaces the 1.
 */
async function openOrder(detail: DroneOrderDetail, path = '/order?orderId=1') {
  jest.mocked(fetchUserOrderDetail).mockResolvedValue({ orderId: '1', ...detail });
  await openPageWithAlerts(path, OrderDetailPage);
}

test('an order is cancelled after a question, and then shown as the server has it', async () => {
  await openOrder({ status: 'pending' });
  await tap('取消订单');
  await tap('暂不');
  expect(cancelUserOrder).not.toHaveBeenCalled();

  // This one rejects without noting a change, so no load follows and the count below stays at 1.
  jest.mocked(cancelUserOrder).mockRejectedValueOnce(new ApiError(500, '飞手已接单'));
  await tap('取消订单');
  await tap('确定取消');
  expect(toasts).toEqual(['飞手已接单']);
  expect(fetchUserOrderDetail).toHaveBeenCalledTimes(1);

  // What the server says from now on; the load after the accepted cancel brings it to the page.
  jest.mocked(fetchUserOrderDetail).mockResolvedValue({ orderId: '1', status: 'cancelled' });
  await tap('取消订单');
  await tap('确定取消');
  expect(cancelUserOrder).toHaveBeenLastCalledWith({ orderId: '1' });
  expect(toasts).toEqual(['飞手已接单', '订单已取消']);
  expect(isShown('已取消')).toBe(true);
  expect(isShown('重新下单')).toBe(true);
});

test('hasty presses ask once, and cancel once', async () => {
  await openOrder({ status: 'pending' });
  // Not awaited, so the next tap comes while the first question is still on its way. One 暂不 must
  // then leave no second question behind.
  act(() => void press('取消订单'));
  await tap('取消订单');
  await tap('暂不');
  expect(isShown('确定取消')).toBe(false);

  // With the call held, the third press meets a cancel in progress and gets the busy toast instead
  // of a question.
  const endCall = holdNextCall(jest.mocked(cancelUserOrder));
  await tap('取消订单');
  await tap('确定取消');
  await tap('取消订单');
  // The load is held as well: the cancel has been accepted, but the page still shows a pending
  // order with its button.
  const endLoad = holdNextCall(jest.mocked(fetchUserOrderDetail));
  await endChange(endCall);
  // The order still looks open.
  await tap('取消订单');
  await act(async () => endLoad({ orderId: '1', status: 'cancelled' }));
  expect(cancelUserOrder).toHaveBeenCalledTimes(1);
  expect(isShown('确定取消')).toBe(false);
  // One busy toast for the press during the call, one for the press during the load, and the
  // success between them.
  expect(toasts).toEqual(['正在处理，请稍候', '订单已取消', '正在处理，请稍候']);
});

test('an order is evaluated once, even when the load that would tell so fails', async () => {
  // The evaluation opens by itself only after the splash has ended.
  endSplash();
  const path = '/order?orderId=1&openEvaluation=1';
  // Accepted evaluations are remembered by the id in the detail, beyond a single test. Order 2
  // keeps that memory away from order 1, which the other tests use.
  await openOrder({ orderId: '2', status: 'finished' }, path);
  expect(isShown('提交评价')).toBe(true);
  await tap('关闭');
  await tap('去评价');
  // The load after the evaluation fails, so the page keeps a finished order without an
  // evaluationId.
  jest.mocked(fetchUserOrderDetail).mockRejectedValueOnce(new ApiError(0, '网络异常'));
  const endCall = holdNextCall(jest.mocked(submitUserOrderEvaluation));
  await tap('提交评价');
  await tap('提交评价');
  await endChange(endCall);
  expect(submitUserOrderEvaluation).toHaveBeenCalledTimes(1);
  // The opening load and the failed one.
  expect(fetchUserOrderDetail).toHaveBeenCalledTimes(2);
  expect([isShown('订单已完结'), isShown('提交评价'), isShown('去评价')]).toEqual([
    true,
    false,
    false,
  ]);

  // Only the page is taken down; the module that remembers the evaluated order lives on. The same
  // old detail and openEvaluation=1 therefore open nothing.
  cleanup();
  await openOrder({ orderId: '2', status: 'finished' }, path);
  expect([isShown('订单已完结'), isShown('提交评价'), isShown('去评价')]).toEqual([
    true,
    false,
    false,
  ]);
});

test('bills are answered in their dialogs, one by one or together', async () => {
  const stage = ['1', '2'].map((stageId) => ({ stageId, status: 'pilot_submitted', amount: 2550 }));
  await openOrder({ status: 'working', stage: [{ ...stage[0], stageId: '3' }] });
  await tap('确认账单');
  expect(screen.getByRole('dialog').textContent).toContain('25.50 元');
  // The rejection replaces bill 3 by bills 1 and 2 before it notes the change, so the load it
  // causes finds both ready for the batch.
  jest.mocked(reviewUserStage).mockImplementationOnce(async () => {
    jest.mocked(fetchUserOrderDetail).mockResolvedValue({ status: 'working', stage });
    noteChange('orders');
  });
  await tap('账单有误，驳回');
  await tap('批量确认订单');
  await tap('确认所选');
  // The batch sends a call for each bill, in the order of the list.
  expect(jest.mocked(reviewUserStage).mock.calls).toEqual([
    [{ stageId: '3', action: 'reject' }],
    [{ stageId: '1', action: 'confirm' }],
    [{ stageId: '2', action: 'confirm' }],
  ]);
});

// An empty signature counts as none, and a signature counts even on a cancelled order.
test.each<[string, DroneOrderDetail]>([
  ['待飞手签署', { status: 'pending' }],
  ['待飞手签署', { status: 'accepted', pilotSignature: '' }],
  ['未完成签署', { status: 'timeout' }],
  ['已签订', { status: 'cancelled', pilotSignature: 'signatures/1.png' }],
])('the contract reads "%s" for %j', async (text, detail) => {
  await openOrder(detail);
  expect(screen.getByRole('button', { name: '查看合同详情' }).textContent).toBe(`合同签订${text}`);
});

test('the contract has each party beside their own signature', async () => {
  await openOrder({
    status: 'accepted',
    userName: '许国栋',
    hirerSignature: 'https://a.test/user.png',
    pilotName: '陈默',
    pilotSignature: 'https://a.test/pilot.png',
  });
  await tap('查看合同详情');
  // Both lists come in document order, so equal positions pair a name with its signature.
  const names = screen.getAllByText(/^姓名：/).map(({ textContent }) => textContent);
  const signatures = screen
    .getAllByAltText(/方签名$/)
    .map((picture) => picture.getAttribute('src'));
  expect(names).toEqual(['姓名：许国栋', '姓名：陈默']);
  expect(signatures).toEqual(['https://a.test/user.png', 'https://a.test/pilot.png']);
});
