import { ApiError } from '@/core/http';
import { fetchUserOrderDetail } from '@/services/api/drone-order';
import { useRecord } from '@/ui/use-record';

/** The order of a page. A silent reload also goes without the loading overlay. */
export function useUserOrderDetail({ orderId }: { orderId: string | undefined }) {
  const { data, refresh, ...record } = useRecord(
    async (silent) => {
      if (!orderId) throw new ApiError(0, '缺少订单 ID');
      return fetchUserOrderDetail({ orderId }, { showLoading: !silent });
    },
    [orderId],
    '加载订单失败',
  );
  return { ...record, detail: data, refreshDetail: refresh };
}
