import { fetchOrderPage } from '@/features/mall-orders/fetch-orders';
import { type MallOrderTabKey, TAB_FILTER_MAP } from '@/features/mall-orders/order-status';

/** The orders of a tab; schools have a list of their own. */
export function fetchShoppingOrderPage(tabKey: MallOrderTabKey, pageNum: number, pageSize = 10) {
  const [status = 0] = TAB_FILTER_MAP[tabKey];
  return fetchOrderPage({ pageNum, pageSize, scope: 'shopping', status });
}
