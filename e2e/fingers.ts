/*
 * Sends touches through the DevTools protocol, which Playwright offers only for Chromium. Taps and
 * moves share one session and end with the same lift; a move may leave the fingers down, and then
 * the caller has to lift them.
 */
import type { Page } from '@playwright/test';

export type Point = [x: number, y: number];

/** Fingers on the page's touch screen, which move in small steps like real ones. */
export async function createFingers(page: Page) {
  const browser = await page.context().newCDPSession(page);
  // The place in the list serves as the finger's id, so the order must stay the same during a
  // gesture.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', at: Point[]) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: at.map(([x, y], id) => ({ x, y, id })),
    });
  const lift = () => touch('touchEnd', []);
  return {
    lift,
    async tap(at: Point, heldMs = 30) {
      await touch('touchStart', [at]);
      await page.waitForTimeout(heldMs);
      await lift();
    },
    async move(from: Point[], to: Point[], { lift: lifts = true, heldMs = 0 } = {}) {
      await touch('touchStart', from);
      await page.waitForTimeout(heldMs);
      // Ten steps: the sum of tenths ends a hair below 1, so the last point is the target but for
      // rounding.
      for (let step = 0.1; step <= 1; step += 0.1) {
        const part = (start: number, end: number) => start + (end - start) * step;
        await touch(
          'touchMove',
          from.map(([x, y], finger) => [part(x, to[finger][0]), part(y, to[finger][1])]),
        );
        await page.waitForTimeout(16);
      }
      if (lifts) await lift();
    },
  };
}
