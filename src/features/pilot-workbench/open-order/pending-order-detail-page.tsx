/*
 * Loads the public detail of the order named in the route and shows it in a frame for loading and
 * errors. A pull uses `refresh`, the frame's button `reload`.
 */
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useOrderRecord } from '@/features/order-fulfilment/use-order-record';
import { fetchPublicOrderDetail } from '@/services/api/open-order';
import { OrderDetailFrame } from '@/ui/order-page/order-detail-frame';
import { OpenOrderContent } from './open-order-content';

/** An order that pilots can still take. */
export function PendingOrderDetailPage() {
  const { orderId } = useRouteParams<'/profile/pending-order-detail'>();
  const order = useOrderRecord(orderId, fetchPublicOrderDetail);
  const { data, loading, error, refresh, reload } = order;

  // Without an id there is nothing to load again, so no retry is offered.
  return (
    <OrderDetailFrame error={error} loading={loading} onRetry={orderId ? reload : undefined}>
      {data && <OpenOrderContent detail={data} refreshDetail={refresh} />}
    </OrderDetailFrame>
  );
}
