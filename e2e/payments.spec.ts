/*
 * Walks through the payment window from the debug page and checks both the alert the app shows and
 * the state of the bill in the sandbox. One test runs all the endings in a row, so each step
 * relies on the previous alert having been closed.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { press, startAt } from './steps';

test('a payment succeeds, is closed, fails or is refused, as its window says', async ({
  page,
  sandbox,
}) => {
  const { payments } = sandbox.world;
  payments.noticeDelayMs = 100;
  await startAt(page, sandbox, '/debug-view');
  const sheet = page.getByRole('dialog', { name: '收银台' });
  // The outcome buttons are in the window's iframe, while the close button used further down
  // belongs to the sheet around it.
  const choose = (name: string) =>
    sheet.frameLocator('iframe').getByRole('button', { name }).click();

  await startAlipay(page);
  await expect(sheet.frameLocator('iframe').getByText('¥688.00')).toBeVisible();
  await choose('支付成功');
  await expectAlert(page, '支付宝支付结果', '"status": "success"');
  // The bill may turn paid later than the alert appears, so its state is polled.
  await expect.poll(() => payments.findBill(1, '99')?.state).toBe('paid');

  await page.getByRole('radio', { name: '2 (商城订单)' }).click();
  await startAlipay(page);
  await sheet.getByRole('button', { name: '关闭' }).click();
  await expectAlert(page, '唤起 SDK 失败', '[USER_CANCEL] 用户取消支付');

  await startAlipay(page);
  await choose('支付失败');
  await expectAlert(page, '唤起 SDK 失败', '[PAY_FAILED] 订单支付失败');
  expect(payments.findBill(2, '99')?.state).toBe('unpaid');

  await press(page, '唤起微信支付（0.01 元）');
  await choose('微信拒绝受理');
  await expectAlert(page, '微信支付失败', '唤起微信支付失败');

  // Going to another page and back leaves a forward entry in the history, without which goForward
  // below would have nothing to try.
  await press(page, '会话列表 (IM)');
  await page.goBack();
  await press(page, '唤起支付宝支付（0.01 元）');
  await sheet.waitFor();
  // Leads nowhere while the window is open.
  await page.goForward();
  await sheet.press('Escape');
  await expectAlert(page, '支付宝支付失败', '[USER_CANCEL] 用户取消支付');
});

async function startAlipay(page: Page) {
  await press(page, '创建并唤起支付宝支付');
  await press(page, '唤起 SDK 支付');
}

/**
 * Confirming takes the alert away, so that the next step can reach the page.
 */
async function expectAlert(page: Page, title: string, text: string) {
  const alert = page.getByRole('dialog', { name: title });
  await expect(alert).toContainText(text);
  await alert.getByRole('button', { name: '确定' }).click();
}
