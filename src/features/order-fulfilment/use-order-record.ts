import { ApiError } from '@/core/http';
import { useRecord } from '@/hooks/use-record';
import type { DroneOrderDetail } from '@/services/api/drone-order';

/** Has to be one function for as long as the page is open. */
type FetchOrder = (data: { orderId: string }, silent: boolean) => Promise<DroneOrderDetail>;

/** The order of a page, which one of the order's parties opened with its id. */
export function useOrderRecord(orderId: string | undefined, fetchOrder: FetchOrder) {
  return useRecord(
    async (silent) => {
      if (!orderId) throw new ApiError(0, '缺少订单 ID');
      return fetchOrder({ orderId }, silent);
    },
    [orderId, fetchOrder],
    { about: 'orders', failureText: '加载订单失败' },
  );
}
