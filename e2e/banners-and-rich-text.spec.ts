/*
 * Tries two shared pieces without a login: banners that are dragged round in both directions and
 * open a dialog or a page, and a frame for a merchant's markup, whose height has to follow its
 * content. Places and heights are polled, because they settle only some time after the step that
 * changes them.
 */
import { expect, piecesTest as test } from './app';
import { drag } from './steps';

test('banners turn round and round, follow the mouse and open what they show', async ({ page }) => {
  const banner = (title: string) => page.getByRole('button', { name: title });
  const isInPlace = (title: string) =>
    expect.poll(() => banner(title).boundingBox()).toMatchObject({ x: 16, y: 16, width: 343 });
  const turn = (from: number, to: number) => drag(page, [from, 80], [to, 80], 5);

  await page.goto('/banners');
  await isInPlace('秋收之前');
  // Nothing is dragged before this, so the second banner gets here only if they turn by
  // themselves.
  await isInPlace('无人机配件');

  await turn(100, 300);
  await isInPlace('秋收之前');
  // This goes back past the banner that stood there at the start, so the row has to close into a
  // ring.
  await turn(100, 300);
  await isInPlace('高楼外墙');
  await turn(300, 100);
  await isInPlace('秋收之前');

  await banner('秋收之前').click();
  await page.getByRole('dialog').getByRole('button', { name: '关闭' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await turn(300, 100);
  await banner('无人机配件').click();
  await expect(page).toHaveURL('/mall/accessories');
});

test("a merchant's page takes the room that it needs, and reaches nothing else", async ({
  page,
}) => {
  await page.goto('/rich-text');
  const frame = page.locator('iframe');
  const markup = page.frameLocator('iframe');
  // What the frame hides of its content, in pixels; 0 means that nothing has to be scrolled.
  const cutOff = () =>
    markup.locator('html').evaluate((root) => root.scrollHeight - root.clientHeight);

  await markup.getByRole('link').click();
  await expect(markup.getByRole('img')).toHaveJSProperty('complete', true);
  await expect.poll(cutOff).toBe(0);
  const { width, height } = (await markup.getByRole('img').boundingBox()) ?? {};
  // 343 / 2.5 is 137.2, and 0 digits allow less than 0.5 either way: 137 passes, 138 doesn't.
  expect([width, height]).toEqual([343, expect.closeTo(343 / 2.5, 0)]);

  await page.getByRole('button', { name: '短文' }).click();
  await expect(frame).toHaveCSS('height', '24px');

  await page.getByRole('button', { name: '外来脚本' }).click();
  await expect(markup.getByText('存储够不着，页面够不着，地址够不着')).toBeVisible();

  await page.getByRole('button', { name: '等文件' }).click();
  await expect.poll(cutOff).toBe(0);
  await expect(markup.getByText('正文不等文件。')).toHaveCount(20);

  await page.getByRole('button', { name: '整屏' }).click();
  await expect(frame).toHaveCSS('height', `${2 * 812 + 24}px`);

  await page.getByRole('button', { name: '追高' }).click();
  await expect(frame).toHaveCSS('height', '600px');
  await markup.getByText('正文在封面之后。').click();
});
