/*
 * Plays a paged list in the browser against the lists page, whose query sets the number of orders
 * and which request fails. The first test walks through paging, a failed page, the end and a pull
 * to refresh; the second starts with a failed first page.
 */
import { expect, piecesTest as test } from './app';
import { drag, recordPullLabels } from './steps';

test('a list pages on, asks again for a page that failed, and starts anew when pulled', async ({
  page,
}) => {
  // With 10 rows a page, 25 orders make pages of 10, 10 and 5, and the third request is the first
  // try for the last page.
  await page.goto('/lists?mode=bounded&orders=25&failing=3');
  const rows = page.getByRole('listitem');
  await expect(rows).toHaveCount(10);
  const scrollOn = () => page.mouse.wheel(0, 300);
  await page.mouse.move(180, 300);

  // Scroll and check are repeated together, since a single wheel turn may fall short of the end.
  await expect(async () => {
    await scrollOn();
    await expect(rows).toHaveCount(20, { timeout: 1000 });
  }).toPass();
  await expect(async () => {
    await scrollOn();
    await expect(page.getByRole('progressbar')).toBeVisible({ timeout: 300 });
  }).toPass();
  // A scroll that begins before the page has failed doesn't ask for it again.
  await page.waitForTimeout(250);
  await scrollOn();
  await expect(page.getByText('加载更多失败')).toBeVisible();
  // Nobody scrolls, so nothing is asked for.
  await page.waitForTimeout(1500);
  await expect(rows).toHaveCount(20);
  await expect(async () => {
    await scrollOn();
    await expect(page.getByText('没有更多了')).toBeInViewport({ timeout: 300 });
  }).toPass();

  await page.mouse.wheel(0, -5000);
  // The dot after the number keeps 编号 10 and its like from matching.
  await expect(page.getByText('编号 1 ·')).toBeInViewport();
  const labels = await recordPullLabels(page);
  await drag(page, [180, 300], [180, 560]);
  await expect.poll(labels).toEqual(['松开刷新', '正在更新', '已更新', '下拉刷新']);
  // Back from 25 rows to 10: the pull dropped the later pages.
  await expect(rows).toHaveCount(10);
});

test('a first page that failed says so and can be asked for again', async ({ page }) => {
  await page.goto('/lists?failing=1');
  await expect(page.getByText('网络不稳定，请稍后重试')).toBeVisible();
  await page.getByRole('button', { name: '重试' }).click();
  await expect(page.getByRole('listitem').first()).toBeVisible();
});
