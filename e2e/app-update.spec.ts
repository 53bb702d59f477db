/*
 * Lays a newer version ready in the sandbox and checks the dialog that offers it: first one that
 * can be put off, then a forced one that stays through Escape, a click beside it, a step back and
 * even the opening of the download page.
 */
import { expect, test } from './app';
import { agree, tryOut } from './steps';

test('an update can be put off, unless it is forced', async ({ page, sandbox }) => {
  const layReady = (update: object) => tryOut(sandbox, '/app/version', update);
  const dialog = page.getByRole('dialog');

  await layReady({ version: '2.5.0', note: '地图更清晰' });
  await page.goto('/');
  await agree(page);
  // The start that asked for consent looks for no update.
  await page.reload();
  await expect(dialog.getByText('最新 v2.5.0')).toBeVisible();
  await expect(dialog.getByText('地图更清晰')).toBeVisible();
  await page.getByRole('button', { name: '稍后再说' }).click();
  await expect(dialog).toBeHidden();
  await page.getByRole('button', { name: '我是用户' }).click();

  await layReady({ version: '3.0', force: true });
  await page.reload();
  await expect(dialog.getByText('需更新后继续使用')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.mouse.click(10, 10);
  await page.goBack();
  await expect(page).toHaveURL('/login/sms?role=user');
  // The wait and the click start together, since a window that opens at once would be missed by a
  // later wait.
  const [site] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByRole('button', { name: '立即更新' }).click(),
  ]);
  await expect(site.getByRole('heading', { name: '下载禾翼云途' })).toBeVisible();
  await expect(dialog).toBeVisible();
});
