/*
 * Wraps a router so that calls which change an order also notify its user and the pilot who
 * accepted it. The order is found by the orderId or stageId in the body, after the handler has
 * succeeded. Payments arrive through their own event instead of such a call.
 */
import type { ApiRouter } from '../http/api-router';
import type { DroneOrder } from '../world/drone-orders';
import { findById } from '../world/ids';
import type { Account } from '../world/people';
import type { World } from '../world/world';

const READS_ONLY = /\/(list|detail)$/;

/** For the calls around orders: whatever one party changes, the other one's phones hear of. */
export function tellingParties(router: ApiRouter, world: World): Pick<ApiRouter, 'post'> {
  // Nobody counts as the actor here, so the payer's phones hear of it too.
  world.payments.onPaid(({ bizType, bizId }) => {
    if (bizType === 1) tellParties(world, (order) => hasStage(order, bizId));
  });
  return {
    post(path, handle) {
      router.post(path, async (call) => {
        // Awaited first: a handler that throws ends the call, and nobody is told of a change that
        // failed.
        const answer = await handle(call);
        const { orderId, stageId } = call.body;
        if (!READS_ONLY.test(path)) {
          tellParties(
            world,
            (order) => String(order.id) === orderId || hasStage(order, stageId),
            call.account,
          );
        }
        return answer;
      });
    },
  };
}

export function tellParties(
  world: World,
  isConcerned: (order: DroneOrder) => boolean,
  /** Whoever has changed the order knows it already. */
  actor?: Account,
) {
  // Without a matching order both parties are undefined and nothing is sent.
  const order = world.droneOrders.find(isConcerned);
  for (const party of [order?.user, order?.acceptance?.pilot]) {
    if (party && party !== actor) world.notify(party, { type: 'order' });
  }
}

const hasStage = ({ stages }: DroneOrder, stageId: unknown) => Boolean(findById(stages, stageId));
