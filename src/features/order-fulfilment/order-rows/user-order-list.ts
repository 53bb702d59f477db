/*
 * Gives the rows of the user's order list their words and colours. The tables here hold the user's
 * statuses and actions, while the shared row rules do the splitting, lowering and lookup. For the
 * second line the picked action is weighed together with the status, so that a row first says what
 * the user still has to do.
 */
import { formatCustomSpecs } from '@/features/order-fulfilment/order-formatters';
import type { OrderListItem } from '@/services/api/drone-order';
import { formatAmountYuan } from '@/ui/formats';
import {
  type ColoredText,
  getActionLabel,
  getStatusStyle,
  pickAction,
  type StatusStyle,
} from './order-row-rules';

/** The keys are what the list asks the server for. */
export const ORDER_LIST_TABS = [
  { key: 'all', label: '全部' },
  { key: 'pending', label: '待接单' },
  { key: 'accepted', label: '已接单' },
  { key: 'progress', label: '作业中' },
  { key: 'work_completed', label: '作业完成' },
] as const;

/**
 * Keys must be in lower case to be found. The table also covers statuses without a tab of their
 * own, which can turn up among all orders.
 */
const STATUS_STYLES = new Map<string, StatusStyle>([
  ['pending', { label: '待接单', color: '#FF7D00' }],
  ['accepted', { label: '已接单', color: '#0095FF' }],
  ['progress', { label: '作业中', color: '#0095FF' }],
  ['work_completed', { label: '作业完成', color: '#999999' }],
  ['completed', { label: '完结', color: '#00B42A' }],
  ['timeout', { label: '超时取消', color: '#707070' }],
  ['cancelled', { label: '已取消', color: '#707070' }],
]);

/** What the user can do with an order, the most urgent first. */
const ACTION_LABELS = new Map([
  ['confirm', '确认账单'],
  ['pay', '去支付'],
  ['cancel', '取消订单'],
  ['evaluation', '去评价'],
]);

export function getOrderListStatusStyle(status: string | null | undefined): StatusStyle {
  return getStatusStyle(STATUS_STYLES, status);
}

/**
 * Names found in the label table go by its order, so `cancel,pay` gives pay; with none found, the
 * first name is returned and has no label.
 */
export function pickPrimaryActionType(actionType: string | null | undefined): string | null {
  return pickAction(ACTION_LABELS, actionType);
}

export function getOrderActionLabel(action: string | null | undefined): string | null {
  return getActionLabel(ACTION_LABELS, action);
}

/** The second line of an order's card. */
export function getOrderSecondaryMeta({
  actionType,
  status,
  amount,
}: Pick<OrderListItem, 'actionType' | 'status' | 'amount'>): ColoredText | null {
  const action = pickPrimaryActionType(actionType);
  const statusKey = status?.toLowerCase();
  // Comes before the status check, because an order in work_completed can still offer confirm and
  // would otherwise read 待支付.
  if (action === 'confirm') return { text: '待确认订单', color: '#F53F3F' };
  if (action === 'pay' || statusKey === 'work_completed') {
    return { text: '待支付', color: '#F53F3F' };
  }
  // Neither cancel nor evaluation has a text here, so a completed order that can be evaluated
  // shows its amount.
  return statusKey === 'completed' ? { text: formatAmountYuan(amount), color: '#F53F3F' } : null;
}

/** A text shows whole, and of a list the first quantity. */
export function formatSpecPrimary(spec: OrderListItem['customSpecsSnap']): string {
  // Trims a text without splitting it, so 喷洒、50亩 stays whole. A list without a complete entry
  // gives an empty text.
  return typeof spec === 'string' ? spec.trim() : formatCustomSpecs(spec).primary;
}
