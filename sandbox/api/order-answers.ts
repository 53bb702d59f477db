/*
 * Shapes drone orders for three kinds of reader: the user who placed the order, the pilot who took
 * it, and pilots still looking. The details build on toSharedDetail, and the two for the parties
 * also on toOwnDetail, each adding the other party. The status comes from statusOfOrder rather
 * than the stored field, so details, rows, filters and actions agree on it.
 */
import type { Fields } from '../http/api-router';
import { cutPage } from '../http/cut-page';
import { readText } from '../http/fields';
import { CONTRACT_PATH, type Origins } from '../http/origins';
import type { DroneOrder, OrderWishes } from '../world/drone-orders';
import {
  hasStage,
  liveStages,
  type OrderStage,
  statusOfOrder,
  statusOfStage,
} from '../world/order-stages';
import type { Account } from '../world/people';
import { averageRating } from '../world/pilots';
import type { World } from '../world/world';

/** The order as its user sees it. */
export function toUserDetail(world: World, urls: Origins<string>, order: DroneOrder) {
  // The code serves only to take the order, so it is blanked once the order is no longer pending.
  // Until then there is no acceptance and so no pilot.
  const { verificationCode, acceptance, evaluationId } = order;
  return {
    ...toOwnDetail(urls, order),
    verificationCode: order.status === 'pending' ? verificationCode : '',
    pilot: acceptance && toParty(world, acceptance.pilot),
    evaluationId,
  };
}

/** The order as the pilot sees it who has taken it. */
export const toPilotDetail = (world: World, urls: Origins<string>, order: DroneOrder) => ({
  ...toOwnDetail(urls, order),
  user: toParty(world, order.user),
});

/** The order as any pilot sees it: what stands in the contract of the user is for who takes it. */
export function toPublicDetail(world: World, order: DroneOrder, asking: Account) {
  // The user's name and card number are taken out here, and all other terms go out. The pilot's
  // side of the contract is filled with the details of whoever is asking.
  const { userName: _name, userCardNo: _cardNo, ...terms } = order.terms;
  return {
    ...toSharedDetail(order),
    ...terms,
    user: toParty(world, order.user),
    userSignature: order.userSignature,
    pilotName: asking.cardName,
    pilotCardNo: asking.cardNo,
  };
}

const toSharedDetail = (order: DroneOrder) => ({
  orderId: order.id,
  status: statusOfOrder(order),
  createdAt: order.createdAt,
});

function toOwnDetail(urls: Origins<string>, order: DroneOrder) {
  // Before acceptance the empty object makes all of these undefined and the spread adds nothing.
  // The pilot is dropped because toUserDetail adds them as a party, and the token leaves only as
  // part of the contract address.
  const { pilot: _, contractToken, ...acceptance } = order.acceptance ?? {};
  return {
    ...toSharedDetail(order),
    ...order.terms,
    hirerSignature: order.userSignature,
    ...acceptance,
    contractUrl: order.acceptance?.pilotSignature ? urls.pages + CONTRACT_PATH + contractToken : '',
    stage: order.stages.map(toStage),
  };
}

/**
 * The rating is undefined for an account that is not among the pilots.
 */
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

function toStage(stage: OrderStage) {
  // The bill and the rejection mark stay inside. The app gets one status worked out from the whole
  // stage.
  const { id, bill: _, isRejected: __, ...rest } = stage;
  return { stageId: id, status: statusOfStage(stage), ...rest };
}

/** A page of the orders of the asked status, newest first. */
export function listOrders(
  orders: DroneOrder[],
  body: Fields,
  toRow: (order: DroneOrder) => object,
) {
  const asked = readText(body.status);
  // The asked status is compared with the derived one, so a text that is no status gives an empty
  // page. The filter's new array can be reversed without touching the caller's.
  const found = orders.filter((order) => asked === 'all' || statusOfOrder(order) === asked);
  return cutPage(found.reverse().map(toRow), body);
}

/** A row of its user's list. */
export const toUserRow = (order: DroneOrder) => ({
  ...toRow(order),
  actionType: userActions(order).join(),
});

/** A row of its pilot's list. */
export const toPilotRow = (order: DroneOrder) => ({
  ...toRow(order),
  actionType: PILOT_ACTIONS[statusOfOrder(order)] ?? '',
});

/** A row of the order hall. */
export const toOpenRow = ({ id, createdAt, user, terms }: DroneOrder) => ({
  orderId: id,
  createdAt,
  userId: user.id,
  itemName: terms.itemName,
  customSpecsSnap: specsText(terms),
  amount: terms.amount,
  phone: terms.phone,
  provinceName: terms.provinceName,
  cityName: terms.cityName,
  districtName: terms.districtName,
  address: terms.address,
});

function toRow(order: DroneOrder) {
  const { id, terms } = order;
  const status = statusOfOrder(order);
  // A completed order shows what its live stages add up to: stages of 300 and 500 show 800, even
  // if the terms said 1000. Until then the row shows the amount of the terms.
  const billed = liveStages(order).reduce((sum, { amount }) => sum + amount, 0);
  return {
    orderId: id,
    status,
    iconUrl: terms.iconUrl,
    itemName: terms.itemName,
    customSpecsSnap: specsText(terms),
    amount: status === 'completed' ? billed : terms.amount,
  };
}

/**
 * A value of 20 with the unit 亩 and a value of 2 with the unit 次 become 20亩、2次.
 */
const specsText = ({ customSpecsSnap }: OrderWishes) =>
  customSpecsSnap.map(({ value, unit }) => `${value}${unit}`).join('、');

/**
 * Actions are joined by commas without spaces, the same form that join gives for the user's rows.
 * A status not listed here offers the pilot nothing.
 */
const PILOT_ACTIONS: { [status in ReturnType<typeof statusOfOrder>]?: string } = {
  accepted: 'startWork',
  progress: 'submit,endWork',
};

function userActions(order: DroneOrder): string[] {
  const status = statusOfOrder(order);
  if (status === 'pending' || status === 'accepted') return ['cancel'];
  // An order can be rated once: the action disappears as soon as an evaluation is linked.
  if (status === 'completed') return order.evaluationId ? [] : ['evaluation'];
  // Stages move separately, so one may wait for confirmation while another waits for payment, and
  // the row then offers confirm,pay.
  return [
    ...(hasStage(order, 'pilot_submitted') ? ['confirm'] : []),
    ...(hasStage(order, 'user_confirmed') ? ['pay'] : []),
  ];
}
