/*
 * Gives the rows of the pilot's order list their words and colours. Two tables hold the pilot's
 * statuses and actions, and the shared row rules look them up after trimming and lowering the key.
 * The second line is chosen by the most urgent action together with the status, and the quantity
 * comes from the order formatters.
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
export const PILOT_ORDER_LIST_TABS = [
  { key: 'all', label: '全部' },
  { key: 'accepted', label: '已接单' },
  { key: 'progress', label: '进行中' },
  { key: 'work_completed', label: '作业完成' },
  { key: 'completed', label: '已完成' },
] as const;

/**
 * Keys must be in lower case, or the lookup misses them and the status shows as it came, in grey.
 */
const STATUS_STYLES = new Map<string, StatusStyle>([
  ['accepted', { label: '已接单', color: '#0095FF' }],
  ['progress', { label: '进行中', color: '#0095FF' }],
  ['work_completed', { label: '作业完成', color: '#999999' }],
  ['completed', { label: '已完成', color: '#00B42A' }],
  ['cancelled', { label: '已取消', color: '#707070' }],
]);

/** What the pilot can do with an order, the most urgent first. */
const ACTION_LABELS = new Map([
  ['submit', '提交账单'],
  ['startwork', '开始作业'],
  ['endwork', '结束作业'],
]);

export function getPilotOrderListStatusStyle(status: string | null | undefined): StatusStyle {
  return getStatusStyle(STATUS_STYLES, status);
}

/**
 * The result can go straight into `getPilotOrderActionLabel`. An unknown action is returned as
 * well, but gets null as its label.
 */
export function pickPilotPrimaryActionType(actionType: string | null | undefined): string | null {
  return pickAction(ACTION_LABELS, actionType);
}

export function getPilotOrderActionLabel(action: string | null | undefined): string | null {
  return getActionLabel(ACTION_LABELS, action);
}

/** The second line of an order's card. */
export function getPilotOrderSecondaryMeta({
  actionType,
  status,
  amount,
}: Pick<OrderListItem, 'actionType' | 'status' | 'amount'>): ColoredText | null {
  // One text can name several actions, so it is never compared directly: `endWork,submit` gives
  // submit.
  const action = pickPilotPrimaryActionType(actionType);
  const statusKey = status?.toLowerCase();
  if (action === 'submit') return { text: '待提交账单', color: '#F53F3F' };
  // Stands before the check for work in progress, so a row that offers startwork waits for its
  // start even if its status is already progress.
  if (action === 'startwork' || statusKey === 'accepted') {
    return { text: '待开始作业', color: '#F53F3F' };
  }
  if (action === 'endwork' || statusKey === 'progress') {
    return { text: '作业进行中', color: '#0095FF' };
  }
  // Statuses left over, such as work_completed, get no second line.
  return statusKey === 'completed' ? { text: formatAmountYuan(amount), color: '#F53F3F' } : null;
}

/** Only the first of the ordered quantities. */
export function formatSpecPrimary(spec: OrderListItem['customSpecsSnap']): string {
  // A text of separators alone shows as it is.
  return formatCustomSpecs(spec).primary || (typeof spec === 'string' ? spec.trim() : '');
}
