/*
 * Takes one pilot through the settings in a single journey: an avatar cut from a picture made in
 * memory, a new nickname, a look at the privacy policy, and the cancelling of the account. A
 * user's login is made first in the same browser, so that the end can show that it outlives the
 * pilot's. The steps go through the page, while the sandbox's list of accounts tells what has
 * become of both.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from './app';
import { drag, logIn, press, skipSplash, startLoggedIn } from './steps';

/** Red on the left, blue on the right. */
const PHOTO = `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="600">
  <path d="M0 0h600v600H0Z" fill="red"/><path d="M600 0h600v600H600Z" fill="blue"/>
</svg>`;

test("a pilot changes picture and name, and cancels the account beside somebody else's login", async ({
  page,
  sandbox,
}) => {
  const { user, pilot } = sandbox.world.ready;
  await startLoggedIn(page, sandbox, 'user');
  await page.goto('/login');
  await skipSplash(page);
  await logIn(page, sandbox, 'pilot');
  await page.goto('/profile/settings');
  await skipSplash(page);

  const avatar = page.getByRole('button', { name: '头像' });
  // The wait starts before the click, else a chooser that opens at once would be missed.
  const chooser = page.waitForEvent('filechooser');
  await avatar.click();
  const file = { name: '照片.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(PHOTO) };
  await (await chooser).setFiles(file);
  await page.getByRole('dialog', { name: '编辑头像' }).waitFor();
  await drag(page, [100, 400], [360, 400]);
  await press(page, '完成');
  // The photo's left end, where without the drag its middle would be.
  const picture = await readPicture(avatar.locator('img[src^="blob:"]'));
  // The photo is red up to x = 600. A square from its middle, 300 to 900, would be blue at its
  // right edge; one from its left end, 0 to 600, is red at both.
  expect(picture).toEqual([400, 400, 'red', 'red']);

  await page.getByRole('button', { name: /^名称/ }).click();
  await page.getByPlaceholder('请输入昵称').fill(' 飞手小陈 ');
  await press(page, '确认');
  await expect(page.getByRole('button', { name: '名称 飞手小陈' })).toBeVisible();
  await page.reload();
  await skipSplash(page);
  await expect(avatar.locator('img')).toHaveAttribute('src', new RegExp(pilot.avatarUrl));

  await press(page, '关于禾翼云途');
  await press(page, '隐私政策');
  await expect(page.frameLocator('iframe').getByText('一、同意之前')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: '名称 飞手小陈' })).toBeVisible();
  // Two presses led to the policy, yet one step back has to show the settings with no dialog over
  // them.
  await expect(page.getByRole('dialog')).toBeHidden();

  await press(page, '注销账户');
  await press(page, '继续注销');
  await expect(page.getByText('账户已注销')).toBeVisible();
  await expect(page.getByRole('button', { name: '我是飞手' })).toBeVisible();
  // `toContain` compares by identity, so `pilot` and `user` have to be the very objects that the
  // sandbox holds.
  expect(sandbox.world.accounts).not.toContain(pilot);
  expect(sandbox.world.accounts).toContain(user);
  await page.goto('/user');
  await skipSplash(page);
  await page.goto('/profile/settings');
  await skipSplash(page);
  await expect(page.getByText(user.nickname)).toBeVisible();
});

/** Its size in pixels, and the colours at its left and right edge. */
const readPicture = (picture: Locator) =>
  picture.evaluate((image: HTMLImageElement) => {
    const { naturalWidth: width, naturalHeight: height } = image;
    const canvas = Object.assign(document.createElement('canvas'), { width, height });
    const pen = canvas.getContext('2d');
    pen?.drawImage(image, 0, 0);
    const colourAt = (x: number) => {
      // Without a context or data both colours count as 0, which gives "blue", so a failed reading
      // can't pass for the red that is expected.
      const [red = 0, , blue = 0] = pen?.getImageData(x, height / 2, 1, 1).data ?? [];
      return red > blue ? 'red' : 'blue';
    };
    return [width, height, colourAt(2), colourAt(width - 3)];
  });
