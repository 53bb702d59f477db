/** @jest-environment-options {"customExportConditions": ["node"]} */
import {
  fetchUserOrderDetail,
  fetchUserOrderList,
  reviewUserStage,
  submitUserOrderEvaluation,
} from '@/services/api/drone-order';
import {
  fetchPendingOrderList,
  fetchPendingOrderListPage,
  fetchPublicOrderDetail,
  grabOrder,
} from '@/services/api/open-order';
import {
  deletePilotStage,
  endPilotWork,
  fetchPilotOrderDetail,
  fetchPilotOrderList,
  signPilotContract,
  startPilotWork,
  submitPilotStage,
  updatePilotStage,
} from '@/services/api/pilot-order';
import { findByPhone } from '../http/fields';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { signatureOf } from '../world/signatures';

/**
 * Fifty is the largest page that cutPage hands out, so rows beyond it would go unseen in the
 * checks below.
 */
const EVERYTHING = { status: 'all', pageNum: 1, pageSize: 50 };

let sandbox: Sandbox;

// The tests change orders in the sandbox's world, so each begins with services of its own.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
  logIn(sandbox, sandbox.world.ready.pilot, 'pilot');
});

afterEach(() => sandbox.close());

test('every list has more than one page, and every status and bill', async () => {
  const bills = new Set<string | undefined>();
  // The caller passes the fetcher of the same side as the list. `bills` outlives a call, so it is
  // emptied at the end and the second side has to show its five kinds by itself.
  const statusesOf = async (
    { list, total }: Awaited<ReturnType<typeof fetchUserOrderList>>,
    fetchDetail: typeof fetchPilotOrderDetail,
  ) => {
    expect(total).toBeGreaterThan(10);
    for (const { orderId } of list) {
      const { stage = [] } = await fetchDetail({ orderId });
      // A deleted bill counts as 'abandoned' whatever its status says.
      for (const { status, deletedAt } of stage) bills.add(deletedAt ? 'abandoned' : status);
    }
    expect(bills.size).toBe(5);
    bills.clear();
    return [...new Set(list.map(({ status }) => status))].sort();
  };
  const ofBoth = ['accepted', 'cancelled', 'completed', 'progress', 'work_completed'];
  expect(await statusesOf(await fetchPilotOrderList(EVERYTHING), fetchPilotOrderDetail)).toEqual(
    ofBoth,
  );
  // The user's side also has orders that no pilot took, hence two statuses more; the sort matches
  // the one in statusesOf.
  expect(await statusesOf(await fetchUserOrderList(EVERYTHING), fetchUserOrderDetail)).toEqual(
    [...ofBoth, 'pending', 'timeout'].sort(),
  );
  expect(await fetchPendingOrderListPage(1, 10)).toMatchObject({ hasMore: true });
});

test('a wanted pilot is the only one who sees the order, and nobody sees its code', async () => {
  const { ready, accounts, droneOrders } = sandbox.world;
  // If the world had no such order, the id would read "undefined", no row would match, and the
  // first isListed check would fail.
  const wanted = droneOrders.find(
    ({ status, wantedPilot }) => status === 'pending' && wantedPilot === ready.pilot,
  );
  // Asks again at each call as whoever is logged in then, so the same question serves both pilots.
  const isListed = async () =>
    (await fetchPendingOrderList(EVERYTHING)).list.some(
      (row) => row.orderId === String(wanted?.id),
    );
  expect(await isListed()).toBe(true);
  const detail = await fetchPublicOrderDetail({ orderId: String(wanted?.id) });
  expect(detail).toMatchObject({ pilotName: '陈默', userSignature: expect.anything() });
  for (const secret of ['verificationCode', 'userName', 'userCardNo']) {
    expect(detail).not.toHaveProperty(secret);
  }

  logIn(sandbox, accounts[3], 'pilot');
  expect(await isListed()).toBe(false);
  await expect(fetchPublicOrderDetail({ orderId: String(wanted?.id) })).rejects.toThrow('不存在');
});

test('an order is taken once, worked, billed, paid and reviewed', async () => {
  const { world } = sandbox;
  // The order must belong to the ready user, who reviews its bills below, and name no wanted
  // pilot.
  const order = world.droneOrders.findLast(
    ({ user, status, wantedPilot }) =>
      user === world.ready.user && status === 'pending' && !wantedPilot,
  );
  const orderId = String(order?.id);
  const { pilot } = world.ready;
  const pilotSignature = signatureOf(pilot);
  const grab = { orderId, pilotSignature, verificationCode: String(order?.verificationCode) };
  const stages = async () => (await fetchPilotOrderDetail({ orderId })).stage ?? [];
  const status = async () => (await fetchUserOrderDetail({ orderId })).status;

  await expect(grabOrder({ ...grab, verificationCode: '1' })).rejects.toThrow('接单码不正确');
  // Both calls run at once and either may win, so the outcomes are sorted before they are
  // compared.
  const grabs = await Promise.allSettled([grabOrder(grab), grabOrder(grab)]);
  expect(grabs.map((result) => result.status).sort()).toEqual(['fulfilled', 'rejected']);
  // Grabbing already carried the signature, so a second signing is refused.
  await expect(signPilotContract({ orderId, pilotSignature })).rejects.toThrow('已经签署');

  await expect(submitPilotStage({ orderId, amount: 5 })).rejects.toThrow('作业中');
  await startPilotWork({ orderId });
  await expect(startPilotWork({ orderId })).rejects.toThrow('不能开始');
  await expect(endPilotWork({ orderId })).rejects.toThrow('账单');
  await submitPilotStage({ orderId, amount: 5000, workLog: '90 亩' });
  await submitPilotStage({ orderId, amount: 300 });
  const [first, second] = (await stages()).map(({ stageId }) => stageId);

  // A bill can be changed only after a rejection, so the order here is reject, update, confirm.
  await expect(updatePilotStage({ stageId: first, amount: 1 })).rejects.toThrow('被驳回');
  await reviewUserStage({ stageId: first, action: 'reject' });
  await updatePilotStage({ stageId: first, amount: 4500 });
  await reviewUserStage({ stageId: first, action: 'confirm' });
  await expect(reviewUserStage({ stageId: first, action: 'reject' })).rejects.toThrow('处理过');
  await expect(deletePilotStage({ stageId: first })).rejects.toThrow('不能废弃');
  // The second bill has not been reviewed, so it can still be abandoned. It stays in the list,
  // marked by deletedAt.
  await deletePilotStage({ stageId: second });
  await expect(reviewUserStage({ stageId: second, action: 'confirm' })).rejects.toThrow('废弃');
  // The update sent 4500 and no workLog, so the amount replaces 5000 and the earlier log becomes
  // empty.
  expect(await stages()).toMatchObject([
    { status: 'user_confirmed', amount: 4500, workLog: '' },
    { deletedAt: expect.anything() },
  ]);

  await endPilotWork({ orderId });
  expect(await status()).toBe('work_completed');
  const evaluation = { orderId, rating: 4, content: '很细心', anonymous: true };
  await expect(submitUserOrderEvaluation(evaluation)).rejects.toThrow('完结后');
  // Marks the bill as paid directly in the world. Nothing else happens before the next status
  // call, which then finds the order completed.
  Object.assign(world.payments.findBill(1, first) ?? {}, { state: 'paid' });
  expect(await status()).toBe('completed');
  await submitUserOrderEvaluation(evaluation);
  await expect(submitUserOrderEvaluation(evaluation)).rejects.toThrow('已经评价');
  // The new review stands first, and being anonymous it has no author.
  expect(world.pilots.get(pilot)?.reviews[0]).toMatchObject({
    author: undefined,
    content: '很细心',
  });
});

test('work begins only with a signed contract, and other pilots stay away', async () => {
  const { list } = await fetchPilotOrderList({ ...EVERYTHING, status: 'accepted' });
  const details = await Promise.all(list.map(fetchPilotOrderDetail));
  // With no unsigned order the fallback leaves contractUrl undefined, and the next check fails
  // instead of passing on nothing.
  const { orderId = '', contractUrl } = details.find(({ pilotSignature }) => !pilotSignature) ?? {};
  expect(contractUrl).toBe('');
  await expect(startPilotWork({ orderId })).rejects.toThrow('签署合同');
  const { world } = sandbox;
  const pilotSignature = signatureOf(world.ready.pilot);
  await signPilotContract({ orderId, pilotSignature });
  await startPilotWork({ orderId });

  // Work has begun by now, so the refusals below come from who is asking and not from the order's
  // state. Reading and billing are refused in the same words.
  logIn(sandbox, findByPhone(world, '13800000004'), 'pilot');
  await expect(fetchPilotOrderDetail({ orderId })).rejects.toThrow('不存在');
  await expect(submitPilotStage({ orderId, amount: 5 })).rejects.toThrow('不存在');
});
