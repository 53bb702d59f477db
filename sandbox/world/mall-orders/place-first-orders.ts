import { addressText } from '../addresses';
import type { Moment } from '../first-orders';
import type { Goods } from '../goods/goods';
import type { Account } from '../people';
import { findIn, toDay, toText } from '../place-first-orders';
import type { World } from '../world';
import { deliveryOf } from './delivery';
import { FIRST_ORDERS, type FirstOrder, type FirstStep, OUTCOMES } from './first-orders';
import { type Handover, placeOrder } from './mall-order';
import { applyAfterSale, STEPS } from './steps';

/** What can be paid when the services start stays so for days. */
const PAY_WITHIN_MS = 4 * 24 * 3600_000;

/** His address book is empty by now. */
const PILOT_ADDRESS = '安徽省合肥市肥西县上派镇灯塔路 27 号，陈默飞防';

/** When a step was taken that tells it, by the day of the order: then, and at about that time. */
const TIMES: { [step in FirstStep]?: (day: number) => Moment } = {
  ship: (day) => [day + 1, '16:4'],
  receive: (day) => [day + 3, '11:0'],
  redeem: (day) => [toSaturday(day + 1), '08:5'],
};

/** The next one: every school is open. */
const toSaturday = (day: number) => day + 6 - new Date(toDay(day)).getUTCDay();

/** What people have bought by the time the services start, the oldest first. */
export function placeFirstMallOrders(world: World) {
  const { user, pilot } = world.ready;
  const firstOrders = [
    ...FIRST_ORDERS.user.map((first) => ({ buyer: user, first })),
    ...FIRST_ORDERS.pilot.map((first) => ({ buyer: pilot, first })),
  ].sort((one, other) => toText(one.first[0]).localeCompare(toText(other.first[0])));
  for (const { buyer, first } of firstOrders) placeFirst(world, buyer, first);
}

function placeFirst(world: World, buyer: Account, first: FirstOrder) {
  const [createdAt, title, quantity, outcome, remark = '', reason = '', reply = ''] = first;
  const goods = findIn(world.goods, (one) => one.kind !== 'drone' && one.title.startsWith(title));
  const { stock } = goods;
  const order = placeOrder(
    world,
    { buyer, goods, quantity, handover: toHandover(world, buyer, goods, createdAt), remark },
    new Date(`${toText(createdAt).replace(' ', 'T')}+08:00`),
    PAY_WITHIN_MS,
  );
  const take = (step: FirstStep) => {
    if (step !== 'apply') {
      return STEPS[step](order, timeOf(step, createdAt), step === 'cancel' ? reason : reply);
    }
    const type = order.status === 'paid' ? 1 : 2;
    return applyAfterSale(order, { id: world.nextId('after-sales'), type, reason });
  };
  if (!OUTCOMES[outcome].every(take)) throw new Error(`No order of ${title} ends as ${outcome}`);
  // Today's stock is what all these have left.
  goods.stock = stock;
}

function timeOf(step: FirstStep, [orderedOn, time]: Moment) {
  const [day, start] = TIMES[step]?.(orderedOn) ?? [orderedOn, ''];
  return toText([day, start + time.slice(start.length)]);
}

function toHandover(world: World, buyer: Account, goods: Goods, [day]: Moment): Handover {
  if (deliveryOf(goods).types[0] === 2) {
    const pickupTimeValue = goods.kind === 'school' ? undefined : toDay(day + 3);
    return { deliveryType: 2, pickupPhone: buyer.phone, pickupTimeValue };
  }
  const home = world.addresses.find(({ owner }) => owner === buyer);
  const receiverAddress = home ? addressText(home) : PILOT_ADDRESS;
  return { deliveryType: 1, receiverPhone: buyer.phone, receiverAddress };
}
