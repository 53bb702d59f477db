/*
 * Shows the orders open to pilots as a paged list of cards, under a line that tells how many there
 * are. usePaginatedList fetches and holds the pages; its state is spread into the list, and the
 * count is read from the same state, so header and rows change together.
 */
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useProfileNav } from '@/core/navigation/use-screen-nav';
import { mapPendingOrderToHomeTask } from '@/features/pilot-workbench/tasks/pilot-home-task';
import { PilotHomeTaskCard } from '@/features/pilot-workbench/tasks/pilot-home-task-card';
import { fetchPendingOrderListPage, type PendingOrderItem } from '@/services/api/open-order';
import { HeroPage } from '@/ui/page-frame/hero-page';
import {
  PaginatedFlatList,
  RowGap,
  toPaginatedFlatListProps,
  usePaginatedList,
} from '@/ui/paged-list';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

/** All orders that pilots can take. */
export function PendingOrderHallPage() {
  const { bottom } = useSafeAreaInsets();
  const nav = useProfileNav();
  // The word 'orders' ties this list to noted changes: noteChange('orders') makes it load anew.
  // getItemKey lets an order that comes a second time be known by its orderId, so that it is shown
  // once.
  const orders = usePaginatedList({
    about: 'orders',
    fetchPage: fetchPendingOrderListPage,
    getItemKey: getOrderId,
  });
  // A server that leaves the total out is read as telling 0.
  const count = orders.total || orders.items.length;

  // Serves as both handlers of the card, so the button 抢单 takes no order by itself: it opens the
  // detail page with the order's id, just as a press on the card does.
  const openOrder = (orderId: string) => nav.pushWithParams('pendingOrderDetail', { orderId });

  return (
    <HeroPage title="新任务">
      <PaginatedFlatList
        {...toPaginatedFlatListProps(orders)}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.lg }]}
        ItemSeparatorComponent={RowGap}
        keyExtractor={getOrderId}
        ListHeaderComponent={
          <Text style={pageText.caption}>
            {count > 0 ? `共 ${count} 个待接单任务` : '暂无待接单任务'}
          </Text>
        }
        ListHeaderComponentStyle={styles.count}
        refreshProps={{ tintColor: firstLevelTheme.textTertiary }}
        renderItem={({ item }) => (
          <PilotHomeTaskCard
            onPress={openOrder}
            onTaskAction={openOrder}
            surface="elevated"
            task={mapPendingOrderToHomeTask(item)}
          />
        )}
      />
    </HeroPage>
  );
}

/**
 * One function gives the key for merging pages and for drawing rows, so the two can't disagree on
 * which orders are the same. It may stand below the component because it is read only on render.
 */
const getOrderId = ({ orderId }: PendingOrderItem) => orderId;

const styles = StyleSheet.create({
  content: { paddingTop: spacing.md, paddingHorizontal: layout.pagePadding },
  count: { marginBottom: spacing.sm },
});
