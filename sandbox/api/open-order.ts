/*
 * Lets pilots browse the pending drone orders, open one and take it. All three routes start from
 * ordersFor, so a pilot's own orders and those meant for another pilot are out of reach
 * everywhere. Taking an order hands the checked signature to acceptOrder.
 */
import { type ApiRouter, Refusal } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readPicture, readText } from '../http/fields';
import { dateTimeText } from '../world/date-time-text';
import { acceptOrder, type DroneOrder } from '../world/drone-orders';
import { findById } from '../world/ids';
import type { Account } from '../world/people';
import type { World } from '../world/world';
import { toOpenRow, toPublicDetail } from './order-answers';

/** The orders that a pilot can take. */
export function registerOpenOrder(router: Pick<ApiRouter, 'post'>, world: World) {
  /** Whoever wants a certain pilot shows the order to nobody else. */
  const ordersFor = (pilot: Account) =>
    world.droneOrders.filter(
      ({ user, wantedPilot }) => user !== pilot && (!wantedPilot || wantedPilot === pilot),
    );

  // An order hidden from this pilot reads as missing. The status is not looked at, so the detail
  // of an order that was just taken by somebody else still opens.
  const findFor = (pilot: Account, orderId: unknown): DroneOrder => {
    const found = findById(ordersFor(pilot), orderId);
    if (!found) throw new Refusal('订单不存在');
    return found;
  };

  router.post('/api/v1/droneOrder/order/pending/list', ({ account, body }) => {
    const open = ordersFor(account).filter(({ status }) => status === 'pending');
    return cutPage(open.reverse().map(toOpenRow), body);
  });

  router.post('/api/v1/droneOrder/order/public/detail', ({ account, body }) =>
    toPublicDetail(world, findFor(account, body.orderId), account),
  );

  router.post('/api/v1/droneOrder/order/grab', ({ account, body }) => {
    const order = findFor(account, body.orderId);
    // Checked before the code, so that a pilot who comes too late learns that and not that the
    // code is wrong. Nothing is awaited from here to acceptOrder, so two pilots cannot both take
    // the order.
    if (order.status !== 'pending') throw new Refusal('订单已被接走或取消，请看看其他订单');
    // The user sees this code while the order is pending and passes it to the pilot.
    if (readText(body.verificationCode) !== order.verificationCode) {
      throw new Refusal('接单码不正确，请与用户核对订单页上的作业码');
    }
    // Read before the order changes, so a refused picture leaves it pending.
    const signature = readPicture(world, body.pilotSignature, '合同签名');
    acceptOrder(order, account, signature, dateTimeText(new Date()));
  });
}
