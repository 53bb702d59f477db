/*
 * Binds the shared horizontal tabs to a fixed set for each role. The tabs are left out of the
 * props type, so a page chooses its role by the component and cannot pass a set of its own.
 */
import type { ComponentProps } from 'react';
import { PILOT_ORDER_LIST_TABS } from '@/features/order-fulfilment/order-rows/pilot-order-list';
import { ORDER_LIST_TABS } from '@/features/order-fulfilment/order-rows/user-order-list';
import { HorizontalOrderTabs } from '@/ui/order-page/horizontal-order-tabs';

type OrderListTabsProps = Omit<ComponentProps<typeof HorizontalOrderTabs>, 'tabs'>;

export function OrderListTabs(props: OrderListTabsProps) {
  return <HorizontalOrderTabs {...props} tabs={ORDER_LIST_TABS} />;
}

export function PilotOrderListTabs(props: OrderListTabsProps) {
  return <HorizontalOrderTabs {...props} tabs={PILOT_ORDER_LIST_TABS} />;
}
