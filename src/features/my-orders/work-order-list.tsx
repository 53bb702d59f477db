/*
 * Draws the loaded orders as cards and decides what a press on one does. Pressing the card opens
 * the order, and pressing its button picks the action and leaves it to the page's runAction. Both
 * go through the same navigation guard and are reported first.
 */
import { useCallback } from 'react';
import type { ListRenderItem } from 'react-native';
import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import type { OrderListFormatters } from '@/features/order-fulfilment/order-rows/order-row-rules';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { OrderListItem } from '@/services/api/drone-order';
import { OrderList } from '@/ui/order-page/order-list';
import type { PaginatedListState } from '@/ui/paged-list';
import { OrderListCard } from './order-list-card';

interface WorkOrderListProps {
  list: PaginatedListState<OrderListItem>;
  status: string;
  formatters: OrderListFormatters;
  /** Stays the same function, or every card would be drawn anew. */
  runAction: (action: string, orderId: string) => void;
}

export function WorkOrderList({ list, status, formatters, runAction }: WorkOrderListProps) {
  const runOnce = useNavigationGuard();

  // The render function changes only with the formatters, runAction or the guard. Both pages pass
  // the first two as constants from outside their components, so a new status or page of orders
  // does not replace it.
  const renderItem = useCallback<ListRenderItem<OrderListItem>>(
    ({ item }) => (
      <OrderListCard
        formatters={formatters}
        item={item}
        onAction={({ orderId, actionType }) =>
          runOnce(() => {
            // The action is picked again from the item, as the card hands back no key. Without one
            // it becomes an empty string, so the report and runAction get a string in either case.
            const action = formatters.pickPrimaryActionType(actionType) ?? '';
            // Reported before the action runs, so it counts the press and not whether the action
            // succeeded or was confirmed.
            report(orderId, action);
            runAction(action, orderId);
          })
        }
        onPress={({ orderId }) =>
          runOnce(() => {
            report(orderId, 'view');
            openPage({ pathname: PROFILE_ROUTES.orderDetail.path, params: { orderId } });
          })
        }
      />
    ),
    [formatters, runAction, runOnce],
  );

  return <OrderList emptyProps={EMPTY_PROPS} filter={status} list={list} renderItem={renderItem} />;
}

const report = (orderId: string, action: string) =>
  trackEventData(AnalyticsEvent.MyOrderInteraction, { order_id: orderId, action });

const EMPTY_PROPS = { emptyText: '暂无作业订单', loadingText: '正在加载作业订单...' };
