/*
 * Fills a fresh world with past and open orders by replaying them through the functions that live
 * orders use. Each entry becomes a request, then an order, which is accepted, moved through its
 * statuses and given its stages before it joins the world. People, services, addresses and
 * payments must be seeded beforehand, because entries refer to them by name or id and a failed
 * lookup throws.
 */
import { onDay, withinDays } from './appointment';
import { dayText } from './date-time-text';
import { acceptOrder, type DroneOrder, newOrder, type OrderRequest } from './drone-orders';
import { FIRST_ORDERS, type FirstOrder, type FirstStage, type Moment } from './first-orders';
import { OPEN_ORDERS } from './open-orders';
import { confirmStage, type OrderStage } from './order-stages';
import { moveOrder } from './order-status';
import type { Nickname } from './people';
import { signatureOf } from './signatures';
import { TAKEN_ORDERS } from './taken-orders';
import type { World } from './world';

const DAY_MS = 24 * 3600_000;

/** What people have ordered by the time the services start, the oldest first. */
export function placeFirstOrders(world: World) {
  // The texts compare as times only while dayText writes year, month and day in that order at
  // fixed width. Ids are drawn in the sorted order.
  const firstOrders = [...FIRST_ORDERS, ...TAKEN_ORDERS, ...OPEN_ORDERS].sort((one, other) =>
    toText(one.createdAt).localeCompare(toText(other.createdAt)),
  );
  for (const first of firstOrders) {
    const order = newOrder(
      world.nextId('orders'),
      toRequest(world, first),
      toText(first.createdAt),
    );
    if (first.acceptance) {
      const { acceptAt, isUnsigned } = first.acceptance;
      const pilot = findPerson(world, first.acceptance.pilot);
      acceptOrder(order, pilot, isUnsigned ? '' : signatureOf(pilot), toText(acceptAt));
    }
    // Moves must name every step: an accepted order given 'work_completed' without 'progress'
    // before it keeps its status, since moveOrder's false isn't read here.
    for (const status of first.moves) moveOrder(order, status);
    order.stages = (first.stages ?? []).map((stage) => toStage(world, order, stage));
    if (first.isEvaluated) order.evaluationId = world.nextId('evaluations');
    world.droneOrders.push(order);
  }
}

function toRequest(world: World, first: FirstOrder): OrderRequest {
  const { customer, wantedPilot, site = '', quantities, remark, amount, workSceneImages } = first;
  const user = customer ? findPerson(world, customer) : world.ready.user;
  const service = findIn(world.services, ({ itemName }) => itemName === first.itemName);
  // One day gives no lastDay, so the wish becomes that day at 23:00; two days become a range.
  const [firstDay, lastDay] = first.days.map(toDay);
  const [accompanying, meal, stay] = first.conditions;
  return {
    user,
    channel: 'default',
    wantedPilot: wantedPilot && findPerson(world, wantedPilot),
    site: findIn(
      world.addresses,
      ({ owner, address }) => owner === user && address.startsWith(site),
    ),
    service,
    userSignature: signatureOf(user),
    wishes: {
      customSpecsSnap: service.customSpecs.map((spec, i) => ({ ...spec, value: quantities[i] })),
      ...(lastDay ? withinDays(firstDay, lastDay) : onDay(`${firstDay} 23:00:00`)),
      ...{ accompanying, meal, stay, remark, workSceneImages, amount },
    },
  };
}

function toStage(world: World, order: DroneOrder, first: FirstStage): OrderStage {
  // The counter is used only if the entry brings no id. Id 99 finds the stage bill that Payments
  // starts with.
  const { id = world.nextId('bills'), workLog, amount, answer } = first;
  const stage: OrderStage = {
    id,
    workLog,
    amount,
    createdAt: toText(first.createdAt),
    deletedAt: first.deletedAt && toText(first.deletedAt),
    isRejected: answer === 'rejected',
    bill: world.payments.findBill(1, String(id)),
  };
  if (answer === 'confirmed' || answer === 'paid') confirmStage(world.payments, order, stage);
  // Set directly instead of through take, so there is no delay and no paid listener runs. The bill
  // in payments is the same object.
  if (stage.bill && answer === 'paid') stage.bill.state = 'paid';
  return stage;
}

export const toText = ([day, time]: Moment) => `${toDay(day)} ${time}`;

/**
 * Counts from now: 0 is today, -3 three days ago.
 */
export const toDay = (day: number) => dayText(new Date(Date.now() + day * DAY_MS));

const findPerson = ({ accounts }: World, name: Nickname) =>
  findIn(accounts, ({ nickname }) => nickname === name);

/**
 * Returns the first match, and throws so that a misspelt name stops the seeding.
 */
export function findIn<Item>(items: readonly Item[], matches: (item: Item) => boolean): Item {
  const found = items.find(matches);
  if (!found) throw new Error('A first order names something that is not there');
  return found;
}
