/*
 * Follows one order from the pilot's press that starts the work, through its bill, to the end of
 * the work. The order is picked out of the sandbox's world by comparing the orders in progress
 * before and after the start, and that same object is read again at the end.
 */
import { expect, test } from './app';
import { fillBill } from './bills';
import { press, startLoggedIn } from './steps';

test('a pilot works on a task from its card on the home', async ({ page, sandbox }) => {
  const { droneOrders } = sandbox.world;
  const inWork = () => droneOrders.filter(({ status }) => status === 'progress');
  // Taken before the page can start anything, since a later snapshot would already hold the order
  // that is looked for.
  const before = inWork();
  await startLoggedIn(page, sandbox, 'pilot');
  await page.getByRole('tab', { name: '待作业' }).click();
  await page.getByRole('button', { name: '已到达作业地点，开始作业' }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: '开始作业' }).dblclick();
  const notice = page.getByText('开始作业成功');
  await expect(notice).toBeVisible();
  await expect(notice).toBeHidden();
  // The filter makes new arrays of the same order objects, so includes() compares by identity and
  // leaves just the order started here.
  const [order] = inWork().filter((one) => !before.includes(one));

  await page.getByRole('tab', { name: '作业中' }).click();
  await page.getByRole('button', { name: '推送账单' }).first().click();
  await press(page, '提交账单');
  await fillBill(page, '8.5', '3吨');
  await press(page, '确定');
  await expect(page.getByText('待用户确认')).toBeVisible();
  await page.goBack();

  const confirm = page.getByRole('dialog').getByRole('button', { name: '结束作业' });
  // The order takes no other question until its bill has been dealt with.
  await expect(async () => {
    await page.getByRole('button', { name: '作业完成' }).first().click();
    await expect(confirm).toBeVisible({ timeout: 500 });
  }).toPass();
  await confirm.click();
  await expect(page.getByText('结束作业成功')).toBeVisible();
  // The object was picked while in progress, and shows the later status because the sandbox
  // changes it in place. The 8.5 typed into the bill is kept as 850.
  expect(order).toMatchObject({ status: 'work_completed', stages: [{ amount: 850 }] });
});
