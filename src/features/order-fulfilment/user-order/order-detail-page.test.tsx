import { act, fireEvent, screen } from '@testing-library/react';
import { ApiError } from '@/core/http';
import { registerToastHandler } from '@/core/toast';
import { AlertHost } from '@/platform/alert';
import {
  cancelUserOrder,
  type DroneOrderDetail,
  fetchUserOrderDetail,
} from '@/services/api/drone-order';
import { openRoutes } from '@/test/open-routes';
import { OrderDetailPage } from './order-detail-page';

jest.mock('@/services/api/drone-order');

const toasts: string[] = [];
const isShown = (text: string) => screen.queryByText(text) !== null;
const tap = (name: string) =>
  act(async () => void fireEvent.click(screen.getByRole('button', { name })));

beforeEach(() => {
  jest.clearAllMocks();
  toasts.length = 0;
  registerToastHandler(({ title }) => toasts.push(title));
});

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

test.each<[string, DroneOrderDetail]>([
  ['待飞手签署', { status: 'pending' }],
  ['待飞手签署', { status: 'accepted', pilotSignature: '' }],
  ['未完成签署', { status: 'timeout' }],
  ['已签订', { status: 'cancelled', pilotSignature: 'signatures/1.png' }],
])('the contract reads "%s" for %j', async (text, detail) => {
  await openOrder(detail);
  expect(screen.getByRole('button', { name: '查看合同详情' }).textContent).toBe(`合同签订${text}`);
});
