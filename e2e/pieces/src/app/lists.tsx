/*
 * Shows a paginated list of made-up orders whose size, row height, refresh mode and failing
 * request come from the query. fetchPage plays the server: it waits, fails if its turn has come,
 * or cuts one page out of the numbered orders. usePaginatedList calls it and its state is spread
 * into the list.
 */
import { useLocalSearchParams } from 'expo-router';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toPageResult } from '@/services/api/paging';
import { commerce } from '@/ui/commerce';
import { AppNavBar } from '@/ui/page-frame/app-nav-bar';
import { PaginatedFlatList, toPaginatedFlatListProps, usePaginatedList } from '@/ui/paged-list';
import { makeOrder, type WorkOrder, WorkOrderRow } from '../work-orders';

const ANSWER_MS = 600;

/** All parameters may be left out: /lists?mode=bounded&orders=2000&page=2000&height=60&failing=2 */
type Parameters = Partial<Record<'mode' | 'orders' | 'page' | 'height' | 'failing', string>>;

export default function Lists() {
  const {
    mode,
    orders = '45',
    page = '10',
    height = '88',
    failing,
  } = useLocalSearchParams<Parameters>();
  // Counts requests, not pages, and lives in a ref so that counting doesn't draw the page again.
  // With failing=3 the third request fails and a retry, being the fourth, succeeds.
  const calls = useRef(0);

  async function fetchPage(pageNum: number, pageSize: number) {
    calls.current += 1;
    // Settled before the wait, as calls made meanwhile raise the counter. Without the parameter,
    // Number gives NaN, which equals no count.
    const isFailing = calls.current === Number(failing);
    await new Promise((resolve) => setTimeout(resolve, ANSWER_MS));
    if (isFailing) throw new Error('网络不稳定，请稍后重试');
    const start = (pageNum - 1) * pageSize;
    // For 25 orders, page 3 of 10 starts at 20 and gets 5, numbers 21 to 25.
    const count = Math.min(pageSize, Number(orders) - start);
    const list = Array.from({ length: count }, (_, index) => makeOrder(start + index + 1));
    return toPageResult({ list, total: Number(orders) }, pageNum, pageSize);
  }

  const list = usePaginatedList<WorkOrder>({ fetchPage, pageSize: Number(page) });
  return (
    <View style={styles.page}>
      <AppNavBar title="作业订单" />
      <PaginatedFlatList
        {...toPaginatedFlatListProps(list)}
        boundedRefreshProps={{ refreshBackgroundColor: commerce.pageBg }}
        emptyProps={{ emptyText: '暂无作业订单' }}
        keyExtractor={(order) => order.id}
        pullToRefreshMode={mode === 'bounded' ? 'bounded' : 'native'}
        renderItem={({ item }) => <WorkOrderRow height={Number(height)} order={item} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: commerce.pageBg } });
