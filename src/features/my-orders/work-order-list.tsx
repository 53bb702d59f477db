import { useCallback, useLayoutEffect, useRef } from 'react';
import { type FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { useNavigationGuard } from '@/core/navigation/use-navigation-guard';
import type { OrderListFormatters } from '@/features/order-fulfilment/order-rows/order-row-rules';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { OrderListItem } from '@/services/api/drone-order';
import { ORDER_LIST_REFRESH_PROPS } from '@/ui/order-page/order-list-refresh-props';
import {
  PaginatedFlatList,
  type PaginatedListState,
  toPaginatedFlatListProps,
} from '@/ui/paged-list';
import { layout, spacing } from '@/ui/theme';
import { OrderListCard } from './order-list-card';

interface WorkOrderListProps {
  list: PaginatedListState<OrderListItem>;
  /** The list begins at its top whenever this changes. */
  status: string;
  formatters: OrderListFormatters;
  /** Stays the same function, or every card would be drawn anew. */
  runAction: (action: string, orderId: string) => void;
}

export function WorkOrderList({ list, status, formatters, runAction }: WorkOrderListProps) {
  const { bottom } = useSafeAreaInsets();
  const runOnce = useNavigationGuard();

  const renderItem = useCallback<ListRenderItem<OrderListItem>>(
    ({ item }) => (
      <OrderListCard
        formatters={formatters}
        item={item}
        onAction={({ orderId, actionType }) =>
          runOnce(() => {
            const action = formatters.pickPrimaryActionType(actionType) ?? '';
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

  const view = useRef<FlatList<OrderListItem>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see the property.
  useLayoutEffect(() => {
    view.current?.scrollToOffset({ offset: 0, animated: false });
  }, [status]);

  return (
    <PaginatedFlatList
      {...toPaginatedFlatListProps(list)}
      boundedRefreshProps={ORDER_LIST_REFRESH_PROPS}
      contentContainerStyle={[styles.content, { paddingBottom: Math.max(bottom, spacing.md) }]}
      emptyProps={EMPTY_PROPS}
      ItemSeparatorComponent={Gap}
      keyExtractor={({ orderId }) => orderId}
      pullToRefreshMode="bounded"
      ref={view}
      renderItem={renderItem}
    />
  );
}

const report = (orderId: string, action: string) =>
  trackEventData(AnalyticsEvent.MyOrderInteraction, { order_id: orderId, action });

const Gap = () => <View style={styles.gap} />;

const EMPTY_PROPS = { emptyText: '暂无作业订单', loadingText: '正在加载作业订单...' };

const styles = StyleSheet.create({
  content: { paddingTop: spacing.sm, paddingHorizontal: layout.pagePadding },
  gap: { height: 10 },
});
