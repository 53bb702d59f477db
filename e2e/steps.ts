import type { Locator, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import type { Role } from '../sandbox/world/people';
import type { Point } from './fingers';

const ROLE_BUTTONS: Record<Role, string> = { user: '我是用户', pilot: '我是飞手' };

export async function skipSplash(page: Page) {
  await page.getByRole('button', { name: /^跳过/ }).click();
}

export async function agree(page: Page) {
  await page.getByRole('button', { name: '同意', exact: true }).click();
  await skipSplash(page);
}

/** From the choice of the role to the role's home. */
export async function logIn(page: Page, sandbox: Sandbox, role: Role, phone?: string) {
  await page.getByRole('button', { name: ROLE_BUTTONS[role] }).click();
  await enterCode(page, sandbox, phone ?? sandbox.world.ready[role].phone);
  await page.getByRole('tab', { name: '首页' }).waitFor();
}

/** Fills in the login that is open, and sends it. */
export async function enterCode(page: Page, sandbox: Sandbox, mobile: string) {
  // In Firefox React hears nothing of `fill`, only of keys.
  await page.getByPlaceholder('请输入手机号').pressSequentially(mobile);
  await page.getByRole('button', { name: '获取验证码' }).click();
  await page.getByText('验证码已发送').waitFor();
  await page.getByPlaceholder('请输入验证码').pressSequentially(sandbox.lastSmsCode(mobile) ?? '');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: '登录', exact: true }).click();
}

/** A first start: agrees and logs in, without a phone as the ready account of the role. */
export async function startLoggedIn(page: Page, sandbox: Sandbox, role: Role, phone?: string) {
  await page.goto(sandbox.urls.app);
  await agree(page);
  await logIn(page, sandbox, role, phone);
}

/** Agrees and logs in as the ready account of the role, and starts again at the path. */
export async function startAt(page: Page, sandbox: Sandbox, path: string, role: Role = 'user') {
  await startLoggedIn(page, sandbox, role);
  await page.goto(sandbox.urls.app + path);
  await skipSplash(page);
}

/** Logs in, and opens the conversation with this name. */
export async function openChat(page: Page, sandbox: Sandbox, role: Role, name: string) {
  await startLoggedIn(page, sandbox, role);
  await page.getByRole('tab', { name: '消息' }).click();
  await page.getByRole('button', { name: new RegExp(`^${name}，`) }).click();
  await page.getByRole('heading', { name }).waitFor();
}

/** Logs in as the user, and opens a video of the circle. */
export async function openVideo(page: Page, sandbox: Sandbox) {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '用户圈' }).click();
  await page.getByRole('button', { name: /^视频：四台机一起起飞/ }).click();
}

/** Pages below the one in front stay in the document. */
export const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

/** Waits as people do: a press right after the last one would be taken for its second half. */
export async function noticeGone(page: Page, text: string) {
  await page.getByText(text).waitFor();
  await page.getByText(text).waitFor({ state: 'hidden' });
}

/** With the mouse, in small steps like a hand's. */
export async function drag(page: Page, from: Point, to: Point, steps = 10) {
  await page.mouse.move(...from);
  await page.mouse.down();
  await page.mouse.move(...to, { steps });
  await page.mouse.up();
}

/** What the header of a pull says one after the other; some of it passes too quickly to be waited for. */
export async function recordPullLabels(page: Page) {
  const recorded = await page.getByRole('status').evaluateHandle((header) => {
    const texts: string[] = [];
    const watcher = new MutationObserver(() => texts.push(header.textContent));
    watcher.observe(header, { subtree: true, characterData: true });
    return texts;
  });
  return () => recorded.jsonValue();
}

/** Presses what opens the file dialog, and picks the files in it. */
export async function chooseFiles(opener: Locator, files: string[]) {
  const chooser = opener.page().waitForEvent('filechooser');
  await opener.click();
  await (await chooser).setFiles(files);
}

/** Into the form that is open. */
export async function addPicture(page: Page) {
  await chooseFiles(page.getByRole('button', { name: '添加图片' }), ['assets/images/app/icon.png']);
  await page.getByRole('button', { name: '预览图片' }).waitFor();
}

/** Returns to the window: its focus tells the app so. */
export const comeBack = (page: Page) =>
  page.evaluate(() => window.dispatchEvent(new Event('focus')));

/** Returns until the app has found the copied link: it looks every two seconds at most. */
export async function comeBackWithLink(page: Page) {
  const question = page.getByRole('button', { name: '跳转' });
  while (!(await question.isVisible())) {
    await comeBack(page);
    await page.waitForTimeout(200);
  }
}

/** Makes something happen that comes from elsewhere: see `/try` of the local services. */
export const tryOut = (sandbox: Sandbox, path: string, body: object) =>
  fetch(`${sandbox.urls.api}/try${path}`, { method: 'POST', body: JSON.stringify(body) });

/** From a home to the own orders of the mall. */
export async function openOrders(page: Page, category: string) {
  await page.getByRole('tab', { name: '我的' }).click();
  await press(page, '我的订单');
  await page.getByRole('tab', { name: category }).click();
}

/** In the window of the local payments. */
export const choosePaid = (page: Page) =>
  page
    .getByRole('dialog', { name: '收银台' })
    .frameLocator('iframe')
    .getByRole('button', { name: '支付成功' })
    .click();
