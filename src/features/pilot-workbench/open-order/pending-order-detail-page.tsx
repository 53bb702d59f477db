import { ApiError } from '@/core/http';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { OrderDetailFrame } from '@/features/order-fulfilment/order-detail-frame';
import { fetchPublicOrderDetail } from '@/services/api/open-order';
import { useRecord } from '@/ui/use-record';
import { OpenOrderContent } from './open-order-content';

/** An order that pilots can still take. */
export function PendingOrderDetailPage() {
  const { orderId } = useRouteParams<'/profile/pending-order-detail'>();
  const { data, loading, error, refresh, reload } = useRecord(
    async () => {
      if (!orderId) throw new ApiError(0, '缺少订单 ID');
      return fetchPublicOrderDetail({ orderId });
    },
    [orderId],
    '加载订单失败',
  );

  return (
    <OrderDetailFrame error={error} loading={loading} onRetry={orderId ? reload : undefined}>
      {data && <OpenOrderContent detail={data} refreshDetail={refresh} />}
    </OrderDetailFrame>
  );
}
