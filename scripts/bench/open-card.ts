import type { Browser } from '@playwright/test';
import { skipSplash } from '../../e2e/steps';
import type { Sandbox } from '../../sandbox/server';
import { PHONE, pressUntilSeen, type SignedIn, START_MS, slowDown } from './slow-page';

/** Milliseconds from the press on a machine's card until its name and price can be read. */
export const openMachine = (browser: Browser, sandbox: Sandbox, storageState: SignedIn) =>
  // Its parameters stand below them.
  openCard(browser, sandbox, storageState, '/mall/product-list', '[aria-label="查看全部商品参数"]');

/** Milliseconds from the press on a shop until its name and first goods can be read. */
export const openShop = (browser: Browser, sandbox: Sandbox, storageState: SignedIn) =>
  openCard(browser, sandbox, storageState, '/circle/farm-res', '[aria-label$="详情"]');

/** Presses the first card of the list at the path, and waits for what the selector finds. */
async function openCard(
  browser: Browser,
  sandbox: Sandbox,
  storageState: SignedIn,
  path: string,
  selector: string,
) {
  const page = await browser.newPage({ viewport: PHONE, storageState });
  await page.goto(sandbox.urls.app + path);
  await skipSplash(page);
  const card = page.getByRole('button', { name: /^查看/ }).first();
  await card.waitFor();
  await page.waitForTimeout(START_MS);
  await slowDown(page);
  const time = await card.evaluate(pressUntilSeen, selector);
  await page.close();
  return time;
}
