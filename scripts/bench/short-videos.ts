import type { Browser } from '@playwright/test';
import { skipSplash } from '../../e2e/steps';
import type { Sandbox } from '../../sandbox/server';
import { PHONE, type SignedIn, slowDown } from './slow-page';

const SWIPES = 9;
const WATCHED_MS = 2000;
const SETTLED_MS = 1000;

/** Turns from video to video. Gives how long each waited for its first picture, and the most players. */
export async function turnVideos(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const [first] = sandbox.world.posts.filter(({ vodVid, publishedAt }) => vodVid && publishedAt);
  const page = await browser.newPage({ viewport: PHONE, storageState });
  await page.goto(`${sandbox.urls.app}/circle/video-detail?postId=${first.id}`);
  await skipSplash(page);
  const video = page.locator('video');
  await video.first().waitFor();
  await slowDown(page);
  await page.mouse.move(180, 400);

  const waits: number[] = [];
  let players = 0;
  for (let swipe = 0; swipe < SWIPES; swipe++) {
    await page.waitForTimeout(WATCHED_MS);
    const wait = video.last().evaluate(waitForPicture);
    await page.mouse.wheel(0, 100);
    waits.push(await wait);
    await page.waitForTimeout(SETTLED_MS);
    players = Math.max(players, await video.count());
  }
  await page.close();
  return { waits, players };
}

/** Milliseconds from when the video comes into view until it has a picture to show. */
async function waitForPicture(video: HTMLElement | SVGElement): Promise<number> {
  if (!(video instanceof HTMLVideoElement)) return Number.NaN;
  while (video.getBoundingClientRect().top >= innerHeight) await new Promise(requestAnimationFrame);
  const start = performance.now();
  while (video.readyState < video.HAVE_CURRENT_DATA) await new Promise(requestAnimationFrame);
  return performance.now() - start;
}
