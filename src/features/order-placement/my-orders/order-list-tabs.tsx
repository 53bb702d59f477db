/*
 * Binds one tab strip to two fixed tab lists, so callers pass the other props but can't choose the
 * tabs.
 */
import type { ComponentProps } from 'react';
import { PILOT_ORDER_LIST_TABS } from '@/features/pilot-workbench/orders/pilot-order-list';
import { HorizontalOrderTabs } from './horizontal-order-tabs';
import { ORDER_LIST_TABS } from './user-order-list';

type OrderListTabsProps = Omit<ComponentProps<typeof HorizontalOrderTabs>, 'tabs'>;

export function OrderListTabs(props: OrderListTabsProps) {
  // `tabs` follows the spread, so it wins over one that slipped past the type.
  return <HorizontalOrderTabs {...props} tabs={ORDER_LIST_TABS} />;
}

export function PilotOrderListTabs(props: OrderListTabsProps) {
  return <HorizontalOrderTabs {...props} tabs={PILOT_ORDER_LIST_TABS} />;
}
