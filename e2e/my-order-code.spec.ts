import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { press, startLoggedIn } from './steps';

test('a pilot saves the ordering code, and a scanner reads it with the longest name', async ({
  page,
  sandbox,
}) => {
  const { phone } = sandbox.world.ready.pilot;
  const pilot = sandbox.world.accounts.find((account) => account.phone === phone);
  if (!pilot) throw new Error('There is no ready pilot');
  pilot.nickname = '云'.repeat(30);

  await startLoggedIn(page, sandbox, 'pilot');
  await page.getByRole('tab', { name: '我的' }).click();
  await press(page, '我的下单码');
  const download = page.waitForEvent('download');
  await press(page, '保存至相册');
  await expect(page.getByText('已保存至相册')).toBeVisible();

  const picture = await readFile(await (await download).path());
  const { searchParams } = new URL(await readCode(page, picture));
  expect(Object.fromEntries(searchParams)).toEqual({
    trigger: 'link-order',
    flyerId: `${pilot.id}`,
    flyerName: pilot.nickname,
    flyerAvatar: pilot.avatarUrl,
  });
});

/** Reads it as large as a phone with two pixels a point shows the card. */
async function readCode(page: Page, png: Buffer): Promise<string> {
  await page.addScriptTag({ path: 'node_modules/jsqr/dist/jsQR.js' });
  return page.evaluate(
    async (address) => {
      const picture = new Image();
      picture.src = address;
      await picture.decode();
      const brush = new OffscreenCanvas(480, 480).getContext('2d');
      brush?.drawImage(picture, 0, 0, 480, 480);
      const { jsQR } = window as unknown as { jsQR: typeof import('jsqr').default };
      const colors = brush?.getImageData(0, 0, 480, 480).data;
      return (colors && jsQR(colors, 480, 480)?.data) ?? '';
    },
    `data:image/png;base64,${png.toString('base64')}`,
  );
}
