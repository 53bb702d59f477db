import { StyleSheet } from 'react-native';
import { OrderDetailRefreshScrollView } from '@/features/mall-orders/order-detail-refresh-scroll-view';
import { normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import type { DroneOrderDetail } from '@/services/api/drone-order';
import { useOrderPageInsets } from '@/ui/order-page-insets';
import { o } from '@/ui/order-tokens';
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
  const isOpen = normalizeOrderStatus(detail.status) === 'pending';
  return (
    <>
      <OrderDetailRefreshScrollView
        contentContainerStyle={[styles.cards, { paddingBottom: isOpen ? LAST_GAP : bottom }]}
        onRefresh={refreshDetail}
        showsVerticalScrollIndicator={false}
      >
        <OpenOrderSections detail={detail} />
      </OrderDetailRefreshScrollView>
      {orderId ? <GrabFlow canStart={isOpen} detail={detail} orderId={orderId} /> : null}
    </>
  );
}

const LAST_GAP = 16;

const styles = StyleSheet.create({
  cards: { gap: o.cardGap, paddingTop: 12, paddingHorizontal: o.pagePadding },
});
