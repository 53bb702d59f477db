/*
 * Checks that accounts don't mix when a user and a pilot are logged in within one browser context,
 * in two tabs or in one window. The tabs share what the browser stores, so each screen has to call
 * with the token of its own role. The tests switch tabs, walk through the history, log out and
 * change the person, then look at the names and addresses on the screen. In the first test
 * `comeBackTo` forces a token renewal at each switch, while `recordCallers` notes from the
 * requests who is calling.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import type { Role } from '../sandbox/world/people';
import { expect, test } from './app';
import { chooseAddress, chooseDay, chooseService, signContract } from './order-form';
import { comeBack, logIn, press, skipSplash, startLoggedIn, tryOut } from './steps';

test.use({
  // So short that every return to a window renews its token.
  accessTokenSeconds: 240,
  permissions: ['clipboard-read', 'clipboard-write'],
});

test('a user orders while a pilot works in the next tab', async ({ context, page, sandbox }) => {
  const user = page;
  await startLoggedIn(user, sandbox, 'user');
  const pilot = await context.newPage();
  await logInToo(pilot, sandbox, 'pilot');
  // Recording starts after both logins, so that only calls of the work that follows count.
  const callers = [user, pilot].map((tab) => recordCallers(tab, sandbox));

  await comeBackTo(user);
  await press(user, '去下单');
  await chooseService(user);

  await comeBackTo(pilot);
  await pilot.getByRole('tab', { name: '飞手圈' }).click();

  await comeBackTo(user);
  await chooseAddress(user);
  await chooseDay(user);

  await comeBackTo(pilot);
  // The path names no role, and the address opens the app afresh: the tab itself must still know
  // that it is the pilot's. The user has an address to choose, the pilot has none.
  await pilot.goto('/profile/address-manage');
  await skipSplash(pilot);
  await expect(pilot.getByText('暂无地址')).toBeVisible();

  await comeBackTo(user);
  await signContract(user, ['许国栋', '340826197804123310']);
  await press(user, '提交订单');
  await expect(user.getByRole('heading', { name: '待接单' })).toBeVisible();
  await tryOut(sandbox, '/order/accept', { phone: sandbox.world.ready.pilot.phone });
  await user.reload();
  await skipSplash(user);
  await press(user, '查看合同详情');
  await expect(user.getByText(/^姓名：/)).toHaveText(['姓名：许国栋', '姓名：陈默']);

  await comeBackTo(pilot);
  await pilot.goto('/');
  await skipSplash(pilot);
  await expect(pilot.getByRole('tab', { name: '飞手圈' })).toBeVisible();
  // One request with the other account's token would add a second name to a tab's set and fail
  // this.
  expect(callers.map((names) => [...names])).toEqual([['user 许国栋'], ['pilot 陈默']]);
});

test("in one window each role's screens keep their own account", async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  await logInToo(page, sandbox, 'pilot');
  // As a web page in the app does that leads to a user's screen.
  await page.evaluate(() => {
    // `pushState` fires no event by itself, so the router hears of the new address only through
    // the `popstate` sent after it.
    history.pushState(null, '', '/user/circle');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  await expect(page.getByRole('tab', { name: '用户圈' })).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('tab', { name: '飞手圈' })).toBeVisible();
  await page.goForward();
  await page.getByRole('tab', { name: '首页' }).filter({ visible: true }).click();
  await press(page, '去下单');
  // The pilot logged in last, yet the contract must carry the user's name, because the screen is
  // the user's.
  await signContract(page, ['许国栋']);
});

test('a page that the forward button opens again keeps its role', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  await press(page, '我的订单 >');
  const ofUser = page.getByRole('tab', { name: '待接单' });
  await expect(ofUser).toBeVisible();
  await page.goBack();
  await press(page, '飞手版');
  await expect(page).toHaveURL('/pilot');
  // This works only if the change to the pilot's home added no entry to the history: a new entry
  // would have dropped the orders from the forward button.
  await page.goForward();
  await expect(ofUser).toBeVisible();
});

test('a logout in one window ends what the other one shows', async ({ context, page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  const other = await context.newPage();
  await other.goto('/profile/settings');
  await skipSplash(other);
  await press(other, '退出登录');
  await press(other, '确认');
  await expect(page).toHaveURL('/login');
});

test('nothing of a person stays for the next one who logs in elsewhere', async ({
  context,
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await press(page, '去下单');
  await signContract(page, ['许国栋']);

  const { phone } = sandbox.world.ready.user;
  // Ends the login on the server's side, so the other window has to offer the choice of the role
  // again.
  await tryOut(sandbox, '/login/expire', { phone, role: 'user' });
  const other = await context.newPage();
  await other.goto('/profile/settings');
  await skipSplash(other);
  await logIn(other, sandbox, 'user', '13800000006');

  // This tab was never reloaded, so whatever it still held in memory of the first person would
  // show in the contract.
  await page.bringToFront();
  await press(page, '去下单');
  await signContract(page, ['孟晓禾']);
});

/** Logs in to a role while the other one stays logged in. */
async function logInToo(page: Page, sandbox: Sandbox, role: Role) {
  // Unlike a first start there is nothing to agree to here: the context has already done so.
  await page.goto('/login');
  await skipSplash(page);
  await logIn(page, sandbox, role);
}

/** Returns to a tab, and waits until its token is renewed: a reload must not cut that off. */
async function comeBackTo(page: Page) {
  // The wait must begin before the focus event, or a quick answer could pass unseen and the test
  // would hang until its timeout.
  const renewal = page.waitForResponse('**/login/refresh');
  await page.bringToFront();
  await comeBack(page);
  await renewal;
}

/** In whose name the page calls, by the tokens that it sends. */
function recordCallers(page: Page, { world }: Sandbox) {
  const callers = new Set<string>();
  page.on('request', (request) => {
    const { 'x-app-role': role, authorization } = request.headers();
    if (!role || !authorization) return;
    const caller = world.sessions.find(authorization.replace('Bearer ', ''), role as Role);
    callers.add(`${role} ${caller?.cardName}`);
  });
  return callers;
}
