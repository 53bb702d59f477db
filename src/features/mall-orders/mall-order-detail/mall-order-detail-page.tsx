/*
 * Shows the order named in the route, with its sections in a scroll view and its buttons below.
 * useOrderDetail is the one source: it gives the order, its refreshing, the wait after a change
 * and the state of the frame. Until there is an order the frame stands alone, so sections and
 * actions can rely on a detail.
 */
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useOrderDetail } from '@/features/mall-orders/order-page/use-order-detail';
import { OrderDetailFrame } from '@/ui/order-page/order-detail-frame';
import { OrderScrollView } from '@/ui/order-page/order-scroll-view';
import { OrderActions } from './order-actions';
import { OrderSections } from './order-sections';

/** An order from any shop of the mall, as its buyer sees it. */
export function MallOrderDetailPage() {
  const { orderId } = useRouteParams<'/mall/order-detail'>();
  const { detail, refresh, awaitChange, awaitsNotice, frame } = useOrderDetail(orderId, '加载失败');

  return (
    <OrderDetailFrame {...frame}>
      {detail && (
        <>
          <OrderScrollView gap={8} onRefresh={refresh}>
            <OrderSections awaitsNotice={awaitsNotice} detail={detail} />
          </OrderScrollView>
          <OrderActions awaitChange={awaitChange} detail={detail} />
        </>
      )}
    </OrderDetailFrame>
  );
}
