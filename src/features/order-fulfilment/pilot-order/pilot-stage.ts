/*
 * Decides how a bill reads to its pilot and what may be done with it; being given up overrides
 * every status.
 */
import { isStageAbandoned } from '@/features/order-fulfilment/stage-summary';
import type { OrderStage } from '@/services/api/drone-order';

const STATUS_LABELS = new Map([
  ['pilot_submitted', '待用户确认'],
  ['user_rejected', '已驳回'],
  ['user_confirmed', '待支付'],
  ['paid', '已支付'],
]);

/** How a bill stands, as its pilot reads it. */
export function getPilotStageStatusLabel(stage: OrderStage): string {
  if (isStageAbandoned(stage)) return '已废弃';
  // An unknown status is shown as it came, such as `refunding`; an empty or absent one becomes a
  // dash.
  return STATUS_LABELS.get(stage.status ?? '') ?? (stage.status || '-');
}

export function canPilotAbandonStage(stage: OrderStage): boolean {
  return stage.status === 'pilot_submitted'
    ? !isStageAbandoned(stage)
    : canPilotResubmitStage(stage);
}

export function canPilotResubmitStage(stage: OrderStage): boolean {
  return stage.status === 'user_rejected' && !isStageAbandoned(stage);
}

export function getStageId({ stageId }: OrderStage): string | undefined {
  // A blank ID becomes undefined, so callers need only one check.
  return stageId.trim() || undefined;
}
