/*
 * Leads an order through a pilot's work: sign the contract, start, hand in bills, finish. The
 * routes look among the caller's own taken orders, so another pilot's order is answered like one
 * that does not exist. Bills are stages kept on the order; they can be corrected after a rejection
 * and dropped until the user has confirmed them. Changes are made directly on the world's objects.
 */
import { type ApiRouter, type Fields, Refusal } from '../http/api-router';
import { readPicture, readText } from '../http/fields';
import type { Origins } from '../http/origins';
import { dateTimeText } from '../world/date-time-text';
import type { DroneOrder } from '../world/drone-orders';
import { findById } from '../world/ids';
import { liveStages, type OrderStage, statusOfStage } from '../world/order-stages';
import { moveOrder } from '../world/order-status';
import type { Account } from '../world/people';
import type { World } from '../world/world';
import { listOrders, toPilotDetail, toPilotRow } from './order-answers';

const MAX_WORK_LOG_LENGTH = 200;

/** What a pilot does with the orders that they have taken. */
export function registerPilotOrder(
  router: Pick<ApiRouter, 'post'>,
  world: World,
  urls: Origins<string>,
) {
  // Orders that nobody has accepted drop out, since an undefined pilot equals no account. The list
  // is made anew at each call and so follows later changes.
  const taken = (account: Account) =>
    world.droneOrders.filter(({ acceptance }) => acceptance?.pilot === account);

  const findTaken = (account: Account, orderId: unknown): DroneOrder => {
    const found = findById(taken(account), orderId);
    if (!found) throw new Refusal('订单不存在');
    return found;
  };

  const findStage = (account: Account, stageId: unknown): OrderStage => {
    // The app sends a stage id without its order, so the stages of all the pilot's orders are
    // searched. Dropped stages are searched too, which lets them be refused in words of their own.
    const stages = taken(account).flatMap((order) => order.stages);
    const found = findById(stages, stageId);
    if (!found) throw new Refusal('账单不存在');
    if (found.deletedAt) throw new Refusal('该账单已废弃');
    return found;
  };

  router.post('/api/v1/droneOrder/order/pilot/list', ({ account, body }) =>
    listOrders(taken(account), body, toPilotRow),
  );

  router.post('/api/v1/droneOrder/order/pilot/detail', ({ account, body }) =>
    toPilotDetail(world, urls, findTaken(account, body.orderId)),
  );

  router.post('/api/v1/droneOrder/order/pilot/sign', ({ account, body }) => {
    const { status, acceptance } = findTaken(account, body.orderId);
    // The signature is tested before the status, so an order that was signed and has moved on is
    // refused as signed already.
    if (!acceptance || acceptance.pilotSignature) throw new Refusal('合同已经签署');
    if (status !== 'accepted') throw new Refusal('订单当前的状态不能签署合同');
    // If the picture is refused, nothing is assigned and the contract can still be signed. The
    // acceptance belongs to the order itself, so this line is what saves the signature.
    acceptance.pilotSignature = readPicture(world, body.pilotSignature, '合同签名');
  });

  router.post('/api/v1/droneOrder/order/pilot/startWork', ({ account, body }) => {
    const order = findTaken(account, body.orderId);
    // The signature comes first because a successful moveOrder has already changed the order; a
    // refusal after it would come too late.
    if (!order.acceptance?.pilotSignature) throw new Refusal('请先签署合同后再开始作业');
    if (!moveOrder(order, 'progress')) throw new Refusal('订单当前的状态不能开始作业');
  });

  router.post('/api/v1/droneOrder/order/pilot/finishWork', ({ account, body }) => {
    const order = findTaken(account, body.orderId);
    // The lack of bills is named just for an order in progress. In another status the pilot is
    // told below that the status is the obstacle.
    if (order.status === 'progress' && liveStages(order).length === 0) {
      throw new Refusal('还没有账单，请先提交账单再结束作业');
    }
    if (!moveOrder(order, 'work_completed')) throw new Refusal('订单当前的状态不能结束作业');
  });

  router.post('/api/v1/droneOrder/stage/pilot/submit', ({ account, body }) => {
    const order = findTaken(account, body.orderId);
    if (order.status !== 'progress') throw new Refusal('只有作业中的订单可以提交账单');
    // Reading the bill before taking an id means that a refused bill uses up no id and leaves the
    // stages alone.
    const bill = readBill(body);
    const createdAt = dateTimeText(new Date());
    order.stages.push({ id: world.nextId('bills'), ...bill, createdAt });
  });

  router.post('/api/v1/droneOrder/stage/pilot/update', ({ account, body }) => {
    const stage = findStage(account, body.stageId);
    if (statusOfStage(stage) !== 'user_rejected') throw new Refusal('只有被驳回的账单可以修改');
    // The corrected bill stays the same stage, with its id and createdAt, and its rejection is
    // taken back in the same step.
    Object.assign(stage, readBill(body), { isRejected: false });
  });

  router.post('/api/v1/droneOrder/stage/pilot/delete', ({ account, body }) => {
    const stage = findStage(account, body.stageId);
    if (stage.bill) throw new Refusal('用户已确认的账单不能废弃');
    // A dropped bill stays in the order's stages and is merely marked; findStage refuses it from
    // then on.
    stage.deletedAt = dateTimeText(new Date());
  });
}

function readBill(body: Fields): Pick<OrderStage, 'amount' | 'workLog'> {
  const amount = Number(body.amount);
  // The amount has to be a whole number above zero: "300" is read as 300, while 0, 0.5 and a
  // missing amount are refused.
  if (!Number.isSafeInteger(amount) || amount <= 0) throw new Refusal('账单金额有误');
  const workLog = readText(body.workLog);
  // The length counts UTF-16 units: 200 pass and 201 do not, and many emoji take two or more.
  if (workLog.length > MAX_WORK_LOG_LENGTH) throw new Refusal('工作日志不能超过 200 字');
  return { amount, workLog };
}
