/*
 * Scans a pilot's code through a camera that Chromium plays from a file, and checks that the order
 * form opens with that pilot chosen. The browser's flags also answer the request for the camera,
 * so no prompt holds up the test. Going back must lead to the profile, not to the scanner.
 */
import { findBrowser } from '../scripts/lib/install.js';
import { expect, test } from './app';
import { expectRow } from './order-form';
import { press, startLoggedIn } from './steps';

test.use({
  launchOptions: {
    executablePath: findBrowser('chromium'),
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      // One frame, with a code that tells only the id of the ready pilot.
      '--use-file-for-fake-video-capture=e2e/order-code.mjpeg',
    ],
  },
});

test("a pilot's code before the camera opens an order form, and back leads to the profile", async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '我的' }).click();
  await press(page, '扫一扫');
  await expectRow(page, '指定飞手', sandbox.world.ready.pilot.nickname);
  await expect(page.getByText('扫码下单')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL(/user\/profile$/);
});
