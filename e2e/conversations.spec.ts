/*
 * Checks the message list of both roles against messages sent through the sandbox, a broken
 * WebSocket and a finger resting on a row that moves. A row is found by the name that its
 * accessible name begins with, and the same label carries the last text, the time, the unread
 * count and the mute mark, so the tests read state from it. openMessages waits for a filled list
 * before anything is sent or swiped.
 */
import type { Locator, Page, WebSocketRoute } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { expect, test } from './app';
import { createFingers, type Point } from './fingers';
import { drag, press, skipSplash, startLoggedIn, tryOut } from './steps';

const unreadTab = (page: Page, count: number) =>
  page.getByRole('tab', { name: `消息，${count}条未读`, exact: true });
/** A row says everything that it shows, beginning with the name. */
const row = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}，`) }).filter({ visible: true });

async function openMessages(page: Page, sandbox: Sandbox, role: 'user' | 'pilot') {
  await startLoggedIn(page, sandbox, role);
  await page.getByRole('tab', { name: '消息' }).click();
  await expect(row(page, '合肥飞防互助群')).toBeVisible();
}

/**
 * Without a sender the message turns up in the row 禾翼云途客服, which the later tests rely on.
 */
const arrive = (sandbox: Sandbox, message: { from?: string; to: string; text: string }) =>
  tryOut(sandbox, '/im/message', message);

async function swipe(moved: Locator, action: string) {
  const { x, y } = (await moved.boundingBox()) ?? { x: 0, y: 0 };
  // Pulls the row 180 pixels to the left, 20 below its upper edge: a row at x 0 is dragged from
  // 300 to 120.
  await drag(moved.page(), [x + 300, y + 20], [x + 120, y + 20], 5);
  await press(moved.page(), action);
  // The next swipe may press 更多 too and must find only the button of its own row, so this waits
  // until the present one is gone.
  await expect(moved.page().getByRole('button', { name: '更多', exact: true })).toHaveCount(0);
}

async function choose(moved: Locator, entry: string) {
  await swipe(moved, '更多');
  await press(moved.page(), entry);
}

test('messages reach both sides, and what a row is made to be stays', async ({
  page: user,
  otherPage: pilot,
  sandbox,
}) => {
  const { phone } = sandbox.world.ready.pilot;
  await openMessages(user, sandbox, 'user');
  await openMessages(pilot, sandbox, 'pilot');
  await expect(unreadTab(user, 7)).toBeVisible();

  await arrive(sandbox, { from: phone, to: sandbox.world.ready.user.phone, text: '我到地头了' });
  await expect(row(user, '飞手陈默')).toHaveAccessibleName(/我到地头了.*，3条未读$/);
  await expect(row(pilot, '禾丰农场老许')).toHaveAccessibleName(/我到地头了/);
  // The tab counts messages, not rows: one more in a row that already had unread ones takes it
  // from 7 to 8.
  await expect(unreadTab(user, 8)).toBeVisible();

  await row(user, '飞手陈默').click();
  await expect(user.getByRole('heading', { name: '飞手陈默' })).toBeVisible();
  await arrive(sandbox, { from: phone, to: sandbox.world.ready.user.phone, text: '水车呢' });
  await press(user, '返回');
  // The label must end with the time, so no unread count may follow. The message came while the
  // chat was open and counts as read: 8 less the 3 of this row leaves 5 on the tab.
  await expect(row(user, '飞手陈默')).toHaveAccessibleName(/水车呢，\d\d:\d\d$/);
  await expect(unreadTab(user, 5)).toBeVisible();

  await swipe(row(user, '飞手陈默'), '标记未读');
  await choose(row(user, '巢湖飞防月娥'), '会话免打扰');
  await swipe(row(user, '岗集水稻飞防'), '标记已读');
  await choose(row(user, '何师傅高空清洗'), '删除会话');
  // The rows below move up, and a swipe would meet the next one.
  await expect(row(user, '何师傅高空清洗')).toHaveCount(0);
  await choose(row(user, '云帆植保队'), '会话置顶');
  const topOf = async (name: string) => (await row(user, name).boundingBox())?.y ?? 0;
  // The same checks run twice, since a change kept only in the page's memory would pass the first
  // round and be lost with the reload.
  for (const look of ['now', 'after a reload'] as const) {
    if (look === 'after a reload') {
      await user.reload();
      await skipSplash(user);
    }
    await expect(row(user, '飞手陈默')).toHaveAccessibleName(/，1条未读$/);
    await expect(row(user, '巢湖飞防月娥')).toHaveAccessibleName(/，免打扰$/);
    await expect(row(user, '岗集水稻飞防')).not.toHaveAccessibleName(/未读$/);
    await expect(row(user, '何师傅高空清洗')).toHaveCount(0);
    // Polled because the rows may still be changing places. A positive difference means that the
    // pinned row stands above the group.
    await expect
      .poll(async () => (await topOf('合肥飞防互助群')) - (await topOf('云帆植保队')))
      .toBeGreaterThan(0);
  }
});

test('a cut connection comes back with what was missed', async ({ page, sandbox }) => {
  const lines: WebSocketRoute[] = [];
  // Has to be set before the page opens its connection. Once connected to the server, the line
  // passes messages on both ways by itself.
  await page.routeWebSocket(/\/im$/, (line) => {
    line.connectToServer();
    lines.push(line);
  });
  await openMessages(page, sandbox, 'user');
  await lines[0].close();
  const { phone } = sandbox.world.ready.user;
  for (const text of ['风太大', '改到明天吧']) await arrive(sandbox, { to: phone, text });
  // Both messages sent after the break must count, not only the last one that the row shows: with
  // one unread before, they make 3.
  await expect(row(page, '禾翼云途客服')).toHaveAccessibleName(/改到明天吧.*，3条未读$/);
  expect(lines).toHaveLength(2);
});

test.describe('by finger', () => {
  test.use({ hasTouch: true });

  test('a press opens the row that it began on, wherever that one has moved', async ({
    page,
    sandbox,
  }) => {
    await openMessages(page, sandbox, 'user');
    const fingers = await createFingers(page);
    const { x, y } = (await row(page, '岗集水稻飞防').boundingBox()) ?? { x: 0, y: 0 };
    const place: Point = [x + 100, y + 20];
    // Start and end are the same place, so the finger rests there and stays down while the new
    // message reorders the list.
    await fingers.move([place], [place], { lift: false });
    await arrive(sandbox, { to: sandbox.world.ready.user.phone, text: '您好' });
    await expect(row(page, '禾翼云途客服')).toHaveAccessibleName(/您好/);
    await fingers.lift();
    await expect(page.getByRole('heading', { name: '岗集水稻飞防' })).toBeVisible();
  });
});
