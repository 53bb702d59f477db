/*
 * Joins the shared order list to the pilot's side, with the pilot's fetch function, tabs,
 * formatters and actions. The route's status is checked first and then becomes the initial filter.
 * The pilot's formatters are renamed to the common keys, so the list and its cards need not know
 * the role.
 */
import { useRouteParams } from '@/core/navigation/use-route-params';
import type { OrderListFormatters } from '@/features/order-fulfilment/order-rows/order-row-rules';
import {
  formatSpecPrimary,
  getPilotOrderActionLabel,
  getPilotOrderListStatusStyle,
  getPilotOrderSecondaryMeta,
  PILOT_ORDER_LIST_TABS,
  pickPilotPrimaryActionType,
} from '@/features/order-fulfilment/order-rows/pilot-order-list';
import {
  confirmEndWork,
  confirmStartWork,
  confirmSubmitStage,
} from '@/features/order-fulfilment/pilot-order/work-actions';
import { fetchPilotOrderListPage } from '@/services/api/pilot-order';
import { MyOrdersFrame } from './my-orders-frame';
import { PilotOrderListTabs } from './order-list-tabs';
import { useWorkOrders } from './use-work-orders';
import { WorkOrderList } from './work-order-list';

/** The orders that the pilot has taken. They begin with the status that the page was opened for. */
export function PilotOrderListPage() {
  const params = useRouteParams<'/profile/my-orders'>();
  // The route's status counts only on the first render, because useWorkOrders keeps it as initial
  // state. From then on the tabs set the status.
  const { status, setStatus, list } = useWorkOrders(
    fetchPilotOrderListPage,
    toStatusFilter(params.status),
  );
  return (
    <MyOrdersFrame>
      <PilotOrderListTabs activeKey={status} onChange={setStatus} />
      <WorkOrderList formatters={FORMATTERS} list={list} runAction={runAction} status={status} />
    </MyOrdersFrame>
  );
}

/** Cancelled orders have no tab, but can be asked for. */
const STATUS_FILTERS = [...PILOT_ORDER_LIST_TABS.map(({ key }) => key), 'cancelled'];

/**
 * Turns the route's text into a filter that the page knows. ' Cancelled ' is trimmed and lowered
 * to 'cancelled', which is in the list and stays; a value outside the list becomes 'all'.
 */
function toStatusFilter(status = ''): string {
  const filter = status.trim().toLowerCase();
  return STATUS_FILTERS.includes(filter) ? filter : 'all';
}

const FORMATTERS: OrderListFormatters = {
  formatSpecPrimary,
  getOrderActionLabel: getPilotOrderActionLabel,
  getOrderListStatusStyle: getPilotOrderListStatusStyle,
  getOrderSecondaryMeta: getPilotOrderSecondaryMeta,
  pickPrimaryActionType: pickPilotPrimaryActionType,
};

const ACTIONS = new Map([
  ['submit', confirmSubmitStage],
  ['startwork', confirmStartWork],
  ['endwork', confirmEndWork],
]);

/**
 * An action that is not in the map does nothing, unlike on the user's page, where it opens the
 * order.
 */
const runAction = (action: string, orderId: string) => ACTIONS.get(action)?.(orderId);
