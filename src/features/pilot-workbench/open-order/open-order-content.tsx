/*
 * Shows a loaded order as cards that a pull refreshes, with the flow that takes the order beside
 * them.
 */
import { normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { useOrderPageInsets } from '@/ui/order-page/order-page-insets';
import { OrderScrollView } from '@/ui/order-page/order-scroll-view';
import { GrabFlow } from './grab-flow';
import { OpenOrderSections } from './open-order-sections';

interface OpenOrderContentProps {
  detail: DroneOrderDetail;
  /** Completes with `false` when it fails. */
  refreshDetail: () => Promise<boolean>;
}

export function OpenOrderContent({ detail, refreshDetail }: OpenOrderContentProps) {
  const { bottom } = useOrderPageInsets(LAST_GAP);
  const { orderId } = detail;
  // When this turns false, `GrabFlow` stays mounted so that a try under way can finish; only its
  // bar goes, and the scroll view then makes room for the bottom inset itself.
  const isOpen = normalizeOrderStatus(detail.status) === 'pending';
  return (
    <>
      <OrderScrollView endSpace={isOpen ? LAST_GAP : bottom} onRefresh={refreshDetail}>
        <OpenOrderSections detail={detail} />
      </OrderScrollView>
      {orderId ? <GrabFlow canStart={isOpen} detail={detail} orderId={orderId} /> : null}
    </>
  );
}

const LAST_GAP = 16;
