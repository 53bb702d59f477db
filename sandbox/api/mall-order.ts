/*
 * Serves a buyer's mall orders, from preview and creation to receipt and after-sales. Handlers
 * look up an order among the caller's own and let STEPS or applyAfterSale attempt the change; a
 * falsy result means that the state does not allow it and becomes a refusal. Orders also move
 * without a request: a timer ends unpaid ones, and payments.onPaid marks them as paid. Both tell
 * the buyer only if the step took effect.
 */
import { setTimeout } from 'node:timers';
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readLimitedText, readText } from '../http/fields';
import { dateTimeText } from '../world/date-time-text';
import { findById } from '../world/ids';
import { type MallOrder, placeOrder } from '../world/mall-orders/mall-order';
import { applyAfterSale, STEPS } from '../world/mall-orders/steps';
import type { Account } from '../world/people';
import type { World } from '../world/world';
import { STATUS_CODES, toDetail, toRow, voucherStatusOf } from './mall-order-answers';
import { previewMallOrder } from './preview-mall-order';
import { readMallOrder } from './read-mall-order';

export function registerMallOrder(router: ApiRouter, world: World) {
  const { mallOrders, payments } = world;
  const now = () => dateTimeText(new Date());
  const tellBuyer = ({ buyer }: MallOrder) => world.notify(buyer, { type: 'order' });

  // An order of another buyer gets the same answer as one that does not exist.
  const findOwn = (account: Account, { orderId }: Fields) => {
    const own = mallOrders.filter(({ buyer }) => buyer === account);
    const found = findById(own, orderId);
    if (!found) throw new Refusal('订单不存在');
    return found;
  };

  const endInTime = (order: MallOrder) => {
    // The timer is not cleared when an order is paid or cancelled. The expire step then has no
    // effect, and the buyer is not told.
    const end = () => STEPS.expire(order, now()) && tellBuyer(order);
    // Node's own timer is imported for unref, which lets the process end while orders are still
    // waiting. An expiry already past makes the delay negative, and Node then fires almost at
    // once.
    setTimeout(end, order.payExpireAt.getTime() - Date.now()).unref();
  };
  // Orders that are in the world before any request need their timers as well.
  mallOrders.filter(({ status }) => status === 'unpaid').forEach(endInTime);

  payments.onPaid((bill) => {
    // Matched by the identity of the bill object, so the payment of anything else finds no order
    // here and is ignored.
    const order = mallOrders.find((one) => one.bill === bill);
    if (order && STEPS.pay(order)) tellBuyer(order);
  });

  router.post('/api/v1Mall/order/preview', ({ account, body }) =>
    previewMallOrder(world, account, body),
  );

  router.post('/api/v1Mall/order/create', ({ account, body }) => {
    const request = readMallOrder(world, account, body);
    const order = placeOrder(world, request);
    // Stock is taken when the order is placed, not when it is paid. Nothing is awaited since the
    // request was read, so two buyers cannot both get the last piece.
    request.goods.stock -= request.quantity;
    endInTime(order);
    const { bizType, amount, title } = order.bill;
    return { orderId: order.id, payAmount: amount, bizType, paySubject: title };
  });

  router.post('/api/v1Mall/order/list', ({ account, body }) => {
    const { scope, status, voucherStatus } = body;
    // Any scope other than all and school selects the goods that are not of the school kind: for
    // shopping, both sides of the comparison are false. A missing or zero status or voucherStatus
    // does not filter.
    const found = mallOrders.filter(
      (order) =>
        order.buyer === account &&
        (scope === 'all' || (scope === 'school') === (order.goods.kind === 'school')) &&
        (!status || STATUS_CODES[order.status] === status) &&
        (!voucherStatus || voucherStatusOf(order) === voucherStatus),
    );
    // The filter made a new array, so reversing it in place leaves world.mallOrders in its order.
    return cutPage(found.reverse().map(toRow), body);
  });

  router.post('/api/v1Mall/order/detail', ({ account, body }) => toDetail(findOwn(account, body)));

  router.post('/api/v1Mall/order/cancel', ({ account, body }) => {
    const order = findOwn(account, body);
    // The order still counts as unpaid at this point; only its bill shows that money is on its
    // way.
    if (order.bill.state === 'confirming') throw new Refusal('付款正在确认，订单不能取消');
    if (!STEPS.cancel(order, now(), readText(body.reason) || '您取消了订单')) {
      throw new Refusal('订单当前的状态不能取消');
    }
  });

  router.post('/api/v1Mall/order/confirmReceive', ({ account, body }) => {
    if (!STEPS.receive(findOwn(account, body), now())) throw new Refusal('订单不在待收货状态');
  });

  router.post('/api/v1Mall/order/afterSale/apply', ({ account, body }) => {
    const order = findOwn(account, body);
    const { type } = body;
    if (type !== 1 && type !== 2) throw new Refusal('售后类型有误');
    const reason = readLimitedText(body.reason, '申请原因', 500);
    // The id is drawn before the state is checked, so a refused application uses up a number too.
    if (!applyAfterSale(order, { id: world.nextId('after-sales'), type, reason })) {
      throw new Refusal('订单当前的状态不能申请售后');
    }
  });

  router.post('/api/v1Mall/order/afterSale/platformIntervene', ({ account, body }) => {
    const order = findOwn(account, body);
    if (!STEPS.callPlatform(order)) throw new Refusal('订单当前的状态不能申请平台介入');
  });
}
