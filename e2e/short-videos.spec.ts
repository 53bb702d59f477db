/*
 * Drives the short-video screens in a browser against a local sandbox. The tests swipe and tap
 * with made fingers, then ask `watched` what fills the screen: its title, its time and whether it
 * is paused. Since pages and pictures change a while after a gesture, the helpers poll until the
 * expected state is there. Two tests abort requests on purpose, and go on once the route is
 * lifted.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { createFingers } from './fingers';
import { chooseFiles, openVideo, press, skipSplash, startLoggedIn } from './steps';

/** The video that fills the screen. */
const watched = (page: Page) =>
  page.evaluate(() => {
    // Several videos can be in the document at once. The one whose upper edge lies less than one
    // pixel from the top of the window counts; while a swipe still moves the pages there may be
    // none, and the result is undefined.
    const video = [...document.querySelectorAll('video')].find(
      (one) => Math.abs(one.getBoundingClientRect().top) < 1,
    );
    const texts = video?.closest('[style*="top"]')?.textContent;
    return video && { time: video.currentTime, isPaused: video.paused, src: video.src, texts };
  });

/** Waits until the video on the screen has moved on, and its picture with it. */
async function expectToPlay(page: Page) {
  const before = await watched(page);
  const picture = await page.screenshot();
  await expect.poll(async () => (await watched(page))?.time).not.toBe(before?.time);
  // A running clock alone doesn't prove a moving picture, so the screenshot must differ as well,
  // byte for byte.
  await expect.poll(async () => (await page.screenshot()).equals(picture)).toBe(false);
  return (await watched(page))?.src;
}

/** Waits until the page with this title has come to rest. */
const expectTitle = (page: Page, title: string) =>
  expect.poll(async () => (await watched(page))?.texts).toContain(title);

test('a viewer swipes from video to video, and talks about one', async ({ page, sandbox }) => {
  await openVideo(page, sandbox);
  const fingers = await createFingers(page);
  // Further than half a page: fingers that tests make seldom leave with a speed.
  const swipe = (from: number, to: number) => fingers.move([[180, from]], [[180, to]]);

  const first = await expectToPlay(page);
  await swipe(700, 200);
  await expectTitle(page, '上面洗过，下面还没有');
  const second = await expectToPlay(page);
  expect(second).not.toBe(first);
  // Others came in front of the first one meanwhile.
  await swipe(200, 700);
  await expectTitle(page, '四台机一起起飞');
  await swipe(200, 700);
  await expectTitle(page, '十二筐果子下山');
  await expectToPlay(page);

  await fingers.tap([180, 300]);
  await expect.poll(async () => (await watched(page))?.isPaused).toBe(true);
  // This is the sandbox's own object, not a copy from a response: the comment sent below shows up
  // in it. If no post had the title, the last expectation would compare undefined and fail.
  const post = sandbox.world.posts.find(({ title }) => title === '十二筐果子下山');
  await page.getByRole('button', { name: /^评论/ }).click();
  await page.getByLabel('写评论').fill('稳');
  await press(page, '发送');
  await expect(page.getByText('评论已发布')).toBeVisible();
  expect(post?.comments[0].content).toBe('稳');
});

test.describe(() => {
  test.use({ expectedErrors: /ERR_FAILED/ });

  test('a page of videos that failed comes with the next swipe', async ({ page, sandbox }) => {
    await openVideo(page, sandbox);
    await expectTitle(page, '四台机一起起飞');
    const fingers = await createFingers(page);
    const swipeOn = () => fingers.move([[180, 700]], [[180, 200]]);

    const videos = '**/publish/post/video/list';
    // Lists asked for from here on fail, so the five titles below must come from what was loaded
    // before. The sixth swipe finds nothing further and stays at the fifth title.
    await page.route(videos, (route) => route.abort());
    const titles = ['上面洗过', '塔上的师傅', '绕开那棵老树', '自己接的第一栋楼', '茶山上的水泥桩'];
    for (const title of titles) {
      await swipeOn();
      await expectTitle(page, title);
    }
    await swipeOn();
    await expectTitle(page, '茶山上的水泥桩');
    await page.unroute(videos);
    // The swipe is part of what is retried: if one brings no new video while the poll lasts, the
    // next try swipes again.
    await expect(async () => {
      await swipeOn();
      await expect.poll(async () => (await watched(page))?.texts).toContain('河湾的早上');
    }).toPass();
    await expectToPlay(page);
  });

  test('a pilot publishes a video, which a failed upload only delays', async ({
    page,
    sandbox,
  }) => {
    await startLoggedIn(page, sandbox, 'pilot');
    await page.goto(`${sandbox.urls.app}/publish`);
    await skipSplash(page);
    await page.getByLabel('标题').fill('打完收工');
    const files = 'sandbox/world/chats/files/';
    await chooseFiles(page.getByRole('button', { name: '图片或视频' }), [`${files}spraying.mp4`]);
    await chooseFiles(page.getByRole('button', { name: '点击设置封面' }), [`${files}spraying.jpg`]);

    const storage = `${sandbox.urls.vendors}/vod/files/**`;
    await page.route(storage, (route) => route.abort());
    await press(page, '发布');
    await expect(page.getByText('TOS 上传网络错误: 请检查网络后重试')).toBeVisible();
    await press(page, '确定');
    await page.unroute(storage);
    // Nothing is filled in again, so title, video and cover must have outlived the failed upload.
    await press(page, '发布');
    await expect(page.getByText('发布成功')).toBeVisible();
    await press(page, '确定');

    await page.goto(`${sandbox.urls.app}/pilot/circle`);
    await page.getByRole('button', { name: /^视频：打完收工/ }).click();
    await expectToPlay(page);
  });
});
