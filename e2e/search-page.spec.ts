/*
 * Searches for two keywords, deletes one from the history and repeats the other after a reload,
 * watching when the field has the focus.
 */
import { expect, piecesTest as test } from './app';
import { press } from './steps';

test('a search page takes the keyboard, and finds old keywords again', async ({ page }) => {
  await page.goto('/search');
  const field = page.getByPlaceholder('搜索作业');
  const rows = page.getByText(/^编号/);
  await expect(page.getByText('暂无搜索历史')).toBeVisible();
  await expect(field).toBeFocused();
  // The spaces around the first keyword must not be kept: it comes back from the history as 吊运.
  for (const keyword of [' 吊运 ', '清洗']) {
    await field.fill(keyword);
    await field.press('Enter');
    await expect(rows).toHaveCount(12);
  }
  await expect(field).not.toBeFocused();

  await press(page, '返回');
  await press(page, '编辑搜索历史');
  await press(page, '删除清洗');
  await page.reload();
  await press(page, '吊运');
  await expect(rows).toHaveCount(12);
  await expect(field).toHaveValue('吊运');
  // The keyboard would come by now.
  await page.waitForTimeout(400);
  await expect(field).not.toBeFocused();
});
