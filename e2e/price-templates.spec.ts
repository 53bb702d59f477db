/*
 * Follows one price template from its first entry to its deletion, and checks how the form guards
 * unsaved text. The tab chosen in the list must outlast a visit to the form, but not the reload in
 * the middle, after which it is chosen again. `openForm` carries the pause that each opening needs
 * before its press.
 */
import { expect, test } from './app';
import { press, skipSplash, startAt } from './steps';

test('a pilot adds, changes and deletes a price template, and the browser’s back asks first', async ({
  page,
  sandbox,
}) => {
  await startAt(page, sandbox, '/profile/job-quote', 'pilot');
  const name = page.getByLabel('模板名称');
  const openForm = async (button: string) => {
    // Sooner it would count as the second press of a double press.
    await page.waitForTimeout(600);
    await press(page, button);
    await expect(name).toBeVisible();
  };

  await page.getByRole('tab', { name: '高空清洗' }).click();
  await openForm('新增报价模板');
  await name.fill('幕墙 100% & #1');
  const question = page.getByRole('dialog', { name: '放弃编辑' });
  // Each round goes back twice: the second back meets the open question and must leave it
  // standing. The first answer keeps the form for the next round, the second closes it.
  for (const answer of ['继续编辑', '离开']) {
    await page.goBack();
    await expect(question).toBeVisible();
    await page.goBack();
    await press(page, answer);
    await expect(question).toBeHidden();
  }
  await expect(name).toBeHidden();
  await expect(page.getByRole('tab', { name: '高空清洗', selected: true })).toBeVisible();

  await openForm('新增报价模板');
  await name.fill('幕墙 100% & #1');
  // Typed numbers are shown in plain form: 1e3 as 1000, 12.5 as 12.50.
  const step = { 起始值: '0', 结束值: '1e3', 单位: '平米', 单价: '12.5' };
  for (const [field, text] of Object.entries(step)) {
    await page.getByLabel(`第1条阶梯${field}`).fill(text);
  }
  await press(page, '保存');
  await expect(page.getByText('0-1000 平米')).toBeVisible();
  await expect(page.getByText('12.50 元/平米')).toBeVisible();

  await openForm('编辑幕墙 100% & #1');
  await page.reload();
  await skipSplash(page);
  await expect(name).toHaveValue('幕墙 100% & #1');
  await name.fill('幕墙');
  await page.getByRole('button', { name: '保存', exact: true }).dblclick();
  // The router has forgotten the list, but not the browser.
  await page.getByRole('tab', { name: '高空清洗' }).click();
  await press(page, '删除幕墙');
  await press(page, '删除');
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(page.getByText('0-1000 平米')).toBeHidden();
});
