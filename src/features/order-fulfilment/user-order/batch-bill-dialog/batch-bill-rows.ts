/*
 * Turns stages into rows for the batch dialog, keeping their order and the stage itself, which is
 * handed back when the user answers.
 */
import { type StageSummary, summarizeStage } from '@/features/order-fulfilment/stage-summary';
import type { OrderStage } from '@/services/api/drone-order';

export interface BatchBillRow extends StageSummary {
  stage: OrderStage;
  /**
   * For a second bill without a stageId, something like 2027.03.01-1.
   */
  id: string;
  /** From 1. */
  sequence: number;
}

export function toBatchBillRows(stages: OrderStage[]): BatchBillRow[] {
  return stages.map((stage, index) => {
    const summary = summarizeStage(stage);
    return {
      ...summary,
      stage,
      // Its place tells bills without an id apart.
      id: stage.stageId || `${summary.pushTime}-${index}`,
      sequence: index + 1,
    };
  });
}
