import type { BrowserContext, Page } from '@playwright/test';

const SLOWDOWN = 4;

/** The home's own start ends meanwhile. */
export const START_MS = 1500;

export const PHONE = { width: 375, height: 812 };

/** Whoever has agreed or logged in on an earlier page. */
export type SignedIn = Awaited<ReturnType<BrowserContext['storageState']>>;

export async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return devTools;
}
