/*
 * Drives the app from its first screen through consent, login, reload and logout, and checks what
 * leaves the browser and what stays in its storage. Two tests begin on the bare start page and
 * press the consent or login buttons themselves; the other two let startLoggedIn do that. Phone
 * numbers and addresses come from the sandbox, so the expectations follow its world.
 */
import { expect, test } from './app';
import { agree, skipSplash, startLoggedIn } from './steps';

test('nothing leaves the app before consent, and refusing it leaves the app', async ({
  page,
  sandbox,
}) => {
  const foreignRequests: string[] = [];
  // Must be listening before the first navigation, or the requests of the page load itself would
  // go unnoticed.
  page.on('request', (request) => {
    if (!request.url().startsWith(sandbox.urls.app)) foreignRequests.push(request.url());
  });
  await page.goto('/');
  await page.getByRole('button', { name: '不同意' }).click();
  // A refusal first leads to a choice between reading again and leaving. After reading again,
  // Escape must not get round the question either.
  await page.getByRole('button', { name: '重新阅读' }).click();
  await page.keyboard.press('Escape');
  await expect(page.getByText('隐私政策与用户协议')).toBeVisible();
  // Long enough for every timer of the start.
  await page.waitForTimeout(3500);
  expect(foreignRequests).toEqual([]);

  await page.getByRole('button', { name: '不同意' }).click();
  await page.getByRole('button', { name: '退出应用' }).click();
  await expect(page).toHaveURL('about:blank');
});

test('a person agrees, logs in, stays logged in after a reload, and logs out', {
  tag: '@firefox',
}, async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  await expect(page).toHaveURL('/user');
  for (const name of ['用户圈', '商城', /^消息/, '我的']) {
    await page.getByRole('tab', { name }).click();
    await expect(page.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');
  }

  await page.reload();
  await expect(page.getByText('隐私政策与用户协议')).toBeHidden();
  await skipSplash(page);
  await page.goto('/profile/settings');
  await skipSplash(page);
  await page.getByRole('button', { name: '退出登录' }).click();
  await page.getByRole('button', { name: '确认' }).click();
  await expect(page.getByRole('button', { name: '我是用户' })).toBeVisible();

  // Asking for a page behind the login by its address must lead to the choice of role again, not
  // to the page of the former session.
  await page.goto('/user');
  await expect(page.getByRole('button', { name: '我是用户' })).toBeVisible();
});

test('nothing of a session can be read in the browser storage', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  // Spreading copies the stored entries into one plain object, so the text that is searched holds
  // their names as well as their values.
  const stored = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
  const { phone, cardNo, id } = sandbox.world.ready.user;
  expect(stored).not.toMatch(new RegExp(`${phone}|${cardNo}|${id}|token|hyyt_|privacy`, 'i'));
});

test('a wrong code is refused below the form and keeps what was typed', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await agree(page);
  await page.getByRole('button', { name: '我是用户' }).click();
  await page.goBack();
  await expect(page.getByRole('button', { name: /^跳过/ })).toBeHidden();
  // Sooner it would count as a double press.
  await page.waitForTimeout(600);
  await page.getByRole('button', { name: '我是飞手' }).click();
  await page.getByPlaceholder('请输入手机号').fill(sandbox.world.ready.pilot.phone);
  await page.getByPlaceholder('请输入验证码').fill('0000');
  await page.getByRole('button', { name: '登录', exact: true }).click();
  // With the agreements not yet ticked, the login is refused for that reason before the code
  // matters.
  await expect(page.getByText('请先阅读并同意相关协议')).toBeVisible();
  await page.getByRole('checkbox').press('Space');
  await page.getByRole('button', { name: '获取验证码' }).click();
  await expect(page.getByText('59s')).toBeVisible();
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await expect(page.getByText('验证码错误，请重新输入').first()).toBeVisible();
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue(sandbox.world.ready.pilot.phone);
});
