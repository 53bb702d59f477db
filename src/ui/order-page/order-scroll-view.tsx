import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { o } from '@/ui/order-tokens';
import { OrderDetailRefreshScrollView } from './order-detail-refresh-scroll-view';
import { useOrderPageInsets } from './order-page-insets';

interface OrderScrollViewProps {
  /** Completes with `false` when it fails. */
  onRefresh: () => Promise<boolean>;
  /** Below the last card; unless it is given, enough for a footer that lies over the page. */
  endSpace?: number;
  /** Between the cards. */
  gap?: number;
  children: ReactNode;
}

/** The cards of an order's page. Pulling them down loads the order again. */
export function OrderScrollView({
  onRefresh,
  endSpace,
  gap = o.cardGap,
  children,
}: OrderScrollViewProps) {
  const { bottom } = useOrderPageInsets(FOOTER_SPACE);
  return (
    <OrderDetailRefreshScrollView
      contentContainerStyle={[styles.cards, { gap, paddingBottom: endSpace ?? bottom }]}
      onRefresh={onRefresh}
      showsVerticalScrollIndicator={false}
    >
      {children}
    </OrderDetailRefreshScrollView>
  );
}

/** Lets the last card scroll clear of the footer. */
const FOOTER_SPACE = 100;

const styles = StyleSheet.create({
  cards: { paddingTop: 12, paddingHorizontal: o.pagePadding },
});
