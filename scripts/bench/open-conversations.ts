import type { Browser } from '@playwright/test';
import { skipSplash } from '../../e2e/steps';
import type { Sandbox } from '../../sandbox/server';
import { PHONE, pressUntilSeen, type SignedIn, START_MS, slowDown } from './slow-page';

const CONVERSATIONS = 500;

/** Gives the user 500 conversations. The function measures one first opening of the message tab. */
export function fillConversations(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const { chats, ready } = sandbox.world;
  for (let peer = 0; peer < CONVERSATIONS; peer++) {
    chats.send(`peer${peer}`, `C2C${ready.user.id}`, { text: '明天上午九点在东边地头见' });
  }

  return async () => {
    const page = await browser.newPage({ viewport: PHONE, storageState });
    await page.goto(sandbox.urls.app);
    await skipSplash(page);
    // The list is there as soon as the tab knows what is unread.
    const tab = page.getByRole('tab', { name: /消息，\d+条未读/ });
    await tab.waitFor();
    await page.waitForTimeout(START_MS);
    await slowDown(page);
    const time = await tab.evaluate(pressUntilSeen, '[role=button][aria-label$="1条未读"]');
    await page.close();
    return time;
  };
}
