/*
 * Passes an order code from a pilot's page to a user's page as a saved picture, and orders by it.
 * The pilot's side runs first, because the user's side chooses the file that it has saved.
 */
import { expect, test } from './app';
import { expectRow, placeOrder } from './order-form';
import { chooseFiles, press, startLoggedIn } from './steps';

test("a user without a camera orders by the picture of a pilot's code", async ({
  page: user,
  otherPage: pilot,
  sandbox,
}, testInfo) => {
  const owner = sandbox.world.ready.pilot;
  // The longest name makes the finest squares.
  owner.nickname = '云'.repeat(30);
  await startLoggedIn(pilot, sandbox, 'pilot');
  await pilot.getByRole('tab', { name: '我的' }).click();
  await press(pilot, '我的下单码');
  // Begun before the press, so that a quick download is caught.
  const download = pilot.waitForEvent('download');
  await press(pilot, '保存至相册');
  await expect(pilot.getByText('已保存至相册')).toBeVisible();
  const picture = testInfo.outputPath('code.png');
  await (await download).saveAs(picture);

  // Runs before the page's own scripts and covers the browser's property with one that is
  // undefined, so the app finds no camera.
  await user.addInitScript(() => Object.defineProperty(navigator, 'mediaDevices', {}));
  await startLoggedIn(user, sandbox, 'user');
  await user.getByRole('tab', { name: '我的' }).click();
  await press(user, '扫一扫');
  await chooseFiles(user.getByRole('button', { name: '相册' }), [picture]);
  // The name can only come from the code, as the user has chosen no pilot.
  await expectRow(user, '指定飞手', owner.nickname);
  await expect(user.getByText('扫码下单')).toBeVisible();
  await placeOrder(user);
  expect(sandbox.world.droneOrders.at(-1)).toMatchObject({
    wantedPilot: { id: owner.id },
    channel: 'code',
  });
});
