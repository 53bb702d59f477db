/*
 * Tests conversations in the browser, with one person or with two pages that write to each other
 * through the sandbox. The helpers at the top write, hold and read messages in whichever
 * conversation is visible, and the tests build on them. Two tests put themselves on the WebSocket
 * line, to hold calls back or to cut it, and must do so before the chat opens, since a line that
 * is already open can't be caught.
 */
import type { Page, WebSocketRoute } from '@playwright/test';
import { expect, test } from './app';
import { chooseFiles, openChat, press, skipSplash, startLoggedIn } from './steps';

const FILES = 'sandbox/world/chats/files';

/**
 * More than one conversation's field may be in the document, and the hidden ones must not be
 * filled.
 */
const field = (page: Page) => page.getByPlaceholder('请输入消息').filter({ visible: true });

async function write(page: Page, text: string) {
  await field(page).fill(text);
  await field(page).press('Enter');
}

/** A message by its words, held until its actions show. A list that still moves ends the press. */
async function hold(page: Page, words: string, action: string) {
  // The last match is the newest message with these words, since the same text may stand higher up
  // too.
  const held = page.getByText(words, { exact: true }).filter({ visible: true }).last();
  const button = page.getByRole('button', { name: action, exact: true });
  await expect(async () => {
    // A press of 700 ms counts as holding. If the action doesn't show within a second, the whole
    // press is repeated.
    await held.click({ delay: 700 });
    await expect(button).toBeVisible({ timeout: 1000 });
  }).toPass();
  await button.click();
}

/** What stands in the open conversation. */
const messages = (page: Page) => page.getByRole('list').filter({ visible: true });
const message = (page: Page, words: string) => messages(page).getByText(words);

/** What the newest entries say, but for what only one side sees. */
async function readNewest(page: Page, count: number) {
  const entries = await messages(page).getByRole('listitem').allInnerTexts();
  // Fewer entries than asked for are all returned. Read marks, 重新编辑 and white space go first, then
  // whatever stands before 撤回了一条消息, as each side names the one who took a message back
  // differently. What is left can be compared between the two pages.
  return entries
    .slice(-count)
    .map((text) => text.replace(/已读|未读|重新编辑|\s/g, '').replace(/^.*(?=撤回了一条消息)/, ''));
}

test('a text can go out before the older ones have come, which shows', async ({
  page,
  sandbox,
}) => {
  const held: (() => void)[] = [];
  // The page's calls are now passed on by hand: those that open a conversation wait in the list,
  // the others go straight through. What the service sends still reaches the page without help.
  await page.routeWebSocket(/\/im$/, (line) => {
    const service = line.connectToServer();
    line.onMessage((call) => {
      if (String(call).includes('"openConversation"')) held.push(() => service.send(call));
      else service.send(call);
    });
  });
  await openChat(page, sandbox, 'user', '飞手陈默');
  await write(page, '在吗');
  await expect(message(page, '在吗')).toBeVisible();
  // Exactly one entry means that the older messages are still held back while the new one already
  // shows.
  await expect(messages(page).getByRole('listitem')).toHaveCount(1);
  const waiting = page.getByLabel('加载中').filter({ visible: true });
  await expect(waiting).toBeVisible();
  // Sends the held calls in the order in which they came.
  for (const release of held) release();
  await expect(waiting).toHaveCount(0);
  // The older messages are put in above, and may not push the new one out of sight.
  await expect(message(page, '在吗')).toBeInViewport();
  expect(await messages(page).getByRole('listitem').count()).toBeGreaterThan(1);
});

test('two people write to each other in every way, and see the same afterwards', async ({
  page: user,
  otherPage: pilot,
  sandbox,
}) => {
  const lines: WebSocketRoute[] = [];
  // With no handler set, everything passes in both directions. The lines are kept just so that one
  // can be cut later on.
  await user.routeWebSocket(/\/im$/, (line) => {
    line.connectToServer();
    lines.push(line);
  });
  await openChat(user, sandbox, 'user', '飞手陈默');
  await openChat(pilot, sandbox, 'pilot', '禾丰农场老许');

  await write(user, '明天几点到[微笑]');
  await expect(message(pilot, '明天几点到')).toBeVisible();
  await hold(pilot, '明天几点到', '引用');
  await write(pilot, '六点');
  await expect(
    user.getByRole('button', { name: /禾丰农场老许: ?明天几点到\[微笑\]/ }),
  ).toBeVisible();

  await press(user, '表情');
  await user.getByRole('tab', { name: '动画表情1' }).click();
  await press(user, '谢谢');
  await press(user, '更多');
  await chooseFiles(user.getByRole('button', { name: '相册' }), [`${FILES}/spraying.jpg`]);
  await press(user, '更多');
  await chooseFiles(user.getByRole('button', { name: '录制视频' }), [`${FILES}/spraying.mp4`]);
  await press(user, '更多');
  await chooseFiles(user.getByRole('button', { name: '选择文件' }), [
    `${FILES}/水稻飞防报价单.pdf`,
  ]);
  // The file was sent last, so its arrival shows that the pilot's page has kept up before the next
  // step.
  await expect(message(pilot, '水稻飞防报价单.pdf')).toBeVisible();

  await write(user, '打错了');
  await hold(user, '打错了', '撤回');
  await expect(message(pilot, '打错了')).toHaveCount(0);
  await press(user, '重新编辑');
  // A message that was taken back returns to the field as it was, and is then overwritten by the
  // next text.
  await expect(field(user)).toHaveValue('打错了');
  await write(user, '这次没错');

  // Cuts the user's first line. The next text is written without waiting for a new one, and still
  // has to reach the pilot.
  await lines[0].close();
  await write(user, '断线时写的');
  await expect(message(pilot, '断线时写的')).toBeVisible();

  // After a reload both pages have to show what was stored, not what they remembered from the
  // writing.
  for (const page of [user, pilot]) {
    await page.reload();
    await skipSplash(page);
    await expect(message(page, '断线时写的')).toBeVisible();
  }
  // The first of them are drawn a moment after the last.
  await expect(async () => {
    // Nine entries make up the whole exchange: the question, its answer, the sticker, the picture,
    // the video, the file, the message taken back, its replacement and the text written while the
    // line was cut. The first check makes sure that the count still begins at the question.
    const newest = await readNewest(user, 9);
    expect(newest[0]).toMatch(/明天几点到/);
    expect(newest).toEqual(await readNewest(pilot, 9));
  }).toPass({ timeout: 5000 });
});

test('whom a text in a group names is told so', async ({
  page: user,
  otherPage: pilot,
  sandbox,
}) => {
  await openChat(user, sandbox, 'user', '岗集水稻飞防');
  await startLoggedIn(pilot, sandbox, 'pilot');
  // The pilot stays at the list of conversations, because the notice is looked for on the group's
  // row there.
  await pilot.getByRole('tab', { name: '消息' }).click();
  // Typed key by key, as the @ has to bring up the choice of members.
  await field(user).pressSequentially('水车到了@');
  await user.getByRole('checkbox', { name: '陈默 · 东边' }).click();
  await press(user, '确定');
  // The chosen name is put in after the @ with a space behind it, so that further text would stand
  // apart from it.
  await expect(field(user)).toHaveValue('水车到了@陈默 · 东边 ');
  await field(user).press('Enter');
  await expect(
    pilot.getByRole('button', { name: /^岗集水稻飞防，.*有人@我.*水车到了/ }),
  ).toBeVisible();
});

test('a group opens at its newest message', { tag: '@firefox' }, async ({ page, sandbox }) => {
  await openChat(page, sandbox, 'user', '合肥飞防互助群');
  // The rows above are measured by then.
  await page.waitForTimeout(2000);
  await expect(message(page, '早上五点半')).toBeInViewport();
  // Writing has to keep the end in sight too, not just the opening.
  await field(page).pressSequentially('OK');
  await field(page).press('Enter');
  await expect(message(page, 'OK')).toBeInViewport();
});

test('the emoji panel leaves the newest message in sight on a small phone', async ({
  page,
  sandbox,
}) => {
  // So low a window leaves little room above the panel, so a list that didn't follow would hide
  // its last message.
  await page.setViewportSize({ width: 320, height: 568 });
  await openChat(page, sandbox, 'user', '飞手陈默');
  await write(page, '收工了');
  await press(page, '表情');
  // The list has then gone to its end.
  await page.waitForTimeout(1000);
  await expect(message(page, '收工了')).toBeInViewport({ ratio: 1 });
});

test('whoever reads older messages stays there until writing', async ({ page, sandbox }) => {
  const { chats, ready } = sandbox.world;
  const [user, pilot] = [`${ready.user.id}`, `${ready.pilot.id}`];
  const quote = JSON.stringify({ messageReply: { messageID: 'line-1', messageType: 1 } });
  for (let line = 1; line <= 18; line++) {
    const cloudCustomData = line === 8 ? quote : '';
    chats.send(user, `C2C${pilot}`, { id: `line-${line}`, text: `第 ${line} 行`, cloudCustomData });
  }
  await openChat(page, sandbox, 'user', '飞手陈默');
  await expect(message(page, '第 18 行')).toBeInViewport();

  /** What is in sight may not move while things happen that once led to the end. */
  async function read(words: string, happen: () => unknown) {
    await expect(message(page, words)).toBeInViewport();
    const before = await message(page, words).boundingBox();
    await happen();
    await page.waitForTimeout(1000);
    expect(await message(page, words).boundingBox()).toEqual(before);
  }
  // The field gets the focus first, so that the click into the list below takes it away again.
  await field(page).click();
  await page.mouse.move(180, 300);
  await page.mouse.wheel(0, -600);
  await read('第 8 行', () => page.mouse.click(180, 300));
  // Two events that touch the end of the list: the pilot has read the messages, and a new one
  // comes in from him.
  await read('第 8 行', () => {
    chats.setRead(pilot, `C2C${user}`);
    chats.send(pilot, `C2C${user}`, { text: '收到' });
  });
  await page.getByRole('button', { name: /第 1 行/ }).click();
  await expect(message(page, '第 1 行').first()).toBeInViewport();
  // Writing is what ends the reading: the list has to go to its end and show the new message
  // whole.
  await write(page, '还有问题吗');
  await expect(message(page, '还有问题吗')).toBeInViewport({ ratio: 1 });
});
