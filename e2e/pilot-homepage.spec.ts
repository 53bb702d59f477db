/*
 * Checks a pilot's homepage from both sides. Two tests read it as a user: more reviews must load
 * when the page is scrolled to its end, and without scrolling when the window is very tall. The
 * third works with two pages against one sandbox: what the pilot saves on one must show on the
 * other, and the order placed from there must carry that pilot's phone. The pilot has to save
 * before the user opens the homepage.
 */
import { expect, IN_HEFEI, test } from './app';
import { expectRow, placeOrder } from './order-form';
import { press, startLoggedIn } from './steps';

test.use(IN_HEFEI);

test('a user opens a nearby pilot’s homepage, and reads the reviews to their end', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('button', { name: '查看飞手何师傅高空清洗' }).click();
  const title = page.getByRole('heading', { name: '何师傅高空清洗的主页' });
  // The title is nearly white here and dark once the page has been scrolled, so its colour tells
  // which state the heading is in.
  await expect(title).toHaveCSS('color', 'rgb(254, 254, 254)');
  await expect(page.getByText('合肥市·蜀山区')).toBeVisible();

  await page.getByRole('tab', { name: '评价' }).click();
  await expect(page.getByText('共 12 条评价')).toBeVisible();
  const last = page.getByText('年年都要洗，吊绳的师傅越来越难找，以后就找他了。');
  await expect(last).toHaveCount(0);
  // The wheel acts on whatever lies under the pointer, so the pointer is put over the page first.
  await page.mouse.move(190, 500);
  await page.mouse.wheel(0, 5000);
  await expect(last).toHaveCount(1);
  await expect(title).toHaveCSS('color', 'rgb(26, 26, 26)');
  await expect(page.getByRole('button', { name: '加载更多评价' })).toHaveCount(0);
});

test('reviews fill a tall window by themselves', async ({ page, sandbox }) => {
  await page.setViewportSize({ width: 375, height: 2600 });
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('button', { name: '查看飞手何师傅高空清洗' }).click();
  await page.getByRole('tab', { name: '评价' }).click();
  await expect(page.getByText('年年都要洗，吊绳的师傅越来越难找，以后就找他了。')).toBeVisible();
});

test('a pilot changes the homepage, and a user who reads it orders from there', async ({
  page: user,
  otherPage: pilot,
  sandbox,
}) => {
  await startLoggedIn(pilot, sandbox, 'pilot', '13800000005');
  await pilot.getByRole('tab', { name: '我的' }).click();
  await press(pilot, '主页维护');
  await pilot.getByRole('button', { name: /^编辑个人简介/ }).click();
  await pilot.getByRole('textbox', { name: '个人简介' }).fill('冬天不洗外墙，只救援。');
  await pilot.getByRole('checkbox', { name: '应急救援' }).click();
  await pilot.getByRole('button', { name: '删除图片' }).first().click();
  await press(pilot, '保存');
  await expect(pilot.getByText('主页信息已保存')).toBeVisible();

  await startLoggedIn(user, sandbox, 'user');
  await press(user, '查看飞手何师傅高空清洗');
  await expect(user.getByText('冬天不洗外墙，只救援。')).toBeVisible();
  await expect(user.getByText('应急救援')).toBeVisible();
  await expect(user.getByRole('button', { name: /^飞机设备/ })).toHaveCount(1);

  await press(user, '找TA下单');
  await expectRow(user, '指定飞手', '何师傅高空清洗');
  await placeOrder(user);
  expect(sandbox.world.droneOrders.at(-1)?.wantedPilot).toMatchObject({ phone: '13800000005' });
});
