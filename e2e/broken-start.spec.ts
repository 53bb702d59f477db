/*
 * Checks what stands in the window while the app's main script is missing, broken or late, and
 * when the browser's storage is barred or full. Routes catch the main script on its way, and init
 * scripts or filler take the storage away. Except for the comparison of pictures, each test first
 * makes the trouble visible, then removes its cause and sees the app start after all.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { agree } from './steps';

const MAIN_SCRIPT = '**/js/web/main-*.js';

/** Until the window has a name. */
const blockStorage = () => {
  // The name of a window outlasts a reload, and this runs anew at each load, so setting the name
  // is enough to give the storage back.
  if (window.name) return;
  Object.defineProperty(window, 'localStorage', {
    get() {
      throw new DOMException('Access is denied', 'SecurityError');
    },
  });
};

test.describe('a start', () => {
  // Each key is the text that the alert has to contain, and its value brings about the failure.
  const causes: Record<string, (page: Page) => Promise<unknown>> = {
    网络不通: (page) => page.route(MAIN_SCRIPT, (route) => route.fulfill({ status: 404 })),
    程序出错: (page) =>
      page.route(MAIN_SCRIPT, (route) => route.fulfill({ body: 'throw Error()' })),
    '允许 Cookie': (page) => page.addInitScript(blockStorage),
  };
  for (const [advice, cause] of Object.entries(causes)) {
    test(`that has stopped says "${advice}", and can be made again`, async ({
      context,
      sandbox,
    }) => {
      // Not the fixture's page, which takes no errors.
      const page = await context.newPage();
      await cause(page);
      await page.goto(sandbox.urls.app);
      await expect(page.getByRole('alert')).toContainText(advice);

      // Both cures are given whatever the cause: removing a route that was never set does nothing,
      // and only the barred storage heeds the name.
      await page.unroute(MAIN_SCRIPT);
      await page.evaluate(() => {
        window.name = 'allowed';
      });
      await page.getByRole('button', { name: '重新加载' }).click();
      await agree(page);
      await expect(page.getByRole('alert')).toBeHidden();
    });
  }

  test('that waits for the app shows the picture of its splash, in the same place', async ({
    page,
  }) => {
    await page.goto('/');
    await agree(page);
    for (const [width, height] of [
      [375, 812],
      [1280, 800],
    ]) {
      await page.setViewportSize({ width, height });
      // Does nothing until the request has come in; from then on, calling it lets the script
      // through.
      let answer = () => {};
      await page.route(MAIN_SCRIPT, (route) => {
        answer = () => void route.continue();
      });
      // Waiting for the full load would hang, as the main script is held back.
      await page.reload({ waitUntil: 'commit' });
      const picture = page.locator('#splash img');
      await picture.evaluate((image: HTMLImageElement) => image.decode());
      // Without the texts above and below.
      const clip = { x: 0, y: 60, width, height: height - 180 };
      const waiting = await page.screenshot({ clip });
      answer();
      await page.getByRole('button', { name: /^跳过/ }).waitFor();
      // Compares the two image files byte by byte, so a shift by a single pixel would fail.
      expect(waiting.equals(await page.screenshot({ clip }))).toBe(true);
      await page.unroute(MAIN_SCRIPT);
    }
  });

  test('that takes too long says so, and goes on by itself', async ({ page }) => {
    let answer = () => {};
    await page.route(MAIN_SCRIPT, (route) => {
      answer = () => void route.continue();
    });
    await page.goto('/', { waitUntil: 'commit' });
    const notice = page.locator('#trouble');
    await expect(notice).toBeAttached();
    await expect(notice).toBeHidden();
    // The delay is an animation, so finishing it shows the notice without waiting for its real
    // time.
    await page.evaluate(() => document.getAnimations().map((wait) => wait.finish()));
    await expect(notice).toBeVisible();
    answer();
    await agree(page);
  });
});

test('a full store is no success', async ({ context, sandbox }) => {
  const page = await context.newPage();
  await page.goto(sandbox.urls.app);
  await page.evaluate(() => {
    // Tries 4194304 characters, then half as many each time down to 1, and passes over what
    // doesn't fit. Each size has a key of its own, so what fitted stays and hardly any room is
    // left.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`filler ${size}`, 'x'.repeat(size));
      } catch {}
    }
  });
  const consent = page.getByRole('button', { name: '同意', exact: true });
  await consent.click();
  await expect(page.getByRole('dialog', { name: '存储空间不足' })).toBeVisible();

  await page.evaluate(() => localStorage.clear());
  await page.getByRole('button', { name: '关闭' }).click();
  await agree(page);
  await expect(consent).toBeHidden();
});
