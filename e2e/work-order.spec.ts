/*
 * Takes one order of the sandbox from the pilot's signature through the work to the bill, and
 * compares the stored order at the end. `order` is the sandbox's live object, so it shows what the
 * app's requests changed.
 */
import { expect, test } from './app';
import { fillBill } from './bills';
import { signByHand } from './signature';
import { noticeGone, press, startAt } from './steps';

test('a pilot signs an order, works on it, and bills it', async ({ page, sandbox }) => {
  const { droneOrders, ready } = sandbox.world;
  const order = droneOrders.find(
    ({ status, acceptance }) =>
      status === 'accepted' && acceptance?.pilot === ready.pilot && !acceptance.pilotSignature,
  );
  if (!order) throw new Error('Every order is signed already');
  await startAt(page, sandbox, `/profile/order-detail?orderId=${order.id}`, 'pilot');

  // Without a signature this press only leads to signing; the same button starts the work
  // afterwards.
  await press(page, '开始作业');
  await press(page, '去签署');
  await page.getByRole('dialog').getByRole('button', { name: '签署合同' }).click();
  await signByHand(page);
  await expect(page.getByText('已签订')).toBeVisible();

  await press(page, '开始作业');
  await page.getByRole('dialog').getByRole('button', { name: '开始作业' }).dblclick();
  await noticeGone(page, '开始作业成功');
  // Without any bill the last one comes first.
  await press(page, '结束作业');
  await fillBill(page, '8.5', '3吨');
  await page.getByRole('button', { name: '确定' }).dblclick();
  await expect(page.getByText('作业完成')).toBeVisible();
  await expect(page.getByText('待用户确认')).toBeVisible();
  // The 8.5 typed in is stored as 850, in hundredths. The list must hold exactly one stage,
  // although the button was pressed twice.
  expect(order).toMatchObject({
    status: 'work_completed',
    stages: [{ amount: 850, workLog: '3吨' }],
  });
});
