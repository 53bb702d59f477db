import type { Browser, Page } from '@playwright/test';
import { skipSplash } from '../../e2e/steps';
import type { Sandbox } from '../../sandbox/server';
import { countRows, FLING_SCREEN, fling } from './list-fling';
import type { SignedIn } from './slow-page';

const NEWS = 100;
const POSTS = 500;
const MACHINES = 500;
const SHOP = '田保姆农事服务站';
const SHOP_GOODS = 300;
const LAST_TITLE = '最后一台';

/** Flings the news of a home once all of its rows are there. Gives the share of long frames. */
export async function flingNews(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const { articles, nextId } = sandbox.world;
  while (articles.length < NEWS) articles.push({ ...articles[0], id: nextId('articles') });
  articles.length = NEWS;
  return flingTab(browser, sandbox, storageState, '资讯');
}

/** Flings the circle once all of its posts are there. Gives the share of long frames. */
export async function flingPosts(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const { posts, nextId } = sandbox.world;
  const count = posts.length;
  for (let place = count; place < POSTS; place++) {
    posts.push({ ...posts[place % count], id: nextId('posts') });
  }
  return flingTab(browser, sandbox, storageState, '用户圈');
}

async function flingTab(
  browser: Browser,
  sandbox: Sandbox,
  storageState: SignedIn,
  tab: '资讯' | '用户圈',
) {
  const page = await browser.newPage({ ...FLING_SCREEN, storageState });
  await page.goto(sandbox.urls.app);
  await skipSplash(page);
  await page.getByRole('tab', { name: tab }).click();
  const longFrames = await flingAll(browser, page, '没有更多了');
  await page.close();
  return longFrames;
}

/** Flings the new machines of the mall. Gives the most cards that were mounted at a time, too. */
export async function flingMachines(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const { goods, nextId } = sandbox.world;
  const machines = goods.filter(({ kind }) => kind === 'drone');
  for (let place = machines.length; place < MACHINES; place++) {
    goods.push({ ...machines[place % machines.length], id: nextId('goods') });
  }
  const page = await browser.newPage({ ...FLING_SCREEN, storageState });
  await page.goto(`${sandbox.urls.app}/mall/product-list`);
  await skipSplash(page);
  const cards = await page.evaluateHandle(countRows, '[aria-label^="查看"]');
  const longFrames = await flingAll(browser, page, '已展示全部机型');
  const { most: cardsMounted } = await cards.jsonValue();
  await page.close();
  return { cardsMounted, longFrames };
}

/** Flings the first tab of a shop that has three. Gives the share of long frames. */
export async function flingShop(browser: Browser, sandbox: Sandbox, storageState: SignedIn) {
  const { goods, nextId } = sandbox.world;
  const shelf = goods.filter(({ kind, store }) => kind === 'second_hand' && store.name === SHOP);
  for (let place = shelf.length; place < SHOP_GOODS; place++) {
    goods.push({ ...shelf[place % shelf.length], id: nextId('goods') });
  }
  goods[goods.length - 1].title = LAST_TITLE;
  const page = await browser.newPage({ ...FLING_SCREEN, storageState });
  await page.goto(`${sandbox.urls.app}/mall/store-detail?storeId=${shelf[0].store.id}`);
  await skipSplash(page);
  const longFrames = await flingAll(browser, page, LAST_TITLE);
  await page.close();
  return longFrames;
}

/** Loads the rows down to the end, and flings through all of them. */
async function flingAll(browser: Browser, page: Page, endText: string) {
  const end = page.getByText(endText);
  await page.mouse.move(180, 400);
  while (!(await end.isVisible())) {
    await page.mouse.wheel(0, 2000);
    await page.waitForTimeout(300);
  }
  await page.mouse.wheel(0, -1_000_000);
  await page.waitForTimeout(1000);
  return fling(browser, page, () => end.evaluate(waitUntilSeen));
}

const waitUntilSeen = (element: Element) =>
  new Promise<void>((seen) => {
    const observer = new IntersectionObserver(([{ isIntersecting }]) => {
      if (isIntersecting) seen();
    });
    observer.observe(element);
  });
