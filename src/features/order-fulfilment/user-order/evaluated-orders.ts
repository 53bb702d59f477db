import { canEvaluateOrder, normalizeOrderStatus } from '@/features/order-fulfilment/order-status';
import type { DroneOrderDetail } from '@/services/api/drone-order';

/** What the server has taken already: the load that would tell may come late, or fail. */
const evaluated = new Set<string | undefined>();

export function markEvaluated(orderId: string): void {
  evaluated.add(orderId);
}

export function mayEvaluate({ orderId, status, evaluationId }: DroneOrderDetail): boolean {
  return !evaluated.has(orderId) && canEvaluateOrder(normalizeOrderStatus(status), evaluationId);
}
