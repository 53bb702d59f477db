/*
 * Takes two purchases in the mall through their whole life: a part that is paid late, shipped and
 * received, and a course that is paid, shown with its code and refunded. Each test takes the
 * newest order from the sandbox's world right after submitting and keeps that object, so that
 * later changes by the sandbox can be read from it beside what the page shows.
 */
import { expect, test } from './app';
import { addAddress, pickAddress } from './order-form';
import { choosePaid, openOrders, press, startLoggedIn, tryOut } from './steps';

test('a pilot without a user login buys a part, pays for it later, and receives it', async ({
  page,
  sandbox,
}) => {
  const { mallOrders, ready } = sandbox.world;
  await startLoggedIn(page, sandbox, 'pilot');
  await page.getByRole('tab', { name: '商城' }).click();
  await press(page, '零配件');
  await page.getByRole('button', { name: /^查看.*自动脱钩器/ }).click();
  await press(page, '立即购买');
  await press(page, '选择收货地址');
  // The buyer's phone and region are given here, and the address is then picked by a part of its
  // street.
  await addAddress(page, '13900000001', ['安徽省', '合肥市', '肥西县'], '灯塔路 27 号');
  await pickAddress(page, '灯塔路');
  await press(page, '提交订单并支付');
  // Closing the cashier leaves the order in place but unpaid, which the rest of the test needs.
  await page.getByRole('dialog', { name: '收银台' }).getByRole('button', { name: '关闭' }).click();
  await expect(page.getByRole('heading', { name: '待付款' })).toBeVisible();
  // Has to wait until the heading above shows, as the order may not exist before that.
  const order = mallOrders.at(-1);
  expect(order).toMatchObject({
    buyer: ready.pilot,
    product: { productTitle: expect.stringContaining('自动脱钩器') },
    handover: { receiverPhone: '13900000001' },
    status: 'unpaid',
  });

  // Three steps back, through the product and the parts, with a check at each stop that the
  // purchase left the way back intact.
  await press(page, '返回');
  await expect(page.getByRole('heading', { name: /自动脱钩器/ })).toBeVisible();
  await press(page, '返回');
  await expect(page.getByRole('heading', { name: '零配件' })).toBeVisible();
  await press(page, '返回');
  await openOrders(page, '购物');
  await page.getByRole('button', { name: '去支付' }).first().click();
  await press(page, '确认支付');
  await choosePaid(page);
  await expect(page.getByText('支付成功')).toBeVisible();
  // Polled because the sandbox may mark the order a little after the page has announced the
  // payment.
  await expect.poll(() => order?.status).toBe('paid');

  // Shipping is the shop's part, so it is asked of the sandbox directly. The order is opened after
  // that and comes up with its delivery.
  await tryOut(sandbox, '/mall/ship', {});
  await press(page, `查看订单${order?.id}`);
  await expect(page.getByRole('heading', { name: '物流信息' })).toBeVisible();
  expect(order?.status).toBe('shipped');
  await press(page, '确认收货');
  await expect(page.getByRole('heading', { name: '交易成功' })).toBeVisible();
  expect(order?.status).toBe('completed');
});

test('a user orders a course again, sees its code, and asks for the money back', {
  tag: '@firefox',
}, async ({ page, sandbox }) => {
  const { mallOrders, ready } = sandbox.world;
  await startLoggedIn(page, sandbox, 'user');
  await openOrders(page, '飞校');
  await page.getByRole('button', { name: '再来一单' }).first().click();
  await page.getByRole('textbox', { name: '预留电话' }).pressSequentially('13900000001');
  await press(page, '提交订单并支付');
  await choosePaid(page);
  // Finds the code by its form of eight digits. The locator is looked up anew each time, so it
  // serves the page after payment and the order's page alike.
  const code = page.getByText(/^\d{8}$/);
  await expect(code).toBeVisible();
  const order = mallOrders.at(-1);
  expect(order).toMatchObject({ buyer: ready.user, status: 'paid' });
  // Eight digits alone could be any number, so they are compared with the code kept on the order.
  await expect(code).toHaveText(order?.voucher?.voucherCode ?? '');

  await press(page, '返回');
  await press(page, `查看订单${order?.id}`);
  await expect(code).toHaveText(order?.voucher?.voucherCode ?? '');
  await press(page, '申请退款');
  await page.getByRole('textbox', { name: '原因' }).pressSequentially('No time');
  await press(page, '确认');
  // Counts just what is visible, since the same words may also stand in a part of the document
  // that is hidden.
  await expect(page.getByText('等待商家处理').filter({ visible: true })).toBeVisible();
  expect(order).toMatchObject({ status: 'afterSale', afterSale: { reason: 'No time' } });
});
