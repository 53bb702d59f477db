import { useRouteParams } from '@/core/navigation/use-route-params';
import { OrderDetailFrame } from '@/features/order-fulfilment/order-detail-frame';
import { useOrderRecord } from '@/features/order-fulfilment/use-order-record';
import { fetchPilotOrderDetail } from '@/services/api/pilot-order';
import { PilotOrderContent } from './pilot-order-content';
import { useBillForm } from './use-bill-form';

/** An order as its pilot works through it. */
export function PilotOrderDetailPage() {
  const { orderId = '' } = useRouteParams<'/profile/order-detail'>();
  const order = useOrderRecord(orderId, fetchPilotOrderDetail);
  const { data, loading, error, refresh, reload } = order;
  // Here and not beside its dialog, which goes with the order while that loads again.
  const billForm = useBillForm(orderId, reload);

  return (
    <OrderDetailFrame error={error} loading={loading} onRetry={orderId ? reload : undefined}>
      {data && (
        <PilotOrderContent
          billForm={billForm}
          order={data}
          orderId={orderId}
          refresh={refresh}
          reload={reload}
        />
      )}
    </OrderDetailFrame>
  );
}
