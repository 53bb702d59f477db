import type { OrderStage } from '@/services/api/drone-order';

export type ReviewAction = 'confirm' | 'reject';

/**
 * What the user has answered since the order was loaded: the load that would tell so may come late,
 * or fail. Each load brings new stages.
 */
const answers = new WeakMap<OrderStage, ReviewAction>();

export const keepAnswer = (stage: OrderStage, action: ReviewAction) => answers.set(stage, action);

export const getAnswer = (stage: OrderStage) => answers.get(stage);
