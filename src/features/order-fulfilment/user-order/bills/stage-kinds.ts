import { isStageLive } from '@/features/order-fulfilment/stage-summary';
import type { OrderStage } from '@/services/api/drone-order';

/** Bills that wait for the user's yes or no. */
export function getConfirmableStages(stages: OrderStage[] = []): OrderStage[] {
  return stages.filter((stage) => isStageLive(stage, 'pilot_submitted'));
}

export function getPayableStages(stages: OrderStage[] = []): OrderStage[] {
  return stages.filter((stage) => isStageLive(stage, 'user_confirmed'));
}

/** As the server gave it: nothing is trimmed. */
export function getStageId({ stageId }: OrderStage): string | undefined {
  return stageId || undefined;
}

/** In fen. */
export function getCombinedPayAmount(stages: OrderStage[]): number {
  return stages.reduce((total, { amount = 0 }) => total + amount, 0);
}
