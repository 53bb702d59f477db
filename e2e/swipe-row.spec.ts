import { expect, piecesTest as test } from './app';
import { createFingers } from './fingers';
import { drag } from './steps';

test.use({ hasTouch: true });

test('a row opens by finger and by mouse, and only a tap presses it', async ({ page }) => {
  await page.goto('/swipe');
  const list = page.getByRole('main');
  const news = page.getByRole('status');
  const more = page.getByRole('button', { name: '更多' });
  const row = page.getByRole('button', { name: '第 2 块地' });
  const fingers = await createFingers(page);
  await expect(row).toBeVisible();
  const box = await row.boundingBox();
  const y = (box?.y ?? 0) + 30;
  const leftOf = async () => (await row.boundingBox())?.x;

  // A slanted swipe moves the row, a slanted scroll the list, and neither the other.
  await fingers.move([[300, y]], [[150, y + 100]]);
  await expect(more).toBeVisible();
  await expect.poll(leftOf).toBe(-136);
  expect(await list.evaluate((view) => view.scrollTop)).toBe(0);
  await fingers.move([[200, 600]], [[120, 400]]);
  await expect.poll(() => list.evaluate((view) => view.scrollTop)).toBeGreaterThan(50);
  await expect(more).toHaveCount(1);
  await fingers.move([[200, 400]], [[200, 700]]);
  await expect.poll(() => list.evaluate((view) => view.scrollTop)).toBe(0);

  // A tap on the open row only closes it.
  await fingers.tap([100, y]);
  await expect(more).toHaveCount(0);
  await expect.poll(leftOf).toBe(0);
  await expect(news).toHaveText('还没有按过');

  // A finger that stops before it lifts doesn't flick: less than half the way isn't enough.
  await fingers.move([[300, y]], [[240, y]], { lift: false });
  await expect.poll(leftOf).toBeLessThan(-20);
  await page.waitForTimeout(120);
  await fingers.lift();
  await expect(more).toHaveCount(0);
  await drag(page, [300, y], [250, y], 2);
  await expect.poll(leftOf).toBe(-136);
  await drag(page, [100, y], [260, y]);
  await expect(more).toHaveCount(0);
  await drag(page, [300, y], [180, y]);
  await expect.poll(leftOf).toBe(-136);
  await expect(news).toHaveText('还没有按过');

  // The double press opens the sheet, which stays; a tap beside its button closes it and nothing else.
  await more.dblclick();
  await expect(page.getByText('第 2 块地的操作')).toBeVisible();
  await page.waitForTimeout(400);
  await page.getByRole('button', { name: '收藏' }).click();
  await expect(page.getByText('第 2 块地的操作')).toBeVisible();
  await fingers.tap([100, y]);
  await expect(page.getByText('第 2 块地的操作')).toHaveCount(0);
  await expect(more).toHaveCount(0);
  await expect(news).toHaveText('收藏第 2 块地');
  await fingers.tap([100, y]);
  await expect(news).toHaveText('按了第 2 块地，碰过 8 次');
});
