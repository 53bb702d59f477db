/*
 * Ties the route of an order to its load and its content. The hook loads the order that the route
 * names and may ask for the evaluation, and the frame shows progress and errors around the
 * content.
 */
import { useState } from 'react';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { OrderDetailFrame } from '@/ui/order-page/order-detail-frame';
import { OrderContent } from './order-content';
import { useUserOrderDetail } from './use-user-order-detail';

/** An order as its user sees it. */
export function OrderDetailPage() {
  const { orderId, openEvaluation } = useRouteParams<'/profile/order-detail'>();
  // Kept here because the hook opens the evaluation and the content shows and closes it.
  const [evaluating, setEvaluating] = useState(false);
  const { detail, loading, error, refreshDetail, reload, change } = useUserOrderDetail({
    orderId,
    openEvaluation,
    onOpenEvaluation: () => setEvaluating(true),
  });

  // Without an id there is nothing to load again, so no retry is offered.
  return (
    <OrderDetailFrame error={error} loading={loading} onRetry={orderId ? reload : undefined}>
      {detail && (
        <OrderContent
          detail={detail}
          evaluating={evaluating}
          refreshDetail={refreshDetail}
          setEvaluating={setEvaluating}
          showOrder={(order) => change(() => order)}
        />
      )}
    </OrderDetailFrame>
  );
}
