/*
 * Joins the shared order list to the user's side. The user's fetch function feeds useWorkOrders,
 * whose status marks the tab and filters the list. The formatters and runAction stand outside the
 * component, so they keep their identity between renders, which the memos in the list and its
 * cards rely on.
 */
import { openPage } from '@/core/navigation/open-page';
import { PROFILE_ROUTES } from '@/core/navigation/screen-routes';
import { confirmCancelOrder } from '@/features/order-fulfilment/confirm-cancel-order';
import type { OrderListFormatters } from '@/features/order-fulfilment/order-rows/order-row-rules';
import {
  formatSpecPrimary,
  getOrderActionLabel,
  getOrderListStatusStyle,
  getOrderSecondaryMeta,
  pickPrimaryActionType,
} from '@/features/order-fulfilment/order-rows/user-order-list';
import { fetchUserOrderListPage } from '@/services/api/drone-order';
import { MyOrdersFrame } from './my-orders-frame';
import { OrderListTabs } from './order-list-tabs';
import { useWorkOrders } from './use-work-orders';
import { WorkOrderList } from './work-order-list';

/** The user's orders. */
export function OrderListPage() {
  const { status, setStatus, list } = useWorkOrders(fetchUserOrderListPage);
  return (
    <MyOrdersFrame>
      <OrderListTabs activeKey={status} onChange={setStatus} />
      <WorkOrderList formatters={FORMATTERS} list={list} runAction={runAction} status={status} />
    </MyOrdersFrame>
  );
}

const FORMATTERS: OrderListFormatters = {
  formatSpecPrimary,
  getOrderActionLabel,
  getOrderListStatusStyle,
  getOrderSecondaryMeta,
  pickPrimaryActionType,
};

/** Bills are confirmed and paid on the order's own page. */
function runAction(action: string, orderId: string) {
  if (action === 'cancel') {
    confirmCancelOrder(orderId);
    return;
  }
  // Whatever is not a cancellation ends here, also the empty action of a row that has none. An
  // evaluation opens the same page with one more parameter, openEvaluation '1'.
  openPage({
    pathname: PROFILE_ROUTES.orderDetail.path,
    params: action === 'evaluation' ? { orderId, openEvaluation: '1' } : { orderId },
  });
}
