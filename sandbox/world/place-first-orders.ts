import { onDay, withinDays } from './appointment';
import { dateTimeText } from './date-time-text';
import { acceptOrder, newOrder, type OrderRequest, type OrderStage } from './drone-orders';
import { FIRST_ORDERS, type FirstOrder, type FirstStage, type Moment } from './first-orders';
import { moveOrder } from './order-status';
import { signatureOf } from './signatures';
import type { World } from './world';

const DAY_MS = 24 * 3600_000;

/** What the ready user has ordered by the time the services start. */
export function placeFirstOrders(world: World) {
  for (const first of FIRST_ORDERS) {
    const order = newOrder(
      world.nextId('orders'),
      toRequest(world, first),
      toText(first.createdAt),
    );
    if (first.acceptance) {
      const { pilot: name, acceptAt } = first.acceptance;
      const pilot = findIn(world.accounts, ({ nickname }) => nickname === name);
      acceptOrder(order, pilot, signatureOf(pilot), toText(acceptAt));
    }
    for (const status of first.moves) moveOrder(order, status);
    order.stages = (first.stages ?? []).map((stage) => toStage(world, first.itemName, stage));
    world.droneOrders.push(order);
  }
}

function toRequest({ ready: { user }, ...world }: World, first: FirstOrder): OrderRequest {
  const { quantities, remark, amount, workSceneImages } = first;
  const service = findIn(world.services, ({ itemName }) => itemName === first.itemName);
  const [firstDay, lastDay] = first.days.map(dayText);
  const [accompanying, meal, stay] = first.conditions;
  return {
    user,
    channel: 'default',
    site: findIn(world.addresses, ({ address }) => address.startsWith(first.site)),
    service,
    userSignature: signatureOf(user),
    wishes: {
      customSpecsSnap: service.customSpecs.map((spec, i) => ({ ...spec, value: quantities[i] })),
      ...(lastDay ? withinDays(firstDay, lastDay) : onDay(`${firstDay} 23:00:00`)),
      ...{ accompanying, meal, stay, remark, workSceneImages, amount },
    },
  };
}

function toStage({ payments, ready, nextId }: World, itemName: string, first: FirstStage) {
  const { id = nextId('bills'), workLog, amount, answer } = first;
  const stage: OrderStage = {
    id,
    workLog,
    amount,
    createdAt: toText(first.createdAt),
    deletedAt: first.deletedAt && toText(first.deletedAt),
    isRejected: answer === 'rejected',
    bill: payments.findBill(1, String(id)),
  };
  if (answer === 'paid') {
    const title = `${itemName} ${workLog}`;
    stage.bill = { bizType: 1, bizId: String(id), payer: ready.user, title, amount, state: 'paid' };
    payments.bills.push(stage.bill);
  }
  return stage;
}

const toText = ([day, time]: Moment) => `${dayText(day)} ${time}`;

const dayText = (day: number) =>
  dateTimeText(new Date(Date.now() + day * DAY_MS)).slice(0, 'yyyy-mm-dd'.length);

function findIn<Item>(items: readonly Item[], matches: (item: Item) => boolean): Item {
  const found = items.find(matches);
  if (!found) throw new Error('A first order names something that is not there');
  return found;
}
