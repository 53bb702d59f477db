import type { Browser, Page } from '@playwright/test';
import { skipSplash } from '../../e2e/steps';
import { IMAGES_PATH } from '../../sandbox/http/origins';
import type { Sandbox } from '../../sandbox/server';
import type { Chats } from '../../sandbox/world/chats/chats';
import { countRows, FLING_SCREEN, fling } from './list-fling';
import { pressUntilSeen, type SignedIn, START_MS, slowDown } from './slow-page';

const GROUP = '岗集水稻飞防';
const MESSAGES = 5000;
const LETTERS = 20;
const FLING_MS = 15_000;

/** Fills a group's conversation with messages of all kinds, and measures how it opens and moves. */
export function fillChat(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const { chats } = sandbox.world;
  sendMessages(chats, `${sandbox.urls.api}${IMAGES_PATH}`);

  async function startAtMessages() {
    const page = await browser.newPage({ ...FLING_SCREEN, storageState });
    await page.goto(sandbox.urls.app);
    await skipSplash(page);
    await page.getByRole('tab', { name: /^消息/ }).click();
    const row = page.getByRole('button', { name: new RegExp(`^${GROUP}，`) });
    await row.waitFor();
    await page.waitForTimeout(START_MS);
    return { page, row };
  }

  return {
    /** Milliseconds from the press on its row until the newest message is on the screen. */
    async open() {
      const { page, row } = await startAtMessages();
      await slowDown(page);
      // The list hides its rows until they have their places.
      const time = await row.evaluate(pressUntilSeen, '[role=list] [role=listitem]');
      await page.close();
      return time;
    },

    /** Milliseconds from the press of a key to the drawing of its letter, for each of some letters. */
    async type() {
      const { page, row } = await startAtMessages();
      await row.click();
      const field = page.getByPlaceholder('请输入消息');
      await field.click();
      await loadAll(page, chats);
      await field.click();
      await slowDown(page);
      const times = await field.evaluateHandle(followLetters);
      for (let letter = 0; letter < LETTERS; letter++) {
        await page.keyboard.press('a');
        await page.waitForTimeout(150);
      }
      const all = await times.jsonValue();
      await page.close();
      return all;
    },

    /** The most rows that were mounted at a time, and the share of frames longer than 32 ms. */
    async fling() {
      const { page, row } = await startAtMessages();
      await row.click();
      await loadAll(page, chats);
      await page.mouse.move(180, 400);
      await page.mouse.wheel(0, -10_000_000);
      await page.waitForTimeout(START_MS);
      const rows = await page.evaluateHandle(countRows, '[role=list] [role=listitem]');
      const longFrames = await fling(browser, page, () => page.waitForTimeout(FLING_MS));
      const { most } = await rows.jsonValue();
      await page.close();
      return { rowsMounted: most, longFrames };
    },
  };
}

function sendMessages(chats: Chats, images: string) {
  const group = chats.findGroup(({ name }) => name === GROUP);
  if (!group) throw new Error(`There is no group ${GROUP}`);
  const conversationID = `GROUP${group.group.id}`;
  const start = Date.now() / 1000 - MESSAGES * 60;
  const photo = { url: `${images}articles/rice-spraying.svg`, width: 900 };
  for (let number = 0; number < MESSAGES; number++) {
    const from = group.memberIds[(number % 7) % group.memberIds.length];
    const kinds = [
      { text: `${number} 号地块打完了` },
      { text: `${number} ${'靠路的先打，西边等露水干了再说[smile]'.repeat(1 + (number % 5))}` },
      { type: 'image', payload: { ...photo, height: 400 + (number % 9) * 150 } },
      { text: `${number} 收到[ok][thumbs-up]`, cloudCustomData: replyTo(number - 20) },
      { type: 'face', payload: { index: 1, data: 'thanks' } },
      { text: '六点在晒谷场集合' },
      { type: 'file', payload: { name: `药剂配比 ${number}.pdf`, size: number * 1024 } },
      { type: 'video', payload: { snapshotUrl: photo.url, width: 720, height: 1280 } },
      { type: 'tip', payload: { text: '云帆植保队 加入群聊' } },
      { text: '发错了' },
    ] as const;
    const place = number % kinds.length;
    const id = idOf(number);
    chats.send(from, conversationID, { ...kinds[place], id, time: start + number * 60 });
    if (place === kinds.length - 1) chats.revoke(from, conversationID, id);
  }
}

const idOf = (number: number) => `bench-${number}`;

const replyTo = (number: number) =>
  JSON.stringify({ messageReply: { messageID: idOf(Math.max(0, number)), messageType: 1 } });

/** Pulls the conversation down once, and gets all older messages with it. */
async function loadAll(page: Page, chats: Chats) {
  const { pageSize } = chats;
  // A conversation that has just opened still goes to its end once.
  await page.waitForTimeout(START_MS);
  chats.pageSize = 2 * MESSAGES;
  await page.mouse.move(180, 300);
  await page.mouse.wheel(0, -100_000);
  await page.waitForTimeout(START_MS);
  await page.mouse.down();
  await page.mouse.move(180, 600, { steps: 10 });
  await page.mouse.up();
  await page.waitForTimeout(2 * START_MS);
  chats.pageSize = pageSize;
}

function followLetters(field: Element) {
  const times: number[] = [];
  field.addEventListener('keydown', ({ timeStamp }) => {
    requestAnimationFrame(() => setTimeout(() => times.push(performance.now() - timeStamp)));
  });
  return times;
}
