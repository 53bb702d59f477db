/** @jest-environment-options {"customExportConditions": ["node"]} */
import { request } from '@/core/http';
import { toFields } from '@/services/api/fields';
import {
  applyMallOrderAfterSale,
  applyMallOrderPlatformIntervene,
  applyMallOrderRefund,
  type CreateMallOrderParams,
  cancelMallOrder,
  confirmMallOrderReceive,
  createMallOrder,
  fetchMallOrderDetail,
  fetchMallOrderList,
  fetchMallOrderPreview,
  type MallOrderDetail,
  type MallProductType,
} from '@/services/api/mall-order';
import { createPayCenterOrder } from '@/services/api/pay';
import type { Sandbox } from '../server';
import { connectApp, logIn } from '../test/app-clients';
import { startServices } from '../test/start-services';
import { dateTimeText } from '../world/date-time-text';

let sandbox: Sandbox;

// Each test starts its own services, because the tests sell stock and move orders on.
beforeEach(async () => {
  sandbox = await startServices();
  connectApp(sandbox);
  // With no delay the payment notice follows the choice at once. The test about a payment on its
  // way raises this again.
  sandbox.world.payments.noticeDelayMs = 0;
});

afterEach(() => sandbox.close());

/**
 * Takes the first title that contains the text. Drones are left out, which the cast to
 * MallProductType in buy relies on.
 */
const findGoods = (title: string) => {
  const found = sandbox.world.goods.find(
    (one) => one.kind !== 'drone' && one.title.includes(title),
  );
  if (!found) throw new Error(`Nobody sells ${title}`);
  return found;
};

/** As the confirm page does with what it is shown. */
async function buy(title: string, changes: Partial<CreateMallOrderParams> = {}) {
  const { id, kind } = findGoods(title);
  // The changes go in twice: here so that the preview sees the quantity or delivery type, and
  // again at the end of the order so that they win over what the preview proposed, such as its
  // address.
  const purchase = { productId: String(id), productType: kind as MallProductType, ...changes };
  const { address, deliveryType } = await fetchMallOrderPreview(purchase);
  return createMallOrder({
    ...purchase,
    deliveryType,
    addressId: address?.addressId,
    pickupPhone: '13800000001',
    pickupTimeValue: '2027-01-08',
    ...changes,
  });
}

/**
 * Goes through the app's own request function, so a refusal arrives as a rejected promise whose
 * message the tests can match.
 */
const call = (url: string, data: object) => request(url, { method: 'POST', data });

const tryCall = (path: string, orderId: string) => call(`/try/mall/${path}`, { orderId });

/** A payment window that waits for its choice. */
async function openWindow(bizId: string) {
  // The amount of 1 is sent whatever the order costs, and the tests still expect the order to
  // count as paid.
  const order = { userId: '', bizType: 2, bizId, channel: 'ali', payType: 'app' } as const;
  const { payload } = await createPayCenterOrder({ ...order, amount: 1, subject: '' });
  const start = { channel: 'alipay', ...toFields(payload) };
  const { id } = toFields(await call(`${sandbox.urls.vendors}/pay/start`, start));
  // Hands back the choice as a function, so that a test can change the order between opening the
  // window and paying in it.
  return () => call(`${sandbox.urls.vendors}/pay/choose`, { id, outcome: 'paid' });
}

const statusOf = async (orderId: string) => (await fetchMallOrderDetail({ orderId })).status;

async function payFor(orderId: string) {
  const choosePaid = await openWindow(orderId);
  await choosePaid();
  let status = 10;
  // The choice may return before the payment notice has reached the order, so this asks again
  // until the status is no longer 10, unpaid.
  while (status === 10) status = await statusOf(orderId);
}

test.each([['user'], ['pilot']] as const)(
  'the ready %s has pages of orders in every state, none of them from tomorrow',
  async (role) => {
    logIn(sandbox, sandbox.world.ready[role], role);
    const details: MallOrderDetail[] = [];
    for (const scope of ['shopping', 'school'] as const) {
      const { list, total } = await fetchMallOrderList({ pageNum: 1, pageSize: 50, scope });
      expect(total).toBeGreaterThan(10);
      // Comparing whole sets also catches a state that should not occur. Only shopping adds 30,
      // shipped: the school list must hold 10, 20, 40, 50 and 60 and nothing else.
      expect(new Set(list.map(({ status }) => status))).toEqual(
        new Set([10, 20, 40, 50, 60].concat(scope === 'shopping' ? 30 : [])),
      );
      // A set of booleans has size 2 only if some orders offer actions and others offer none.
      expect(new Set(list.map(({ actions }) => actions.length > 0)).size).toBe(2);
      details.push(...(await Promise.all(list.map(fetchMallOrderDetail))));
    }
    // Counted over both scopes together, which is why the details are gathered outside the loop.
    expect(new Set(details.map(({ productType }) => productType)).size).toBe(4);
    // Taken after the orders were fetched, so an order made during the start of the services
    // cannot seem to lie in the future.
    const now = dateTimeText(new Date());
    const tomorrow = dateTimeText(new Date(Date.now() + 24 * 3600_000));
    for (const { createdAt, logistics, voucher, status, payExpireAt = '' } of details) {
      // The times are compared as text, which relies on date texts sorting in the order of time.
      // An unpaid order must stay payable for more than 24 hours, so that it does not run out
      // while somebody tries the app.
      const times = [createdAt, logistics?.shippedAt, logistics?.receivedAt, voucher?.redeemedAt];
      for (const time of times) expect((time ?? '') <= now).toBe(true);
      if (status === 10) expect(payExpireAt > tomorrow).toBe(true);
    }
  },
);

test('goods are paid, sent, received and returned, and nothing goes another way', async () => {
  const { orderId, payAmount } = await buy('药箱滤网', { quantity: 3 });
  // Three pieces at 2500 and 600 on top make 8100: the 600 is charged once, not for each piece.
  expect(payAmount).toBe(3 * 2500 + 600);
  // These three steps need a paid or shipped order. The app's routes name the state that is wrong,
  // while the try call reports that it found no order that fits.
  await expect(confirmMallOrderReceive({ orderId })).rejects.toThrow('待收货');
  await expect(applyMallOrderRefund({ orderId })).rejects.toThrow('不能申请');
  await expect(tryCall('ship', orderId)).rejects.toThrow('没有找到');

  await payFor(orderId);
  await expect(cancelMallOrder({ orderId })).rejects.toThrow('不能取消');
  await tryCall('ship', orderId);
  await confirmMallOrderReceive({ orderId });
  await applyMallOrderAfterSale({ orderId, reason: '网眼太密' });
  // A refused request puts the order back to completed, 40, from where the buyer can apply again.
  await tryCall('refuse', orderId);
  expect(await statusOf(orderId)).toBe(40);

  await applyMallOrderAfterSale({ orderId });
  await applyMallOrderPlatformIntervene({ orderId });
  // The platform can be called once for a case. After that the single action left must not offer
  // it again.
  await expect(applyMallOrderPlatformIntervene({ orderId })).rejects.toThrow('不能申请');
  const { actions } = await fetchMallOrderDetail({ orderId });
  expect(actions).toEqual([expect.not.stringContaining('platformIntervene')]);
  await tryCall('refund', orderId);
  // A refund ends in cancelled, 50, but the record of the delivery stays on the order.
  expect(await fetchMallOrderDetail({ orderId })).toMatchObject({
    status: 50,
    statusText: '已退款',
    logistics: { receivedAt: expect.anything() },
  });
});

test('a course gets its voucher with the payment, and ends when that is redeemed', async () => {
  const { orderId } = await buy('模拟机课时');
  // The voucher appears only with the payment, so an unpaid course must not show one.
  expect(await fetchMallOrderDetail({ orderId })).toMatchObject({ voucher: null });
  await payFor(orderId);
  await applyMallOrderRefund({ orderId });
  // A pending refund request blocks redemption until the shop refuses it, and only then does the
  // same call succeed.
  await expect(tryCall('redeem', orderId)).rejects.toThrow('没有找到');
  await tryCall('refuse', orderId);
  await tryCall('redeem', orderId);
  expect(await fetchMallOrderDetail({ orderId })).toMatchObject({
    status: 40,
    statusText: '已核销',
    voucher: { voucherCode: expect.stringMatching(/^\d{8}$/), status: 2 },
  });
  // A redeemed voucher ends the right to a refund.
  await expect(applyMallOrderRefund({ orderId })).rejects.toThrow('不能申请');
});

test('a shop answers whoever asked last for their money, not the newest order', async () => {
  const [older, newer] = [await buy('药箱滤网'), await buy('模拟机课时')];
  for (const { orderId } of [older, newer]) await payFor(orderId);
  // The newer order asks first and the older one last. A shop that picked the newest order would
  // swap the two results expected below.
  for (const order of [newer, older]) await applyMallOrderRefund(order);
  // Without an order id the try call has to choose the order itself.
  await call('/try/mall/refund', {});
  expect(await statusOf(older.orderId)).toBe(50);
  expect(await statusOf(newer.orderId)).toBe(60);
});

test('the last piece is sold once, and again when its buyer gives it up', async () => {
  const machine = '禾翎 秋穗 20';
  // Both purchases start together, and allSettled keeps the refusal from ending the test. Sorting
  // the outcomes makes it irrelevant which of the two wins.
  const both = await Promise.allSettled([buy(machine), buy(machine)]);
  expect(both.map(({ status }) => status).sort()).toEqual(['fulfilled', 'rejected']);
  const [{ orderId }] = both.flatMap((one) => (one.status === 'fulfilled' ? [one.value] : []));
  // Cancelling puts the piece back in stock, without which the next purchase would be refused.
  await cancelMallOrder({ orderId });
  const second = await buy(machine);
  await payFor(second.orderId);
  await expect(buy(machine)).rejects.toThrow('售完');
  // The piece also returns after payment, but here through a refund granted by the shop.
  await applyMallOrderRefund(second);
  await tryCall('refund', second.orderId);
  await buy(machine);
});

test('an order that ended is not paid, not even in a window that is still open', async () => {
  const { orderId } = await buy('药箱滤网');
  // Opened before the order expires, so that the refusal is tested both for a window already open
  // and for one opened afterwards.
  const choosePaid = await openWindow(orderId);
  await tryCall('expire', orderId);
  const refusal = '订单已取消，不能再付款';
  await expect(choosePaid()).rejects.toThrow(refusal);
  await expect(openWindow(orderId)).rejects.toThrow(refusal);
  expect(await statusOf(orderId)).toBe(50);
});

test('an order whose payment is on its way neither ends nor is cancelled', async () => {
  // A minute is longer than the test needs, so the payment stays between the buyer's choice and
  // the notice that marks the order as paid.
  sandbox.world.payments.noticeDelayMs = 60_000;
  const { orderId } = await buy('药箱滤网');
  const choosePaid = await openWindow(orderId);
  await choosePaid();
  await expect(cancelMallOrder({ orderId })).rejects.toThrow('正在确认');
  await expect(tryCall('expire', orderId)).rejects.toThrow('没有找到');
  // Paying alone does not move the status: it stays at 10 until the notice arrives.
  expect(await statusOf(orderId)).toBe(10);
});

test('goods come the ways that suit them, and only to an address of the buyer', async () => {
  await expect(buy('秋穗 40 智能电池', { deliveryType: 1 })).rejects.toThrow('只能到店');
  // Any address that does not belong to the ready user will do. Its id is real, so the refusal
  // must come from the ownership.
  const foreign = sandbox.world.addresses.find(({ owner }) => owner !== sandbox.world.ready.user);
  await expect(buy('药箱滤网', { addressId: String(foreign?.id) })).rejects.toThrow('地址不存在');
});
