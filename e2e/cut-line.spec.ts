/*
 * Writes into a chat while its connection is cut or silent, and checks that both sides end up with
 * the same messages, once and in order. holdLine stands between the user's page and the server;
 * the tests cut, silence or mend that line and push the page's clock forward instead of waiting.
 * The pilot's page isn't held, so it shows what really got through.
 */
import type { Page, WebSocketRoute } from '@playwright/test';
import { expect, test } from './app';
import { chooseFiles, openChat, press } from './steps';

// The browser itself logs what it can't reach.
test.use({ expectedErrors: /ERR_INTERNET_DISCONNECTED|WebSocket/ });

/** Must come before the page. Time passes there as it does here, and faster where a test says so. */
async function holdLine(page: Page) {
  await page.clock.install();
  const lines = new Set<WebSocketRoute>();
  let isCut = false;
  let isAnswerLost = false;
  await page.routeWebSocket(/\/im$/, async (line) => {
    // Attempts to connect during a cut are closed at once, so the app's retries fail until mend.
    if (isCut) return line.close();
    lines.add(line);
    isAnswerLost = false;
    // Listening to the server's side ends the automatic forwarding of its messages, so each must
    // be sent on by hand. What the page sends still passes by itself.
    line.connectToServer().onMessage((answer) => {
      if (!isAnswerLost) line.send(answer);
    });
  });
  return {
    /** The line looks open, but nothing comes back any more until there is a new one. */
    loseAnswers() {
      isAnswerLost = true;
    },
    async cut() {
      // Set before the lines are closed, or a page that reconnects at once would get a working
      // line.
      isCut = true;
      await page.context().setOffline(true);
      for (const line of lines) await line.close();
      lines.clear();
    },
    async mend() {
      isCut = false;
      await page.context().setOffline(false);
    },
  };
}

async function write(page: Page, text: string) {
  const field = page.getByPlaceholder('请输入消息').filter({ visible: true });
  await field.fill(text);
  await field.press('Enter');
}

const messages = (page: Page) => page.getByRole('list').filter({ visible: true });

/** Which of the words the conversation shows, from top to bottom. */
async function readWords(page: Page, words: RegExp) {
  // A picture is read as the word 图片 because its entry is known by a label, not by text. Entries
  // without any of the words drop out, so other messages of the chat don't disturb the comparison.
  const entries = await messages(page)
    .getByRole('listitem')
    .evaluateAll((all) =>
      all.map((entry) => (entry.querySelector('[aria-label="图片"]') ? '图片' : entry.textContent)),
    );
  return entries.flatMap((entry) => entry.match(words)?.[0] ?? []);
}

test('what is written during a minute without a line arrives once and in order', async ({
  page: user,
  otherPage: pilot,
  sandbox,
}) => {
  const line = await holdLine(user);
  await openChat(user, sandbox, 'user', '飞手陈默');
  await openChat(pilot, sandbox, 'pilot', '禾丰农场老许');

  await line.cut();
  await write(user, '第一句');
  // Runs the page's timers for half a minute without waiting that long, so retries that fall into
  // this time happen during the cut.
  await user.clock.runFor(30_000);
  await write(user, '第二句');
  await write(pilot, '喂，听得到吗');
  await user.clock.runFor(30_000);
  await write(user, '第三句');
  await expect(user.getByLabel('发送中')).toHaveCount(3);
  await line.mend();

  const own = ['第一句', '第二句', '第三句'];
  await expect.poll(() => readWords(pilot, /第.句/)).toEqual(own);
  // The pilot wrote before the third sentence, yet that message stands last here: it reached this
  // page only after the line was mended.
  await expect.poll(() => readWords(user, /第.句|听得到/)).toEqual([...own, '听得到']);
  await expect(user.getByLabel('发送中')).toHaveCount(0);
});

test('a picture and its caption get through two breaks, though their chat is left', async ({
  page: user,
  otherPage: pilot,
  sandbox,
}) => {
  const line = await holdLine(user);
  await openChat(user, sandbox, 'user', '飞手陈默');
  await openChat(pilot, sandbox, 'pilot', '禾丰农场老许');

  line.loseAnswers();
  await write(user, '看这里');
  await expect(messages(pilot).getByText('看这里')).toBeVisible();
  await user.clock.runFor(5_000);
  // The message has arrived, but its answer was swallowed. The old line stays silent, so a
  // confirmation can only come over a new one.
  await expect(user.getByLabel('发送中')).toHaveCount(0);

  await line.cut();
  await press(user, '更多');
  await chooseFiles(user.getByRole('button', { name: '相册' }), [
    'sandbox/world/chats/files/spraying.jpg',
  ]);
  await write(user, '就是这块地');
  await user.clock.runFor(20_000);
  await line.mend();
  // Cuts again right after mending, so that the second break can hit the sending while it is
  // starting anew. Picture and caption must both still be waiting afterwards.
  await line.cut();
  await user.clock.runFor(20_000);
  await expect(user.getByLabel('发送中')).toHaveCount(2);
  await press(user, '返回');
  await line.mend();
  await user.getByRole('button', { name: /^飞手陈默，/ }).click();

  for (const page of [pilot, user]) {
    const words = /看这里|图片|就是这块地/;
    // The chat may hold older pictures, so only the end counts. A caption sent twice would still
    // show: the last three would be 图片 and twice 就是这块地.
    const isThere = async () => (await readWords(page, words)).slice(-3);
    await expect.poll(isThere).toEqual(['看这里', '图片', '就是这块地']);
  }
  await expect(user.getByLabel('发送中')).toHaveCount(0);
});
