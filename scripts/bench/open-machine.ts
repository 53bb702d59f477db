import type { Browser } from '@playwright/test';
import { skipSplash } from '../../e2e/steps';
import type { Sandbox } from '../../sandbox/server';
import { PHONE, pressUntilSeen, type SignedIn, START_MS, slowDown } from './slow-page';

/** Milliseconds from the press on a machine's card until its name and price can be read. */
export async function openMachine(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const page = await browser.newPage({ viewport: PHONE, storageState });
  await page.goto(`${sandbox.urls.app}/mall/product-list`);
  await skipSplash(page);
  const card = page.getByRole('button', { name: /^查看/ }).first();
  await card.waitFor();
  await page.waitForTimeout(START_MS);
  await slowDown(page);
  // Its parameters stand below them.
  const time = await card.evaluate(pressUntilSeen, '[aria-label="查看全部商品参数"]');
  await page.close();
  return time;
}
