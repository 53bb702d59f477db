/*
 * Tests the screen that shows web pages in an iframe inside the app, and the messages between page
 * and app. The sandbox serves legal pages, own pages and foreign pages from separate addresses,
 * and the tests compare what each kind learns and may do. Most open a page through `openPage`;
 * those on the legal pages start at the login instead, as they also check where the back button
 * leads.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { expect, test } from './app';
import { agree, press, startAt } from './steps';

/**
 * Encoding keeps the slashes and any query of the address inside the one parameter `url`.
 */
const openPage = (page: Page, sandbox: Sandbox, url: string) =>
  startAt(page, sandbox, `/webview?url=${encodeURIComponent(url)}`);

test.describe('legal pages', () => {
  test.use({ expectedErrors: /ERR_FAILED/ });

  test('open from the login, after a failure and by keyboard too, and lead back there', async ({
    page,
    sandbox,
  }) => {
    await page.goto('/');
    await agree(page);
    await page.getByRole('button', { name: '我是用户' }).click();

    await page.route(`${sandbox.urls.site}/**`, (route) => route.abort());
    await page.getByRole('link', { name: '《用户协议》' }).click();
    await expect(page.getByText('页面加载失败')).toBeVisible();
    // The route must go before the retry is pressed, or that would fail too.
    await page.unroute(`${sandbox.urls.site}/**`);
    await press(page, '点击重试');
    await expect(page.getByRole('heading', { name: '用户服务协议' })).toBeVisible();

    const legal = page.frameLocator('iframe');
    await legal.getByRole('link', { name: '《隐私政策》' }).click();
    await expect(page.getByRole('heading', { name: '隐私政策' })).toBeVisible();
    await expect(legal.getByText('我们处理的信息')).toBeVisible();
    // The frame has shown two documents by now, but one press leads straight back to the login.
    await press(page, '返回');
    await expect(page).toHaveURL('/login/sms?role=user');

    await page.getByRole('link', { name: '《隐私政策》' }).press('Enter');
    await expect(page.getByRole('heading', { name: '隐私政策' })).toBeVisible();
    const close = JSON.stringify({ channel: 'HYYT', action: 'close' });
    // The expression goes over as text because `ReactNativeWebView` exists only in the framed
    // page. The JSON has double quotes alone, so it fits between the single ones.
    await legal.locator('body').evaluate(`ReactNativeWebView.postMessage('${close}')`);
    await expect(page).toHaveURL('/login/sms?role=user');
  });
});

test('links that a page follows by itself use up no press of the back button', async ({
  page,
  sandbox,
}) => {
  // Each load gets a link with another random address. A changed `href` therefore proves that the
  // next document has arrived.
  await page.route(`${sandbox.urls.site}/**`, (route) =>
    route.fulfill({ contentType: 'text/html', body: `<a href="/${Math.random()}">next</a>` }),
  );
  await page.goto('/');
  await agree(page);
  await page.getByRole('button', { name: '我是用户' }).click();
  await page.getByRole('link', { name: '《用户协议》' }).click();
  const next = page.frameLocator('iframe').getByRole('link');
  for (const _link of ['first', 'second']) {
    const address = await next.getAttribute('href');
    await next.click();
    await expect(next).not.toHaveAttribute('href', address ?? '');
  }
  await press(page, '返回');
  await expect(page).toHaveURL('/login/sms?role=user');
  // Had the two followed links left entries in the history, this would step back through them
  // instead of reaching the choice of the role.
  await page.goBack();
  await expect(page).toHaveURL('/login');
});

test('an own page learns who is logged in and asks for everything that pages can', async ({
  page,
  sandbox,
}) => {
  await openPage(page, sandbox, `${sandbox.urls.pages}/bridge`);
  const own = page.frameLocator('iframe');
  // The page puts its newest answer on top, so the first item belongs to the last request that was
  // answered.
  const answer = own.getByRole('listitem').first();
  const ask = (name: string) => own.getByRole('button', { name }).click();

  // Role and token arrive here before any button is pressed; the request after it gets the same as
  // a numbered answer.
  await expect(own.getByRole('status')).toContainText('"role":"user","accessToken":"（已收到');
  await ask('读取应用信息');
  await expect(answer).toContainText('"requestId":1,"payload":{"role":"user","accessToken":"（已');

  await ask('修改标题');
  await expect(page.getByRole('heading', { name: '新的标题' })).toBeVisible();
  await ask('弹出提示');
  await expect(page.getByText('来自网页的提示')).toBeVisible();
  await ask('打开无效地址');
  await expect(answer).toContainText('"error":"网页地址有误，无法打开"');
  await ask('未知操作');
  await expect(answer).toContainText('"error":"Unknown action: fly"');

  // The wait for the new tab starts before the press, so that the tab can't open unnoticed.
  const tab = page.waitForEvent('popup');
  await ask('打开外部网页');
  await expect(await tab).toHaveURL(`${sandbox.urls.site}/pilot-course`);
  await (await tab).close();

  await own.getByRole('link', { name: '外部页面' }).click();
  await ask('打开聊天');
  await expect(page).toHaveURL('/chat-demo?conversationID=C2Cservice');
  await expect(page.getByRole('heading', { name: '禾翼云途客服' })).toBeVisible();
  await press(page, '返回');

  // The link to the foreign page has led nowhere.
  await expect(own.getByRole('heading', { name: '自有页面' })).toBeVisible();
});

test('a foreign page learns the role alone and leads where it wants', async ({ page, sandbox }) => {
  await openPage(page, sandbox, `${sandbox.urls.foreign}/bridge`);
  const foreign = page.frameLocator('iframe');
  await foreign.getByRole('button', { name: '读取应用信息' }).click();
  // The whole text has to match, so an `accessToken` in the payload would fail the test.
  await expect(foreign.getByRole('listitem').first()).toHaveText(
    '{"channel":"HYYT","action":"getAppContext","requestId":1,"payload":{"role":"user"}}',
  );
  await expect(foreign.getByRole('status')).toHaveText('没有收到');

  await foreign.getByRole('link', { name: '自有页面' }).click();
  await expect(page.getByRole('heading', { name: '自有页面' })).toBeVisible();
  // Opened directly, an own page is told the role and the token unasked. Reached by a link from a
  // foreign page, it still reports that nothing came.
  await expect(foreign.getByRole('status')).toHaveText('没有收到');
});

test('a foreign page leaves for the app only when it is pressed', async ({ page, sandbox }) => {
  await openPage(page, sandbox, `${sandbox.urls.foreign}/restless`);
  await expect(
    page.getByRole('heading', { name: new URL(sandbox.urls.foreign).host }),
  ).toBeVisible();
  // It has asked some ten times since.
  await page.waitForTimeout(1000);
  // If one of the page's own attempts had succeeded during the wait, there would be no text left
  // to press.
  await page.frameLocator('iframe').getByText('按一下本页').click();
  await expect(page).toHaveURL('/user/mall');
});

test('the no-fly map covers the whole screen below a back button', async ({ page, sandbox }) => {
  await openPage(page, sandbox, `${sandbox.urls.site}/caacnofly/map`);
  await expect(page.locator('iframe')).toHaveJSProperty('clientHeight', 812);
  await expect(page.getByRole('button', { name: '返回' })).toBeVisible();
});
