/*
 * Measures how smoothly the news tab scrolls with 100 articles. The sandbox's list is brought to
 * that length before the page opens, and wheel turns then load rows until the end text shows. From
 * the top again, the shared fling runs until that text is on the screen.
 */
import type { Browser, BrowserContext } from '@playwright/test';
import { skipSplash } from '../../e2e/steps';
import type { Sandbox } from '../../sandbox/server';
import { FLING_SCREEN, fling } from './list-fling';

const ROWS = 100;

type SignedIn = Awaited<ReturnType<BrowserContext['storageState']>>;

/** Flings the news of a home once all of its rows are there. Gives the share of long frames. */
export async function flingNews(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const { articles, nextId } = sandbox.world;
  while (articles.length < ROWS) articles.push({ ...articles[0], id: nextId('articles') });
  // Cuts a longer list too: 130 articles lose 30, while 40 have gained 60 copies of the first,
  // with ids of their own.
  articles.length = ROWS;

  const page = await browser.newPage({ ...FLING_SCREEN, storageState });
  await page.goto(sandbox.urls.app);
  await skipSplash(page);
  await page.getByRole('tab', { name: '资讯' }).click();
  const end = page.getByText('没有更多了');
  await page.mouse.move(180, 400);
  while (!(await end.isVisible())) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(300);
  }
  await page.mouse.wheel(0, -100_000);
  await page.waitForTimeout(1000);

  const longFrames = await fling(browser, page, () => end.evaluate(waitUntilSeen));
  await page.close();
  return longFrames;
}

/**
 * Playwright also calls an element visible when it is below the screen, so only an intersection
 * can end the fling.
 */
const waitUntilSeen = (element: Element) =>
  new Promise<void>((seen) => {
    const observer = new IntersectionObserver(([{ isIntersecting }]) => {
      if (isIntersecting) seen();
    });
    observer.observe(element);
  });
