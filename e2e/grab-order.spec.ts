/*
 * Follows a pilot from the hall of open orders to an accepted one, with a wrong code and a new
 * signature on the way. The page's state is compared with the order in the sandbox's world.
 */
import { expect, test } from './app';
import { signByHand } from './signature';
import { press, startAt } from './steps';

test('a pilot takes an open order with a signature and the user’s code', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '/profile/pending-order-hall', 'pilot');
  const count = page.getByText(/^共 \d+ 个待接单任务$/);
  const countBefore = await count.innerText();
  // Two quick presses must act as one, since the way back at the end expects the hall.
  await page.getByRole('button', { name: '抢单', exact: true }).first().dblclick();
  await press(page, '抢 单');
  await press(page, '签署合同');
  await signByHand(page);

  const code = page.getByRole('textbox', { name: '接单码' });
  await code.fill('1');
  await press(page, '确认抢单');
  await expect(page.getByText('接单码不正确，请与用户核对')).toBeVisible();
  await page.goBack();
  await expect(code).toBeHidden();

  await press(page, '继续抢单');
  await press(page, '重新签署');
  await signByHand(page);
  // Whichever order came first was taken, so its id is read from the address and its code from the
  // world.
  const orderId = new URL(page.url()).searchParams.get('orderId');
  const order = sandbox.world.droneOrders.find(({ id }) => String(id) === orderId);
  await code.fill(order?.verificationCode ?? '');
  await code.press('Enter');
  await expect(page).toHaveURL(/my-orders\?status=accepted$/);
  expect(order?.status).toBe('accepted');
  // The loading overlay takes the press as long as it is there.
  await page.getByRole('button', { name: `查看订单${orderId}` }).waitFor();
  await page.goBack();
  await expect(page).toHaveURL(/pending-order-hall$/);
  await expect(count).not.toHaveText(countBefore);
});
