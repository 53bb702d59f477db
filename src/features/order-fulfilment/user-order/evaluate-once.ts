import { submitOrderEvaluation } from '@/features/order-fulfilment/evaluation/submit-order-evaluation';
import { canEvaluateOrder, normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import type { DroneOrderDetail } from '@/services/api/drone-order';

/** Orders whose evaluation was accepted: the load that would tell so may come late, or fail. */
const evaluated = new Set<string | undefined>();

export function mayEvaluate({ orderId, status, evaluationId }: DroneOrderDetail): boolean {
  return !evaluated.has(orderId) && canEvaluateOrder(normalizeOrderStatus(status), evaluationId);
}

type Evaluation = Parameters<typeof submitOrderEvaluation>[0];

export async function evaluateOnce(evaluation: Evaluation, onDone: () => void): Promise<void> {
  const { orderId } = evaluation;
  // A page that was left may have sent one.
  if (evaluated.has(orderId)) return onDone();
  await submitOrderEvaluation(evaluation, () => {
    evaluated.add(orderId);
    onDone();
  });
}
