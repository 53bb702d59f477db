import type { Locator } from '@playwright/test';
import { expect, IN_HEFEI, test } from './app';
import { startLoggedIn } from './steps';

test.use(IN_HEFEI);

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

test('keys reach the buttons of the watched video alone, and turn to the next one', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '用户圈' }).click();
  await page.getByRole('button', { name: /^视频：四台机一起起飞/ }).click();
  const portrait = page.getByRole('button', { name: /^查看.*的主页$/ });
  await expect(portrait).toHaveAccessibleName('查看云帆植保队的主页');

  await tabTo(page.getByRole('button', { name: '暂停视频' }));
  await tabTo(page.getByRole('slider', { name: '视频播放进度' }));
  await tabTo(portrait);
  await expect(portrait).toHaveAccessibleName('查看云帆植保队的主页');
  // The one who watches is left where the page was, which has taken the focus along.
  for (const _turn of [1, 2]) {
    const before = await portrait.getAttribute('aria-label');
    await page.keyboard.press('ArrowDown');
    await expect(portrait).not.toHaveAccessibleName(before ?? '');
  }
});
