/*
 * Composes the course order's page around a single hook that yields the order, its reloading and
 * the frame's props. Banner, coupon section and cards scroll, while the actions stand beside the
 * scroll view and so stay in place. Until there is an order, the frame has no content of its own
 * to show.
 */
import { useRouteParams } from '@/core/navigation/use-route-params';
import { useOrderDetail } from '@/features/mall-orders/order-page/use-order-detail';
import { OrderDetailFrame } from '@/ui/order-page/order-detail-frame';
import { OrderScrollView } from '@/ui/order-page/order-scroll-view';
import { CouponSection } from './coupon-section';
import { OrderInfoCard } from './order-info-card';
import { ProductCard } from './product-card';
import { RulesCard } from './rules-card';
import { SchoolOrderActions } from './school-order-actions';
import { StatusBanner } from './status-banner';

/** The order of a course, with the code that its buyer shows at the school. */
export function SchoolOrderDetailPage() {
  const { orderId } = useRouteParams<'/profile/school-order-detail'>();
  // Pulling the list calls refresh, whereas awaitChange goes to the actions for use after a
  // payment or an answered question.
  const { detail, refresh, awaitChange, awaitsNotice, frame } = useOrderDetail(orderId);

  return (
    <OrderDetailFrame {...frame}>
      {detail && (
        <>
          <OrderScrollView gap={8} onRefresh={refresh}>
            <StatusBanner awaitsNotice={awaitsNotice} detail={detail} />
            <CouponSection awaitsNotice={awaitsNotice} detail={detail} />
            <ProductCard detail={detail} />
            <RulesCard detail={detail} />
            <OrderInfoCard detail={detail} />
          </OrderScrollView>
          <SchoolOrderActions awaitChange={awaitChange} detail={detail} />
        </>
      )}
    </OrderDetailFrame>
  );
}
