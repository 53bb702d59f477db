import { act, fireEvent, screen } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { AlertHost } from '@/platform/alert';
import {
  cancelUserOrder,
  type DroneOrderDetail,
  fetchUserOrderDetail,
} from '@/services/api/drone-order';
import { holdNextCall } from '@/test/hold-next-call';
import { openRoutes } from '@/test/open-routes';
import { OrderDetailPage } from './order-detail-page';

jest.mock('@/services/api/drone-order');

const toasts: string[] = [];
const isShown = (text: string) => screen.queryByText(text) !== null;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

/** Presses, and gives whatever follows its time. */
const tap = (name: string) =>
  act(async () => {
    press(name);
    await jest.advanceTimersByTimeAsync(1000);
  });

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

afterEach(() => jest.useRealTimers());

function Screen() {
  return (
    <>
      <OrderDetailPage />
      <AlertHost />
    </>
  );
}

async function openOrder(detail: DroneOrderDetail) {
  jest.mocked(fetchUserOrderDetail).mockResolvedValue({ orderId: '1', ...detail });
  await act(async () => openRoutes('/order?orderId=1', { './order.tsx': Screen }));
}

test('an order is cancelled after a question, and then shown as the server has it', async () => {
  await openOrder({ status: 'pending' });
  await tap('取消订单');
  await tap('暂不');
  expect(cancelUserOrder).not.toHaveBeenCalled();

  jest.mocked(cancelUserOrder).mockRejectedValueOnce(new ApiError(500, '飞手已接单'));
  await tap('取消订单');
  await tap('确定取消');
  expect(toasts).toEqual(['飞手已接单']);
  expect(fetchUserOrderDetail).toHaveBeenCalledTimes(1);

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
  act(() => void press('取消订单'));
  await tap('取消订单');
  await tap('暂不');
  expect(isShown('确定取消')).toBe(false);

  const endCall = holdNextCall(jest.mocked(cancelUserOrder));
  for (let times = 0; times < 2; times += 1) {
    await tap('取消订单');
    await tap('确定取消');
  }
  await act(async () => endCall());
  expect(cancelUserOrder).toHaveBeenCalledTimes(1);
  expect(toasts).toEqual(['订单已取消']);
});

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
  const names = screen.getAllByText(/^姓名：/).map(({ textContent }) => textContent);
  const signatures = screen
    .getAllByAltText(/方签名$/)
    .map((picture) => picture.getAttribute('src'));
  expect(names).toEqual(['姓名：许国栋', '姓名：陈默']);
  expect(signatures).toEqual(['https://a.test/user.png', 'https://a.test/pilot.png']);
});
