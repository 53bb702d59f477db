import { Refusal } from '../http/api-router';
import { readText } from '../http/fields';
import type { TryCalls } from '../http/try-calls';
import { dateTimeText } from '../world/date-time-text';
import { STEPS } from '../world/mall-orders/steps';
import type { World } from '../world/world';

/** What shops and time do to orders. The last order that it can happen to is meant. */
const CALLS: [path: string, step: keyof typeof STEPS, sentence: string, reply?: string][] = [
  ['ship', 'ship', 'A shop sends what was bought and paid last'],
  ['hand-over', 'handOver', 'A shop hands over what was bought last to be fetched'],
  ['redeem', 'redeem', 'A school redeems the voucher of the last course'],
  ['refund', 'refund', 'A shop gives money back', '已核实，款项原路退回。'],
  ['refuse', 'refuse', 'A shop refuses to give money back', '商品已经用过，不能退款。'],
  ['expire', 'expire', 'The time to pay an order runs out'],
];

export function registerTryShops(world: World, tryCalls: TryCalls) {
  for (const [path, step, sentence, reply] of CALLS) {
    const example = reply ? { reply } : {};
    tryCalls.add(`mall/${path}`, `${sentence}; "orderId" names another order`, example, (call) => {
      const { orderId, reply: text = reply } = call.body;
      const at = dateTimeText(new Date());
      const order = world.mallOrders.findLast(
        (one) =>
          (orderId === undefined || String(one.id) === String(orderId)) &&
          STEPS[step](one, at, readText(text)),
      );
      if (!order) throw new Refusal('没有找到可以这样处理的订单');
      world.notify(order.buyer, { type: 'order' });
      const { productTitle } = order.product;
      return { orderId: order.id, productTitle, buyer: order.buyer.nickname };
    });
  }
}
