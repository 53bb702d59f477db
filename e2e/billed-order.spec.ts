/*
 * Follows one order through two browsers: the user places it, the pilot takes and signs it, and
 * bills go back and forth until the work is paid for, finished and reviewed. Neither page is
 * reloaded here, so each has to hear by itself what the other has done. The order of steps
 * matters, as most of them need a state that the other side has just brought about.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { answer, billOf, fillBill, pressInBill } from './bills';
import { placeOrder } from './order-form';
import { signByHand } from './signature';
import { noticeGone, press, startLoggedIn } from './steps';

test.setTimeout(120_000);

test('an order goes from its user to a pilot and back, until it is paid and reviewed', async ({
  page: user,
  otherPage: pilot,
  sandbox,
}) => {
  const { payments, pilots, ready } = sandbox.world;
  payments.noticeDelayMs = 200;

  await startLoggedIn(user, sandbox, 'user');
  await press(user, '去下单');
  await placeOrder(user);
  // Shown to the user and asked of the pilot, so it has to be read before the pilot can take the
  // order.
  const code = await user.getByText(/^\d{6}$/).innerText();

  await startLoggedIn(pilot, sandbox, 'pilot');
  // Without `exact`, longer names that contain these two characters would match as well.
  await pilot.getByRole('button', { name: '抢单', exact: true }).first().click();
  await press(pilot, '抢 单');
  await press(pilot, '签署合同');
  await signByHand(pilot);
  await pilot.getByRole('textbox', { name: '接单码' }).fill(code);
  await press(pilot, '确认抢单');

  await pilot.getByRole('button', { name: '开始作业' }).first().click();
  await answer(pilot, '开始作业');
  await expect(pilot.getByText('开始作业成功')).toBeVisible();
  await expect(user.getByText('飞手陈默')).toBeVisible();
  await press(user, '查看合同详情');
  for (const name of ['甲方签名', '乙方签名']) {
    await expect(user.getByRole('dialog').getByRole('img', { name })).toBeVisible();
  }
  await answer(user, '返回');
  await expect(user.getByRole('dialog')).toBeHidden();

  await pilot.getByRole('tab', { name: '进行中' }).click();
  await pilot.getByRole('button', { name: '提交账单' }).first().click();
  await expect(pilot.getByText('暂无账单，点击下方按钮提交')).toBeVisible();
  await pushBill(pilot, '1200', '100 亩');
  await pushBill(pilot, '9999', '写错了');
  await pushBill(pilot, '300.5', '补喷 20 亩');
  await pressInBill(pilot, '写错了', '废弃');
  await answer(pilot, '确认废弃');
  await expect(billOf(pilot, '写错了')).toContainText('已废弃');
  await noticeGone(pilot, '账单已废弃');

  await expect(billOf(user, '写错了')).toContainText('已废弃');
  await pressInBill(user, '补喷 20 亩', '确认账单');
  await press(user, '账单有误，驳回');
  await expect(billOf(user, '补喷 20 亩')).toContainText('已驳回');
  await noticeGone(user, '已拒绝账单');

  await pressInBill(pilot, '补喷 20 亩', '重提');
  await pilot.getByLabel('金额').fill('200');
  await press(pilot, '确定');
  await expect(billOf(pilot, '补喷 20 亩')).toContainText('待用户确认');

  await press(user, '批量确认订单');
  // 1200 + 200: the bill of 9999 was dropped, and the one of 300.5 was refused and came back as
  // 200.
  await expect(user.getByRole('dialog')).toContainText('¥1400.00');
  await press(user, '确认所选');
  await pressInBill(user, '100 亩', '去支付');
  await pay(user);
  // The second payment brings the same words, so this notice has to be gone before it, or it could
  // be taken for the later one.
  await noticeGone(user, '支付已提交，请稍后查看账单状态');
  await press(user, '合并支付');
  // The bill of 1200 has been paid by itself, which leaves the one of 200 for the joint payment.
  await expect(user.getByRole('dialog')).toContainText('共 1 笔账单，合计 200元');
  await pay(user);
  await noticeGone(user, '支付已提交，请稍后查看账单状态');
  await expect(user.getByText('已支付')).toHaveCount(2);

  await press(pilot, '结束作业');
  await answer(pilot, '不推送');
  await expect(pilot.getByText('订单已完结')).toBeVisible();

  await press(user, '去评价');
  await user.getByRole('radio', { name: '4星' }).click();
  await user.getByRole('textbox', { name: '评价内容' }).fill('地头也喷到了');
  await user.getByRole('checkbox', { name: '匿名评价' }).click();
  await press(user, '提交评价');
  await expect(user.getByText('评价已提交')).toBeVisible();
  await expect(user.getByRole('button', { name: '去评价' })).toBeHidden();
  const [review] = pilots.get(ready.pilot)?.reviews ?? [];
  // An anonymous review has no author even in the sandbox's record, not just on the page. Without
  // a review the value is undefined, and this fails.
  expect(review).toMatchObject({ author: undefined, rating: 4, content: '地头也喷到了' });
});

/**
 * Returns only when the bill stands in the table and its notice has gone, so that the next call
 * can't take the old notice for its own.
 */
async function pushBill(page: Page, yuan: string, workLog: string) {
  await press(page, '提交账单');
  await fillBill(page, yuan, workLog);
  await press(page, '确定');
  await expect(billOf(page, workLog)).toContainText('待用户确认');
  await noticeGone(page, '账单已提交');
}

/**
 * Picks the way to pay, then presses success inside the cashier's frame. It doesn't wait for the
 * outcome; the caller does.
 */
async function pay(page: Page) {
  await answer(page, '支付宝');
  const window = page.getByRole('dialog', { name: '收银台' }).frameLocator('iframe');
  await window.getByRole('button', { name: '支付成功' }).click();
}
