/*
 * Loads the order that the route names and shows it once there is data. The frame gets the loading
 * and error states with `reload` as its retry, while the content gets `refresh` for pulling down.
 * Without an order ID no retry is offered.
 */
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useOrderRecord } from '@/features/order-fulfilment/use-order-record';
import { fetchPilotOrderDetail } from '@/services/api/pilot-order';
import { OrderDetailFrame } from '@/ui/order-page/order-detail-frame';
import { PilotOrderContent } from './pilot-order-content';

/** An order as its pilot works through it. */
export function PilotOrderDetailPage() {
  const { orderId = '' } = useRouteParams<'/profile/order-detail'>();
  const order = useOrderRecord(orderId, fetchPilotOrderDetail);
  const { data, loading, error, refresh, reload } = order;

  return (
    <OrderDetailFrame error={error} loading={loading} onRetry={orderId ? reload : undefined}>
      {data && <PilotOrderContent order={data} orderId={orderId} refresh={refresh} />}
    </OrderDetailFrame>
  );
}
