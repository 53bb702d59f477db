import { type ApiRouter, Refusal } from '../http/api-router';
import { findByPhone } from '../http/fields';
import { CONTRACT_PATH, type Origins } from '../http/origins';
import type { TryCalls } from '../http/try-calls';
import { dateTimeText } from '../world/date-time-text';
import { distanceBetween } from '../world/distance';
import { acceptOrder, type DroneOrder, newOrder, type OrderStage } from '../world/drone-orders';
import { moveOrder } from '../world/order-status';
import type { Account } from '../world/people';
import { averageRating, type Pilot } from '../world/pilots';
import { findService } from '../world/services';
import { signatureOf } from '../world/signatures';
import type { World } from '../world/world';
import { readOrder } from './read-order';

export function registerDroneOrder(
  router: ApiRouter,
  world: World,
  urls: Origins<string>,
  tryCalls: TryCalls,
) {
  const findOwn = (account: Account, orderId: unknown) => {
    const found = world.droneOrders.find(
      ({ id, user }) => user === account && String(id) === String(orderId),
    );
    if (!found) throw new Refusal('订单不存在');
    return found;
  };

  router.post('/api/v1/service/item', () => ({ list: listCatalogue(world) }));

  router.post('/api/v1/service/item/detail', ({ body }) => {
    const item = findService(world.services, body.id);
    if (!item) throw new Refusal('服务不存在或已下架');
    return { item };
  });

  router.post('/api/v1/droneOrder/order/user/create', ({ account, body }) => {
    const request = readOrder(world, account, body);
    const order = newOrder(world.nextId('orders'), request, dateTimeText(new Date()));
    world.droneOrders.push(order);
    return { orderId: order.id };
  });

  router.post('/api/v1/droneOrder/order/user/detail', ({ account, body }) =>
    toDetail(world, urls, findOwn(account, body.orderId)),
  );

  router.post('/api/v1/droneOrder/order/user/cancel', ({ account, body }) => {
    const order = findOwn(account, body.orderId);
    if (!moveOrder(order, 'cancelled')) throw new Refusal('订单当前的状态不能取消');
  });

  tryCalls.add(
    'order/accept',
    'A pilot takes the order that was placed last; "orderId" and "phone" name others: pull its page down',
    {},
    ({ body: { orderId, phone } }) => {
      const order = world.droneOrders.findLast(({ id, status }) =>
        orderId === undefined ? status === 'pending' : String(id) === String(orderId),
      );
      if (!order) throw new Refusal('没有找到待接单的订单');
      const pilot = phone === undefined ? choosePilot(world, order) : findByPhone(world, phone);
      if (!world.pilots.has(pilot)) throw new Refusal('这位用户不是通过审核的飞手');
      const isAccepted = acceptOrder(order, pilot, signatureOf(pilot), dateTimeText(new Date()));
      if (!isAccepted) throw new Refusal('订单已经不在待接单状态');
      return { orderId: order.id, pilot: pilot.nickname };
    },
  );
}

function listCatalogue({ services }: World) {
  const categories = new Set(services.map(({ categoryName }) => categoryName));
  return [...categories].map((categoryName) => ({
    categoryName,
    list: services
      .filter((service) => service.categoryName === categoryName)
      .map(({ id, itemName, iconUrl }) => ({ id, itemName, iconUrl })),
  }));
}

/** The nearest who can sign: those who were pilots from the start. */
function choosePilot(
  { pilots, objects }: World,
  { wantedPilot, user, position }: DroneOrder,
): Account {
  if (wantedPilot) return wantedPilot;
  const distanceOf = ([, pilot]: [Account, Pilot]) => distanceBetween(position, pilot.position);
  const [nearest] = [...pilots]
    .filter(([account]) => account !== user && objects.has(signatureOf(account)))
    .sort((one, other) => distanceOf(one) - distanceOf(other));
  return nearest[0];
}

/** The order as its user sees it. */
function toDetail(world: World, urls: Origins<string>, order: DroneOrder) {
  const { id, status, createdAt, verificationCode, userSignature, terms, stages } = order;
  const { pilot, contractToken, ...acceptance } = order.acceptance ?? {};
  return {
    orderId: id,
    status,
    createdAt,
    ...terms,
    hirerSignature: userSignature,
    verificationCode: status === 'pending' ? verificationCode : '',
    ...acceptance,
    contractUrl: contractToken ? urls.pages + CONTRACT_PATH + contractToken : '',
    pilot: pilot && toParty(world, pilot),
    stage: stages.map(toStage),
  };
}

function toParty({ pilots }: World, account: Account) {
  const pilot = pilots.get(account);
  return {
    userId: account.id,
    nickname: account.nickname,
    avatarUrl: account.avatarUrl,
    loginPhone: account.phone,
    averageRating: pilot && averageRating(pilot),
  };
}

function toStage({ id, bill, isRejected, ...stage }: OrderStage) {
  const answered = isRejected ? 'user_rejected' : 'pilot_submitted';
  const owed = bill?.state === 'paid' ? 'paid' : 'user_confirmed';
  return { stageId: id, status: bill ? owed : answered, ...stage };
}
