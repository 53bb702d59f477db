/*
 * Tries the ways to navigate to a shop: a map app that doesn't open leaves the choice standing
 * with a message, and the web map opens in a window of its own and closes the choice.
 */
import { expect, piecesTest as test } from './app';

test('a missing map app leaves the choice, and the web map takes the place', async ({ page }) => {
  await page.goto('/maps');
  const choice = page.getByRole('dialog', { name: '选择地图' });

  await page.getByRole('button', { name: '到店导航' }).click();
  await page.getByRole('button', { name: '高德地图' }).click();
  await expect(choice.getByText('高德地图打开失败，可能未安装')).toBeVisible();

  // The wait for the window starts together with the click, or a quick popup would be missed.
  const [map] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: '网页导航' }).click(),
  ]);
  await expect(map.getByRole('heading', { name: '禾丰农资 <蜀山店>, 一楼 & 二楼' })).toBeVisible();
  await expect(map.getByText('117.2272')).toBeVisible();
  await expect(choice).toBeHidden();
});
