/*
 * Opens one order in three windows, two of the user's and one of the pilot's. The first is kept
 * from fetching the details while the bill is refused and sent again with 3000 instead of 840. Its
 * attempt to confirm the old bill must change nothing and show the new amount, and only a second
 * answer confirms it.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { answer, billOf, pressInBill } from './bills';
import { press, skipSplash, startAt } from './steps';

// The first window loses its line for a while.
test.use({ expectedErrors: /status of 401|ERR_FAILED/ });

test('a bill that changed in another window is not confirmed as it was', async ({
  context,
  page: first,
  otherPage: pilot,
  sandbox,
}) => {
  const { droneOrders, ready } = sandbox.world;
  const order = droneOrders.find(
    ({ user, stages }) => user === ready.user && stages.some(({ workLog }) => workLog === BILL),
  );
  const path = `/profile/order-detail?orderId=${order?.id}`;
  await startAt(first, sandbox, path);
  await startAt(pilot, sandbox, path, 'pilot');
  // A page of the same context shares the first window's login, while the pilot's has its own.
  const second = await context.newPage();
  await second.goto(path);
  await skipSplash(second);
  await expectBill(first, '840元', '确认账单');

  // From here on this window can't fetch the details, so it still shows 840 when the others have
  // moved on.
  await first.route('**/user/detail', (route) => route.abort());
  await pressInBill(second, BILL, '确认账单');
  await press(second, '账单有误，驳回');
  await expectBill(second, '840元', '已驳回');
  await pressInBill(pilot, BILL, '重提');
  await pilot.getByLabel('金额').fill('3000');
  await press(pilot, '确定');
  await expectBill(second, '3000元', '确认账单');

  await pressInBill(first, BILL, '确认账单');
  await expect(first.getByRole('dialog')).toContainText('840');
  // Lifted before the answer, so that the window can fetch the bill as it is now.
  await first.unroute('**/user/detail');
  await answer(first, '确认账单');
  await expect(first.getByText('账单已更新，请核对后再操作')).toBeVisible();
  await expect(first.getByRole('dialog')).toContainText('3000');
  // The answer given to 840 must not have confirmed the 3000.
  expect(order?.stages.find(({ workLog }) => workLog === BILL)?.bill).toBeUndefined();

  await answer(first, '确认账单');
  await expectBill(second, '3000元', '去支付');
  await expectBill(pilot, '3000元', '待支付');

  await pressInBill(second, OTHER_BILL, '确认账单');
  await press(second, '账单有误，驳回');
  await expect(billOf(first, OTHER_BILL)).toContainText('已驳回');
});

const BILL = '30 亩';
const OTHER_BILL = '7 亩，补喷 5 亩';

async function expectBill(page: Page, amount: string, state: string) {
  await expect(billOf(page, BILL)).toContainText(amount);
  await expect(billOf(page, BILL)).toContainText(state);
}
