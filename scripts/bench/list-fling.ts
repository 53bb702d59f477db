import type { Browser, Page } from '@playwright/test';
import { PHONE, slowDown } from './slow-page';

/** Points per second: as fast as phones let anybody fling. */
const SPEED = 8000;
const LONG_FRAME_MS = 32;
const LAST_ROW = '编号 2000 ·';

/** With a phone's density, since Chromium scrolls in another way on coarse screens. */
export const FLING_SCREEN = { viewport: PHONE, deviceScaleFactor: 2 };

/**
 * Scrolls a list of 2,000 rows from top to end in one go. Gives the most rows that were mounted at a
 * time, and the share of frames on the screen that took longer than 32 ms.
 */
export async function flingList(browser: Browser, url: string) {
  const page = await browser.newPage(FLING_SCREEN);
  await page.goto(url);
  await page.getByRole('listitem').first().waitFor();
  const rows = await page.evaluateHandle(countRows, '[role=listitem]');
  const longFrames = await fling(browser, page, () =>
    page.getByText(LAST_ROW).waitFor({ timeout: 60_000 }),
  );
  const { most: rowsMounted } = await rows.jsonValue();
  await page.close();
  return { rowsMounted, longFrames };
}

/** Keeps the most rows that are mounted at a time from now on. */
export function countRows(selector: string) {
  const mounted = { most: 0 };
  new MutationObserver(() => {
    const { length } = document.querySelectorAll(selector);
    mounted.most = Math.max(mounted.most, length);
  }).observe(document.body, { childList: true, subtree: true });
  return mounted;
}

/** Scrolls down until the end is reached. Gives the share of long frames. */
export async function fling(browser: Browser, page: Page, reachEnd: () => Promise<unknown>) {
  const devTools = await slowDown(page);

  const categories = ['-*', 'disabled-by-default-devtools.timeline.frame'];
  await browser.startTracing(page, { categories });
  const scroll = devTools.send('Input.synthesizeScrollGesture', {
    x: 180,
    y: 400,
    yDistance: -1_000_000,
    speed: SPEED,
    gestureSourceType: 'mouse',
  });
  // The page closes before the gesture has ended.
  scroll.catch(() => {});
  await reachEnd();
  const frames = readFrames(await browser.stopTracing());
  return frames.filter((ms) => ms > LONG_FRAME_MS).length / frames.length;
}

/** How many milliseconds each frame stayed on the screen. */
function readFrames(trace: Buffer) {
  const { traceEvents }: { traceEvents: { name: string; ts: number }[] } = JSON.parse(`${trace}`);
  const times = traceEvents.filter(({ name }) => name === 'DrawFrame').map(({ ts }) => ts / 1000);
  times.sort((one, other) => one - other);
  return times.slice(1).map((time, index) => time - times[index]);
}
