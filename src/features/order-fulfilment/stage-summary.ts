import type { OrderStage } from '@/services/api/drone-order';
import { formatAmountPlainYuan } from '@/ui/formats';
import { formatShortDate } from './order-formatters';

/** One row of the user's bill table. */
export interface StageSummary {
  pushTime: string;
  workload: string;
  amount: string;
  status: string | undefined;
  actionLabel: string;
  /** The label is a button: the bill waits for the user. */
  isAction: boolean;
  isAbandoned: boolean;
}

const ACTION_LABELS = new Map([
  ['pilot_submitted', '确认账单'],
  ['user_confirmed', '去支付'],
  ['paid', '已支付'],
  ['user_rejected', '已驳回'],
]);

export function summarizeStage(stage: OrderStage): StageSummary {
  const isAbandoned = isStageAbandoned(stage);
  return {
    pushTime: formatShortDate(stage.createdAt),
    workload: formatWorkLog(stage.workLog),
    amount: formatAmountPlainYuan(stage.amount),
    status: stage.status,
    actionLabel: isAbandoned ? '已废弃' : getStageActionLabel(stage.status),
    isAction: !isAbandoned && isStageActionButton(stage.status),
    isAbandoned,
  };
}

export function getStageActionLabel(status: string | undefined): string {
  return ACTION_LABELS.get(status ?? '') ?? status ?? '-';
}

export function isStageActionButton(status: string | undefined): boolean {
  return status === 'pilot_submitted' || status === 'user_confirmed';
}

/** The pilot has given the bill up; it stays in the order, whatever its status. */
export function isStageAbandoned({ deletedAt }: OrderStage): boolean {
  return Boolean(deletedAt?.trim());
}

/** Whether the bill has this status and still counts. */
export function isStageLive(stage: OrderStage, status: string): boolean {
  return stage.status === status && !isStageAbandoned(stage);
}

/** The work that a bill is for. Of a list only the first entry counts. */
export function formatWorkLog(workLog: OrderStage['workLog']): string {
  if (typeof workLog === 'string') return workLog.trim() || '-';
  const entry = Array.isArray(workLog) ? workLog[0] : undefined;
  if (typeof entry === 'string') return entry;
  if (entry?.value != null && entry.unit) return `${entry.value}${entry.unit}`;
  return String(entry?.workload ?? entry?.desc ?? '-');
}
