/*
 * Draws the mall's order tabs for a parent that keeps the chosen key; the tabs come after the
 * spread props, so no caller can replace them.
 */
import { MALL_ORDER_TABS, type MallOrderTabKey } from '@/features/mall-orders/order-status';
import { HorizontalOrderTabs } from '@/ui/order-page/horizontal-order-tabs';

interface MallOrderTabsProps {
  activeKey: MallOrderTabKey;
  /** Also called for the marked tab. */
  onChange: (key: MallOrderTabKey) => void;
}

export function MallOrderTabs(props: MallOrderTabsProps) {
  return <HorizontalOrderTabs {...props} tabs={MALL_ORDER_TABS} />;
}
