import type { Page } from '@playwright/test';
import { press } from './steps';

/** Draws a line in the left upper part of the open signature pad, and confirms it. */
export async function signByHand(page: Page) {
  await page.locator('canvas').waitFor();
  // What is drawn sooner counts as the rest of a double press.
  await page.waitForTimeout(400);
  const pad = await page.locator('canvas').boundingBox();
  if (!pad) throw new Error('There is no signature pad');
  // It is turned: its left end is at the top of the screen, and its upper edge on the right.
  const moveTo = (fromLeft: number, fromTop: number) =>
    page.mouse.move(pad.x + (1 - fromTop) * pad.width, pad.y + fromLeft * pad.height, {
      steps: 10,
    });
  await moveTo(0.1, 0.2);
  await page.mouse.down();
  await moveTo(0.4, 0.3);
  await page.mouse.up();
  await press(page, '确认签名');
}

/** Whether a picture is wide, and from where to where its ink reaches, in tenths of its sides. */
export function measureInk(page: Page, png: Buffer) {
  return page.evaluate(
    async (address) => {
      const picture = new Image();
      picture.src = address;
      await picture.decode();
      const { width, height } = picture;
      const brush = new OffscreenCanvas(width, height).getContext('2d');
      brush?.drawImage(picture, 0, 0);
      const colors = brush?.getImageData(0, 0, width, height).data ?? [];
      const ink = [...colors.keys()].filter((at) => at % 4 === 0 && colors[at] < 128);
      const reach = (parts: number[]) =>
        [Math.min(...parts), Math.max(...parts)].map((part) => Math.round(10 * part));
      return {
        isLandscape: width > height,
        fromLeft: reach(ink.map((at) => ((at / 4) % width) / width)),
        fromTop: reach(ink.map((at) => at / 4 / width / height)),
      };
    },
    `data:image/png;base64,${png.toString('base64')}`,
  );
}
