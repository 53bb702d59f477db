/*
 * Takes a logged-in user from a service on the home through the order form to a submitted order.
 * The page is checked at each stage, and at the end the sandbox's own list of orders shows what
 * the form sent.
 */
import { expect, IN_HEFEI, test } from './app';
import { chooseAddress, chooseDay, expectRow, signContract } from './order-form';
import { press, startLoggedIn } from './steps';

test.use(IN_HEFEI);

test("a service on the user's home leads to an order", async ({ page, sandbox }) => {
  const { droneOrders, promotionDue, ready } = sandbox.world;
  promotionDue.add(ready.user);
  await startLoggedIn(page, sandbox, 'user');
  await expect(page.getByRole('button', { name: /^查看飞手/ })).toHaveCount(3);
  const promotion = page.getByRole('dialog', { name: '作业订单活动' });
  await promotion.waitFor();
  // Going back must close the dialog alone: the buttons pressed next are still those of the home.
  await page.goBack();
  await expect(promotion).toBeHidden();

  await page.getByRole('button', { name: '高空清洗', exact: true }).dblclick();
  await expect(page.getByRole('tab', { name: '高空清洗' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await press(page, '查看详情 玻璃幕墙清洗');
  await press(page, '选择规格');
  await press(page, '确认选择');
  await expectRow(page, '请选择服务', '高空清洗 · 玻璃幕墙清洗');
  await chooseAddress(page);
  await chooseDay(page);
  await signContract(page);
  await press(page, '提交订单');
  await expect(page.getByRole('heading', { name: '待接单' })).toBeVisible();
  // The new order is expected at the end of the list, so nothing else may add one before this
  // check.
  expect(droneOrders.at(-1)).toMatchObject({
    user: ready.user,
    terms: { itemName: '玻璃幕墙清洗' },
  });
});
