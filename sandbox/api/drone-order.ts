/*
 * Serves the customer's side of drone orders, from the service catalogue through placing, listing
 * and cancelling to settling a bill and rating the pilot. Orders live in world.droneOrders, and
 * calls that name an order or a bill stage search among the caller's own. A pilot comes in through
 * the try call order/accept, which puts one on a pending order and then tells the parties. An
 * evaluation needs a completed order and ends up in the reviews of the pilot who accepted it.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { findByPhone, readText } from '../http/fields';
import type { Origins } from '../http/origins';
import type { TryCalls } from '../http/try-calls';
import { dateTimeText } from '../world/date-time-text';
import { distanceBetween } from '../world/distance';
import { acceptOrder, type DroneOrder, newOrder } from '../world/drone-orders';
import { findById } from '../world/ids';
import {
  confirmStage,
  liveStages,
  type OrderStage,
  statusOfOrder,
  statusOfStage,
} from '../world/order-stages';
import { moveOrder } from '../world/order-status';
import type { Account } from '../world/people';
import type { PilotReview } from '../world/pilot-reviews';
import type { Pilot } from '../world/pilots';
import { signatureOf } from '../world/signatures';
import type { World } from '../world/world';
import { listOrders, toUserDetail, toUserRow } from './order-answers';
import { readOrder } from './read-order';
import { tellParties } from './tell-parties';

/**
 * Compared with String.length, so 500 units pass and 501 are refused. The refusal text in
 * readReview repeats the number and has to change with it.
 */
const MAX_REVIEW_LENGTH = 500;

export function registerDroneOrder(
  router: Pick<ApiRouter, 'post'>,
  world: World,
  urls: Origins<string>,
  tryCalls: TryCalls,
) {
  // Compares accounts by identity, so an order must hold the very object that the router passes
  // in; a copy with the same id would match nothing.
  const ordersOf = (account: Account) => world.droneOrders.filter(({ user }) => user === account);

  // Somebody else's order gets the same refusal as an id that doesn't exist.
  const findOwn = (account: Account, orderId: unknown) => {
    const found = findById(ordersOf(account), orderId);
    if (!found) throw new Refusal('订单不存在');
    return found;
  };

  router.post('/api/v1/service/item', () => ({ list: listCatalogue(world) }));

  router.post('/api/v1/service/item/detail', ({ body }) => {
    const item = findById(world.services, body.id);
    if (!item) throw new Refusal('服务不存在或已下架');
    return { item };
  });

  router.post('/api/v1/droneOrder/order/user/create', ({ account, body }) => {
    // Comes before an id is drawn: if the reading throws, no number is used up and nothing is
    // stored.
    const request = readOrder(world, account, body);
    const order = newOrder(world.nextId('orders'), request, dateTimeText(new Date()));
    world.droneOrders.push(order);
    return { orderId: order.id };
  });

  router.post('/api/v1/droneOrder/order/user/list', ({ account, body }) =>
    listOrders(ordersOf(account), body, toUserRow),
  );

  router.post('/api/v1/droneOrder/order/user/detail', ({ account, body }) =>
    toUserDetail(world, urls, findOwn(account, body.orderId)),
  );

  router.post('/api/v1/droneOrder/order/user/cancel', ({ account, body }) => {
    const order = findOwn(account, body.orderId);
    // moveOrder decides whether the step is allowed; a falsy result becomes the refusal.
    if (!moveOrder(order, 'cancelled')) throw new Refusal('订单当前的状态不能取消');
  });

  router.post('/api/v1/droneOrder/stage/user/review', ({ account, body }) => {
    // The call names a stage but no order, so the caller's orders are tried in turn. A stage that
    // liveStages leaves out falls through to the refusal below.
    for (const order of ordersOf(account)) {
      const stage = findById(liveStages(order), body.stageId);
      if (stage) return reviewStage(world, order, stage, body.action);
    }
    throw new Refusal('账单不存在或已废弃');
  });

  router.post('/api/v1/droneOrder/order/submitEvaluation', ({ account, body }) => {
    const order = findOwn(account, body.orderId);
    if (statusOfOrder(order) !== 'completed') throw new Refusal('订单完结后才能评价');
    if (order.evaluationId) throw new Refusal('您已经评价过这个订单');
    // Read before evaluationId is set: a refused rating, such as 6, leaves the order open for
    // another try.
    const review = readReview(order, body);
    order.evaluationId = world.nextId('evaluations');
    const pilot = order.acceptance && world.pilots.get(order.acceptance.pilot);
    // Newest first. Without an acceptance or a pilot's record the order still counts as evaluated,
    // but no review is kept.
    pilot?.reviews.unshift(review);
  });

  tryCalls.add(
    'order/accept',
    'A pilot takes the order that was placed last; "orderId" and "phone" name others',
    {},
    ({ body: { orderId, phone } }) => {
      // Without an orderId this is the last pending order. With one, the status isn't looked at
      // here, and ids are compared as text, so 12 and "12" both match; acceptOrder then refuses an
      // order that can't be taken.
      const order = world.droneOrders.findLast(({ id, status }) =>
        orderId === undefined ? status === 'pending' : String(id) === String(orderId),
      );
      if (!order) throw new Refusal('没有找到待接单的订单');
      const pilot = phone === undefined ? choosePilot(world, order) : findByPhone(world, phone);
      if (!world.pilots.has(pilot)) throw new Refusal('这位用户不是通过审核的飞手');
      const isAccepted = acceptOrder(order, pilot, signatureOf(pilot), dateTimeText(new Date()));
      if (!isAccepted) throw new Refusal('订单已经不在待接单状态');
      // Reached after acceptOrder has succeeded, so a refused call tells nobody.
      tellParties(world, ({ id }) => id === order.id);
      return { orderId: order.id, pilot: pilot.nickname };
    },
  );
}

function listCatalogue({ services }: World) {
  // A Set keeps the order of first appearance: services of the categories A, B, A give the group A
  // with two items, then B with one.
  const categories = new Set(services.map(({ categoryName }) => categoryName));
  return [...categories].map((categoryName) => ({
    categoryName,
    list: services
      .filter((service) => service.categoryName === categoryName)
      .map(({ id, itemName, iconUrl }) => ({ id, itemName, iconUrl })),
  }));
}

function reviewStage({ payments }: World, order: DroneOrder, stage: OrderStage, action: unknown) {
  // Checked before the action is read, so a stage that no longer waits for the customer is refused
  // whatever the action says.
  if (statusOfStage(stage) !== 'pilot_submitted') throw new Refusal('账单已经处理过，请刷新订单');
  if (action === 'confirm') confirmStage(payments, order, stage);
  else if (action === 'reject') stage.isRejected = true;
  else throw new Refusal('操作有误');
}

/** What the pilot's page will show. */
function readReview({ user, terms }: DroneOrder, body: Fields): PilotReview {
  // A missing rating becomes NaN and an empty one 0, and both are refused below, as is 4.5; the
  // text "4" passes as 4.
  const rating = Number(body.rating);
  if (!Number.isInteger(rating) || rating < 1 || rating > 5)
    throw new Refusal('请选择 1 到 5 颗星');
  const content = readText(body.content);
  if (content.length > MAX_REVIEW_LENGTH) throw new Refusal('评价内容不能超过 500 字');
  return {
    author: body.isAnonymous === 1 ? undefined : user,
    rating,
    jobType: terms.categoryName,
    createdAt: dateTimeText(new Date()),
    content,
    images: [],
  };
}

/** The nearest who can sign: those who were pilots from the start. */
function choosePilot(
  { pilots, objects }: World,
  { wantedPilot, user, position }: DroneOrder,
): Account {
  // The customer's own choice wins, however far away that pilot is.
  if (wantedPilot) return wantedPilot;
  const distanceOf = ([, pilot]: [Account, Pilot]) => distanceBetween(position, pilot.position);
  // Spreading the map gives a new array of pairs, so sorting leaves world.pilots in its order. The
  // customer is filtered out because one account can be both customer and pilot.
  const [nearest] = [...pilots]
    .filter(([account]) => account !== user && objects.has(signatureOf(account)))
    .sort((one, other) => distanceOf(one) - distanceOf(other));
  return nearest[0];
}
