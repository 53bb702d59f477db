/*
 * Loads mall orders, by the page or singly, and uses each answer to let go of payment holds that
 * the server has caught up with. Both loaders do so before they return, so whoever reads a hold
 * after a load finds it up to date.
 */
import { ApiError } from '@/core/http';
import {
  fetchMallOrderDetail,
  fetchMallOrderList,
  MALL_ORDER_STATUS,
  type MallOrderDetail,
  type MallOrderItem,
  type MallOrderQuery,
} from '@/services/api/mall-order';
import { type PageResult, toPageResult } from '@/services/api/paging';
import { getPaymentHold, releasePayment } from '@/services/pay';
import { toPayable } from './pay-mall-order';

// Every load also tells which payments have arrived.

export async function fetchOrderPage(
  query: MallOrderQuery & { pageSize: number },
): Promise<PageResult<MallOrderItem>> {
  const page = await fetchMallOrderList(query);
  releaseSettledOrders(page.list);
  return toPageResult(page, query.pageNum, query.pageSize);
}

export async function fetchOrder(orderId: string): Promise<MallOrderDetail> {
  const order = await fetchMallOrderDetail({ orderId });
  // An answer without an id counts as a missing order and is thrown, so callers meet it like any
  // failed load.
  if (!order.orderId) throw new ApiError(0, '订单不存在');
  releaseSettledOrders([order]);
  return order;
}

function releaseSettledOrders(orders: MallOrderItem[]) {
  for (const { orderId, status } of orders) {
    const payable = toPayable(orderId);
    // An order that still reads pending keeps its hold, as the notice of its payment may be on the
    // way. Holds in another state than 'submitted' aren't touched either.
    if (status !== MALL_ORDER_STATUS.PENDING_PAYMENT && getPaymentHold(payable) === 'submitted') {
      releasePayment(payable);
    }
  }
}
