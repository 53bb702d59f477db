/*
 * Registers one call for each thing that a shop or the passing of time does to a mall order, so
 * that it can be set off by hand. Each call looks for the latest order that its step accepts, or
 * for the one named by orderId, and then notifies the buyer.
 */
import { Refusal } from '../http/api-router';
import { readText } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { dateTimeText } from '../world/date-time-text';
import type { MallOrder } from '../world/mall-orders/mall-order';
import { STEPS } from '../world/mall-orders/steps';
import type { World } from '../world/world';

/** What shops and time do to orders. The last order that it can happen to is meant. */
const CALLS: [step: keyof typeof STEPS, sentence: string, reply?: string][] = [
  ['ship', 'A shop sends what was bought and paid last'],
  ['handOver', 'A shop hands over what was bought last to be fetched'],
  ['redeem', 'A school redeems the voucher of the last course'],
  ['refund', 'A shop gives back the money that was asked for last', '已核实，款项原路退回。'],
  ['refuse', 'A shop refuses to give it back', '不合退款的条件，有事请打店里的电话。'],
  ['expire', 'The time to pay an order runs out'],
];

/** Counts up with each application for money that waits for its answer. */
const applicationOf = ({ status, afterSale }: MallOrder) =>
  status === 'afterSale' && afterSale ? afterSale.id : 0n;

export function registerTryShops(world: World, tryCalls: TryCalls) {
  for (const [step, sentence, reply] of CALLS) {
    // The default reply is shown as the example and also used when the body brings none.
    const example = reply ? { reply } : {};
    tryCalls.add(`mall/${step}`, `${sentence}; "orderId" names another order`, example, (call) => {
      const { orderId, reply: text = reply } = call.body;
      const at = dateTimeText(new Date());
      // The search tries each order from the end and stops at the first whose step succeeds, so
      // the step is carried out within it. The id must be compared first, or other orders would be
      // changed. Sorting a copy puts the newest waiting application last; the rest count as 0 and
      // keep their order, so the last in the list is tried first.
      const order = world.mallOrders
        .toSorted((one, other) => Number(applicationOf(one) - applicationOf(other)))
        .findLast(
          (one) =>
            (orderId === undefined || String(one.id) === String(orderId)) &&
            STEPS[step](one, at, readText(text)),
        );
      // Covers an unknown id as well as an order that the step does not suit.
      if (!order) throw new Refusal('没有找到可以这样处理的订单');
      world.notify(order.buyer, { type: 'order' });
      const { productTitle } = order.product;
      return { orderId: order.id, productTitle, buyer: order.buyer.nickname };
    });
  }
}
