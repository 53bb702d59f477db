import type { Locator } from '@playwright/test';
import { expect, test } from './app';
import { startLoggedIn } from './steps';

test.use({
  permissions: ['geolocation'],
  geolocation: { longitude: 117.22, latitude: 31.82 },
});

/** Goes on by keys until the focus is there. */
const tabTo = (target: Locator) =>
  expect(async () => {
    await target.page().keyboard.press('Tab');
    await expect(target).toBeFocused({ timeout: 1 });
  }).toPass({ intervals: [0] });

test('keys alone lead along a page, away from it and back to the same place', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  const tabs = page.getByRole('tablist').last();
  const lastPilot = page.getByRole('button', { name: /^查看飞手/ }).last();
  await lastPilot.waitFor();
  await tabTo(lastPilot);
  // The bar with the tabs lies over the page's end.
  await expect
    .poll(async () => {
      const [row, bar] = [await lastPilot.boundingBox(), await tabs.boundingBox()];
      return row && bar && row.y + row.height <= bar.y;
    })
    .toBe(true);

  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: '返回' }).waitFor();
  await expect(lastPilot).toBeHidden();
  await page.goBack();
  await expect(lastPilot).toBeFocused();
});
