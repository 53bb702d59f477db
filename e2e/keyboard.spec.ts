/*
 * Walks through pages with the keyboard and checks where the focus lands, when its ring shows and
 * what it cannot reach. Most steps go through tabTo, which presses Tab until its target has the
 * focus, so the tests don't depend on how many stops lie between. Focus carries over from step to
 * step within a test, and a click in between would change what the next key does.
 */
import type { Locator } from '@playwright/test';
import { expect, IN_HEFEI, test } from './app';
import { openChat, openVideo, startLoggedIn } from './steps';

test.use(IN_HEFEI);

/** Goes on by keys until the focus is there. */
const tabTo = (target: Locator) =>
  expect(async () => {
    await target.page().keyboard.press('Tab');
    // The wait is kept to a millisecond and the retries have no pause, so each miss costs little
    // more than one key. A target that can't be reached fails by a timeout.
    await expect(target).toBeFocused({ timeout: 1 });
  }).toPass({ intervals: [0] });

test('keys reach nothing below the splash', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: '同意', exact: true }).press('Enter');
  // A single Tab, not tabTo, which would pass over stops below the splash without complaint.
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: /^跳过/ })).toBeFocused();
});

test('keys alone lead along a page, away from it and back to the same place', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  const tabs = page.getByRole('tablist').last();
  const lastPilot = page.getByRole('button', { name: /^查看飞手/ }).last();
  // The locator is looked up anew at each use, so tabbing before the pilots have loaded would have
  // no last one to aim at.
  await lastPilot.waitFor();
  await tabTo(lastPilot);
  // The bar with the tabs lies over the page's end.
  await expect
    .poll(async () => {
      const [row, bar] = [await lastPilot.boundingBox(), await tabs.boundingBox()];
      // While either box is missing this is null and not true, so the poll asks again. The row's
      // bottom may touch the bar's top but not go below it.
      return row && bar && row.y + row.height <= bar.y;
    })
    .toBe(true);

  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: '返回' }).waitFor();
  // Makes sure that the page has really been left, or the focus found after going back would prove
  // nothing.
  await expect(lastPilot).toBeHidden();
  await page.goBack();
  await expect(lastPilot).toBeFocused();
  await expect(page.locator(':focus-visible')).toHaveCount(1);
});

test('a pressed row bears no ring when its page is back, although keys have typed since', async ({
  page,
  sandbox,
}) => {
  await openChat(page, sandbox, 'user', '飞手陈默');
  // Typed key by key, since browsers weigh recent keyboard use when they decide whether focus gets
  // a visible ring.
  await page.getByPlaceholder('请输入消息').pressSequentially('OK');
  await page.goBack();
  await expect(page.getByRole('button', { name: /^飞手陈默，/ })).toBeFocused();
  // The row has the focus again but was opened by a press, so no ring may show. After the
  // keyboard's way in the test above, there is exactly one.
  await expect(page.locator(':focus-visible')).toHaveCount(0);
});

test('keys reach the buttons of the watched video alone, and turn to the next one', async ({
  page,
  sandbox,
}) => {
  await openVideo(page, sandbox);
  const portrait = page.getByRole('button', { name: /^查看.*的主页$/ });
  // The locator fits the portrait of any author, and Playwright refuses more than one match. A
  // second portrait within reach of the keys would fail here.
  await expect(portrait).toHaveAccessibleName('查看云帆植保队的主页');

  await tabTo(page.getByRole('button', { name: '暂停视频' }));
  const progress = page.getByRole('slider', { name: '视频播放进度' });
  await tabTo(progress);
  await page.keyboard.press('ArrowRight');
  // Matches the tens from 10 to 90, so the key must have moved the progress on from 0 and by a
  // round step.
  await expect(progress).toHaveAttribute('aria-valuenow', /^[1-9]0$/);
  await tabTo(portrait);
  // The same author as before shows that all this tabbing has not gone on to another video.
  await expect(portrait).toHaveAccessibleName('查看云帆植保队的主页');
  // The one who watches is left where the page was, which has taken the focus along.
  for (const _turn of [1, 2]) {
    // Read anew in each turn, as the second ArrowDown has to lead on from the video that the first
    // one reached.
    const before = await portrait.getAttribute('aria-label');
    await page.keyboard.press('ArrowDown');
    await expect(portrait).not.toHaveAccessibleName(before ?? '');
  }
});

test('keys write a comment in a sheet, which holds the focus until Escape gives it back', async ({
  page,
  sandbox,
}) => {
  await openVideo(page, sandbox);
  const opener = page.getByRole('button', { name: /^评论/ });
  await tabTo(opener);
  await page.keyboard.press('Enter');

  const sheet = page.getByRole('dialog');
  await tabTo(sheet.getByRole('textbox', { name: '写评论' }));
  // Puts the text in without key presses, which these characters don't have on the simulated
  // keyboard.
  await page.keyboard.insertText('起飞前先看风');
  await tabTo(sheet.getByRole('button', { name: '发送' }));
  await page.keyboard.press('Space');
  await expect(sheet.getByText('起飞前先看风')).toBeVisible();

  // Twenty presses give the focus ample chance to leave the sheet at either end, and it is looked
  // for inside after each one.
  for (let press = 0; press < 20; press++) {
    await page.keyboard.press('Tab');
    await expect(sheet.locator(':focus')).toHaveCount(1);
  }
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});
