import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { findChromium } from '../scripts/lib/install.js';
import { expect, test } from './app';
import { chooseFiles, press, startAt } from './steps';

/** A frame for the browser's camera. The code in it tells only the id of the ready pilot. */
const CODE = 'e2e/order-code.mjpeg';

test.use({
  launchOptions: {
    executablePath: findChromium() ?? undefined,
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      `--use-file-for-fake-video-capture=${CODE}`,
    ],
  },
});

async function expectOrderForm(page: Page, pilot: string) {
  await expect(page).toHaveURL(/create-order/);
  await expect(page.getByText(pilot)).toBeVisible();
  await expect(page.getByText('扫码下单')).toBeVisible();
}

test('a pilot’s code before the camera opens an order form, and back leads to the profile', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '/user/profile');
  await press(page, '扫一扫');
  await expectOrderForm(page, sandbox.world.ready.pilot.nickname);
  await page.goBack();
  await expect(page).toHaveURL(/user\/profile$/);
});

test('without a camera the code is read from a picture', async ({ page, sandbox }) => {
  await page.addInitScript(() => Object.defineProperty(navigator, 'mediaDevices', {}));
  await startAt(page, sandbox, '/scan');
  const picture = { name: 'code.jpg', mimeType: 'image/jpeg', buffer: readFileSync(CODE) };
  await chooseFiles(page.getByRole('button', { name: '相册' }), [picture]);
  await expectOrderForm(page, sandbox.world.ready.pilot.nickname);
  await press(page, '返回');
  await expect(page).toHaveURL(/user$/);
});
