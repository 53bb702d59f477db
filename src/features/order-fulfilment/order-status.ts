import type { OrderStage } from '@/services/api/drone-order';
import { isStageLive } from './stage-summary';

/** What the screens tell apart, in the order of an order's life. */
export type OrderUiStatus =
  'pending' | 'accepted' | 'working' | 'work_done' | 'finished' | 'timeout' | 'cancelled';

export interface OrderStatusConfig {
  key: OrderUiStatus;
  label: string;
  hint?: string;
  color: string;
  badgeVariant: 'ribbon' | 'done' | 'cancelled';
}

/** The hints are the user's, where neither the bills nor another reader make them untrue. */
export const ORDER_STATUS_CONFIGS: Record<OrderUiStatus, OrderStatusConfig> = {
  pending: {
    key: 'pending',
    label: '待接单',
    hint: '正在为您呼叫附近的飞手，请耐心等待！',
    color: '#FF7D00',
    badgeVariant: 'ribbon',
  },
  accepted: { key: 'accepted', label: '已接单', color: '#0095FF', badgeVariant: 'ribbon' },
  working: {
    key: 'working',
    label: '作业中',
    hint: '您有待确认账单，请尽快完成确认',
    color: '#F53F3F',
    badgeVariant: 'ribbon',
  },
  work_done: {
    key: 'work_done',
    label: '作业完成',
    hint: '您有待确认账单，请尽快完成确认',
    color: '#3DAC57',
    badgeVariant: 'ribbon',
  },
  finished: {
    key: 'finished',
    label: '订单已完结',
    hint: '感谢您的使用',
    color: '#707070',
    badgeVariant: 'done',
  },
  timeout: {
    key: 'timeout',
    label: '超时取消',
    hint: '很抱歉，由于订单超时未有飞手接单已自动取消，建议您再次预定。',
    color: '#707070',
    badgeVariant: 'cancelled',
  },
  cancelled: {
    key: 'cancelled',
    label: '已取消',
    hint: '您已取消该订单，如需服务请重新下单。',
    color: '#707070',
    badgeVariant: 'cancelled',
  },
};

type Hints = Partial<Record<OrderUiStatus, string>>;

/** Where the user's hint speaks to the user alone. */
const ANY_PILOT_HINTS: Hints = {
  pending: '订单正在等待飞手接单',
  timeout: '订单超时未有飞手接单，已自动取消',
  cancelled: '用户已取消该订单',
};

/** For the pilot of the order. */
const PILOT_STATUS_HINTS: Hints = {
  ...ANY_PILOT_HINTS,
  accepted: '请核对作业信息后开始现场作业',
  working: '作业周期内可按日提交账单',
  work_done: '作业周期已结束，等待用户支付收尾',
};

const TAKEN_HINT = '该订单已有飞手接单';

/** For pilots who haven't taken the order. */
const PUBLIC_STATUS_HINTS: Hints = {
  ...ANY_PILOT_HINTS,
  pending: '查看订单信息，签署合同后即可抢单',
  accepted: TAKEN_HINT,
  working: TAKEN_HINT,
  work_done: TAKEN_HINT,
  finished: TAKEN_HINT,
};

const ALL_ANSWERED_HINT = '作业已结束，暂无待处理账单';

/** What servers call the statuses. The first name that a longer text contains decides. */
const ORDER_STATUS_ALIASES: readonly (readonly [alias: string, status: OrderUiStatus])[] = [
  ['pending', 'pending'],
  ['wait_accept', 'pending'],
  ['waiting', 'pending'],
  ['wait', 'pending'],
  ['待接单', 'pending'],
  ['accepted', 'accepted'],
  ['已接单', 'accepted'],
  ['working', 'working'],
  ['progress', 'working'],
  ['in_progress', 'working'],
  ['inprogress', 'working'],
  ['作业中', 'working'],
  ['work_completed', 'work_done'],
  ['work_done', 'work_done'],
  ['work_complete', 'work_done'],
  ['作业完成', 'work_done'],
  ['finished', 'finished'],
  ['completed', 'finished'],
  ['closed', 'finished'],
  ['done', 'finished'],
  ['complete', 'finished'],
  ['订单已完结', 'finished'],
  ['已完结', 'finished'],
  ['timeout', 'timeout'],
  ['order_timeout', 'timeout'],
  ['超时', 'timeout'],
  ['超时取消', 'timeout'],
  ['cancelled', 'cancelled'],
  ['canceled', 'cancelled'],
  ['user_cancel', 'cancelled'],
  ['user_cancelled', 'cancelled'],
  ['已取消', 'cancelled'],
  ['用户取消', 'cancelled'],
];

/** A status that is missing or unknown counts as pending. */
export function normalizeOrderStatus(status: string | undefined): OrderUiStatus {
  const text = String(status ?? '')
    .trim()
    .toLowerCase();
  const match =
    ORDER_STATUS_ALIASES.find(([alias]) => alias === text) ??
    ORDER_STATUS_ALIASES.find(([alias]) => text.includes(alias));
  return match?.[1] ?? 'pending';
}

export function getOrderStatusConfig(
  status: string | undefined,
  stages?: OrderStage[],
): OrderStatusConfig {
  const config = ORDER_STATUS_CONFIGS[normalizeOrderStatus(status)];
  const isBilled = config.key === 'working' || config.key === 'work_done';
  return isBilled ? { ...config, hint: getUserBillHint(config, stages) } : config;
}

/** The config's own hint is for bills that wait for a yes or no. */
function getUserBillHint({ key, hint }: OrderStatusConfig, stages?: OrderStage[]) {
  if (hasBill(stages, 'pilot_submitted')) return hint;
  if (hasBill(stages, 'user_confirmed')) return '您有待支付账单，请尽快完成支付';
  if (hasBill(stages, 'user_rejected')) return '账单已驳回，等待飞手重新提交';
  return key === 'working' ? '飞手正在作业，请等待账单' : ALL_ANSWERED_HINT;
}

export function getPilotOrderStatusConfig(
  status: string | undefined,
  stages?: OrderStage[],
): OrderStatusConfig {
  const config = ORDER_STATUS_CONFIGS[normalizeOrderStatus(status)];
  const hint = PILOT_STATUS_HINTS[config.key] ?? config.hint;
  return { ...config, hint: config.key === 'work_done' ? getLastBillsHint(hint, stages) : hint };
}

/** After the work the given hint holds while the user has a bill to answer or to pay. */
function getLastBillsHint(hint: string | undefined, stages?: OrderStage[]) {
  if (hasBill(stages, 'user_rejected')) return '有账单被驳回，请修改后重新提交';
  return hasBill(stages, 'pilot_submitted') || hasBill(stages, 'user_confirmed')
    ? hint
    : ALL_ANSWERED_HINT;
}

function hasBill(stages: OrderStage[] | undefined, status: string): boolean {
  return stages?.some((stage) => isStageLive(stage, status)) ?? false;
}

export function getPublicOrderStatusConfig(status: string | undefined): OrderStatusConfig {
  const config = ORDER_STATUS_CONFIGS[normalizeOrderStatus(status)];
  const hint = PUBLIC_STATUS_HINTS[config.key];
  // Its own label would read as if the reader had taken it.
  return { ...config, hint, ...(config.key === 'accepted' && { label: '已被接单' }) };
}

export function isOrderClosed(uiStatus: OrderUiStatus): boolean {
  return uiStatus === 'timeout' || uiStatus === 'cancelled';
}

/** An order is evaluated once, and then has the evaluation's id. */
export function canEvaluateOrder(
  uiStatus: OrderUiStatus,
  evaluationId: string | number | undefined,
): boolean {
  return uiStatus === 'finished' && (!evaluationId || evaluationId === '0');
}

export function getContractStatusText(uiStatus: OrderUiStatus): string {
  return uiStatus === 'accepted' ? '待生效' : '已生效';
}

export function getContractStatusColor(uiStatus: OrderUiStatus): string {
  return uiStatus === 'accepted' ? '#FF7D00' : '#3DAC57';
}

/** Makes a rule that holds for an order in one of the given statuses. */
export function during(...statuses: OrderUiStatus[]): (uiStatus: OrderUiStatus) => boolean {
  return (uiStatus) => statuses.includes(uiStatus);
}
