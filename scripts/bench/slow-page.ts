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

/** For what is pressed: milliseconds until something with the selector is on the screen. */
export async function pressUntilSeen(pressed: Element, selector: string) {
  const start = performance.now();
  (pressed as HTMLElement).click();
  do {
    // The time after a frame: whatever it has shown is on the screen.
    await new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn)));
  } while (
    // What another tab covers is inert.
    ![...document.querySelectorAll(selector)].some(
      (one) => !one.closest('[inert]') && one.checkVisibility({ opacityProperty: true }),
    )
  );
  return performance.now() - start;
}
