import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { drag, openChat } from './steps';

const MESSAGES = 70;

const entry = (page: Page, text: string) => page.getByRole('listitem').filter({ hasText: text });
const topOf = async (page: Page, text: string) =>
  (await entry(page, text).getByText(text).boundingBox())?.y ?? 0;

test('a conversation opens at its end, and keeps its place while older messages come', async ({
  page,
  sandbox,
}) => {
  const { chats, ready } = sandbox.world;
  const [me, peer] = [String(ready.user.id), String(ready.pilot.id)];
  const say = (text: string, time?: number) => chats.send(peer, `C2C${me}`, { text, time });
  // All on one day, so that the first one shown loses its day to an older one.
  const noon = new Date().setHours(12, 0, 0, 0) / 1000 - 24 * 3600;
  for (let number = 1; number <= MESSAGES; number++) {
    say(`第${number}块地${'打完了，'.repeat((number * 7) % 40)}`, noon + number);
  }

  await openChat(page, sandbox, 'user', '飞手陈默');
  const composer = page.getByPlaceholder('请输入消息');
  await expect(entry(page, `第${MESSAGES}块地`)).toBeInViewport({ ratio: 1 });

  // Whatever scrolls to the end after the opening has done so.
  await page.waitForTimeout(1000);
  await page.mouse.move(180, 300);
  await page.mouse.wheel(0, -100_000);
  const first = `第${MESSAGES - 19}块地`;
  await expect(entry(page, first)).toBeInViewport();
  const place = await topOf(page, first);
  await drag(page, [180, 300], [180, 600]);
  await expect(entry(page, `第${MESSAGES - 20}块地`)).toBeAttached();
  // The browser scrolls by whole pixels of the screen.
  await expect.poll(async () => Math.abs((await topOf(page, first)) - place)).toBeLessThan(1);

  await composer.fill('辛苦了');
  await composer.press('Enter');
  await expect(entry(page, '辛苦了')).toBeInViewport({ ratio: 1 });
  say('收工了');
  await expect(entry(page, '收工了')).toBeInViewport({ ratio: 1 });
});
