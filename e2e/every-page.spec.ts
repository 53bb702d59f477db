/*
 * Visits the pages of the app as each role and has axe search them for accessibility faults. The
 * paths come from the names of the route files, so a new page joins by itself; chooseParams picks
 * fitting values from the sandbox's world, and fillIn turns path and values into an address. The
 * loop then changes the address inside one loaded app, waits for rest, makes sure that the page
 * has something to show, and collects its faults.
 */
import { readdirSync } from 'node:fs';
import { AxeBuilder } from '@axe-core/playwright';
import type { Page, Request } from '@playwright/test';
import type { Sandbox } from '../sandbox/server';
import { COURSES } from '../sandbox/world/exam/courses';
import type { Goods } from '../sandbox/world/goods/goods';
import type { Role } from '../sandbox/world/people';
import type { RouteParams } from '../src/core/navigation/route-params';
import { CAAC_FEATURES } from '../src/features/exam/caac-features';
import { expect, IN_HEFEI, test } from './app';
import { logIn, skipSplash, startLoggedIn } from './steps';

test.use(IN_HEFEI);

/** Of all route files but the root's, which leads on. */
const PATHS = readdirSync('src/routes', { recursive: true, encoding: 'utf8' })
  .filter((file) => /^(?!index|.*_layout).*\.tsx$/.test(file))
  .map((file) => `/${file}`.replace(/\/\([^)]+\)|(\/index)?\.tsx$/g, ''));

/** What a page says whose parameters are missing below or name nothing. */
const NOTHING_TO_SHOW = /(?<!页面)不存在|缺少|无效|失败|未找到|什么都没有/;

// The other role is needed twice: to be logged in first, and to leave out the paths that begin
// with its name.
for (const [role, otherRole] of [
  ['user', 'pilot'],
  ['pilot', 'user'],
] as const) {
  test(`axe finds no fault on any page of a ${role}`, async ({ page, sandbox }) => {
    // Some pages below no role's path still ask for one role's login.
    await startLoggedIn(page, sandbox, otherRole);
    await page.goto('/login');
    await skipSplash(page);
    await logIn(page, sandbox, role);
    // Listens from before the first change of address, so that no call of the first page is
    // missed.
    const rest = watchRest(page);
    const params: Record<string, object | undefined> = chooseParams(sandbox, role);
    // Wrapping and flattening treats one object, a list and nothing alike: a list gives an address
    // for each entry, and a path without parameters still gives one.
    const addresses = PATHS.filter((path) => !path.startsWith(`/${otherRole}`)).flatMap((path) =>
      [params[path]].flat().map((one) => fillIn(path, one)),
    );

    for (const address of addresses) {
      // As the browser's own buttons do: a new start for each would take minutes.
      await page.evaluate((address) => {
        // pushState alone raises no event, so the popstate that a router listens for is sent by
        // hand.
        history.pushState(null, '', address);
        dispatchEvent(new PopStateEvent('popstate'));
      }, address);
      await rest();
      // A page that leads on to another one would otherwise be examined in place of the one meant.
      await expect(page).toHaveURL(address);
      const notice = page.getByText(NOTHING_TO_SHOW).filter({ visible: true });
      await expect(notice, `${address} may need parameters: see chooseParams`).toHaveCount(0);
      // Soft, so that the faults of one page don't keep the rest from being examined. The check
      // for a notice above ends the test at once, as a page with nothing to show proves nothing.
      expect.soft(await findFaults(page), address).toEqual([]);
    }
  });
}

function chooseParams({ urls, world }: Sandbox, role: Role) {
  const { articles, brands, droneOrders, exams, goods, mallOrders, pilots, posts, ready } = world;
  // Takes the first match, here and below. If the world has none, reading its id throws while the
  // parameters are built, before any page of the loop is opened. This order belongs to both ready
  // people, so either role can open it.
  const [order] = droneOrders.filter(
    ({ status, user, acceptance }) =>
      status === 'progress' && user === ready.user && acceptance?.pilot === ready.pilot,
  );
  const [mallOrder] = mallOrders.filter(({ buyer }) => buyer === ready[role]);
  const [openOrder] = droneOrders.filter(({ status }) => status === 'pending');
  // The course must have been bought by this role and its voucher not yet redeemed.
  const [course] = mallOrders.filter(
    ({ buyer, voucher }) => buyer === ready[role] && voucher && !voucher.redeemedAt,
  );
  const [post] = posts.filter(({ mediaType }) => mediaType === 1);
  const [video] = posts.filter(({ mediaType }) => mediaType === 2);
  // The empty place skips the first key, so the second pilot is taken.
  const [, { id, nickname }] = pilots.keys();
  const [machine] = goods.filter(({ kind }) => kind === 'drone');
  const [part] = goods.filter(({ kind }) => kind === 'spare_part');
  const [offeredCourse] = goods.filter(({ kind }) => kind === 'school');
  const [farmGoods] = goods.filter(({ kind }) => kind === 'agricultural');
  const [repair] = goods.filter(({ kind }) => kind === 'repair');
  const [chapter] = COURSES;
  // One set of ids for all features: each address carries the three of them next to its feature.
  const caacIds = {
    chapterId: String(chapter.id),
    examId: String(exams.failedOf(ready[role])[0].examId),
    videoId: String(chapter.videos[0].id),
  };
  // Route parameters are text, so the numeric ids are converted.
  const toItem = (item: Goods) => ({
    itemId: String(item.id),
    itemType: item.kind,
    merchantId: String(item.store.id),
  });
  // Several for a path that has several pages.
  const params: { [Path in keyof RouteParams]?: RouteParams[Path] | RouteParams[Path][] } = {
    '/caac/[feature]': Object.keys(CAAC_FEATURES).map((feature) => ({ ...caacIds, feature })),
    '/chat-demo': { conversationID: `C2C${id}` },
    '/circle/farm-product-buy': { productId: String(farmGoods.id) },
    '/circle/farm-res-product': toItem(farmGoods),
    '/circle/farm-res-profile': { shopId: String(farmGoods.store.id) },
    '/circle/maintain-profile': { shopId: String(repair.store.id) },
    '/circle/post-detail': { postId: String(post.id) },
    '/circle/school-course': toItem(offeredCourse),
    '/circle/school-profile': { shopId: String(offeredCourse.store.id) },
    '/circle/school-course-pay': { productId: String(offeredCourse.id) },
    '/circle/video-detail': { postId: String(video.id) },
    '/image-detail': { url: encodeURIComponent(`${urls.app}/splash.svg`) },
    '/login/sms': { role },
    '/mall/brand-detail': { brandId: String(brands[0].id) },
    '/mall/order-confirm': { productId: String(part.id), productType: 'spare_part' },
    '/mall/order-detail': { orderId: String(mallOrder.id) },
    '/mall/product-detail': { productId: String(machine.id) },
    '/mall/spare-part-detail': { productId: String(part.id) },
    '/mall/store-detail': { storeId: String(repair.store.id) },
    '/mall/store-item-detail': toItem(repair),
    '/news/[id]': { id: String(articles[0].id) },
    '/profile/content-report': { targetUserId: String(id), nickname },
    '/profile/intro': { id: String(id) },
    '/profile/order-detail': { orderId: String(order.id) },
    '/profile/pending-order-detail': { orderId: String(openOrder.id) },
    '/profile/school-order-detail': { orderId: String(course.id) },
    '/webview': { url: encodeURIComponent(urls.site) },
  };
  return params;
}

/**
 * Values named in the path go there, the others into the query: '/news/[id]' with id 5 gives
 * '/news/5', and '/login/sms' with role user gives '/login/sms?role=user'. Values that were
 * encoded beforehand are encoded once more in the query, so a page that reads it gets them still
 * encoded once.
 */
function fillIn(path: string, params: object = {}) {
  const query = new URLSearchParams(Object.entries(params));
  const filled = path.replace(/\[(\w+)\]/, (_, name) => {
    const value = query.get(name) ?? '';
    // Taken out once used, or the value would appear a second time in the query.
    query.delete(name);
    return value;
  });
  // Without values left there must be no lone question mark, since the address is compared with
  // the page's afterwards.
  return query.size ? `${filled}?${query}` : filled;
}

/** Gives what waits until the page has drawn and nothing more is on its way. */
function watchRest(page: Page) {
  const calls = new Set<Request>();
  // Only calls for data count. Images, scripts and the like don't hold up the rest.
  page.on('request', (call) => /fetch|xhr/.test(call.resourceType()) && calls.add(call));
  page.on('response', (answer) => calls.delete(answer.request()));
  page.on('requestfailed', (call) => calls.delete(call));
  // One with a value tells how far somebody has come.
  const spinners = page
    .locator('[role=progressbar]:not([aria-valuenow])')
    .filter({ visible: true });
  return () =>
    expect(async () => {
      // Gives the page time to draw and to start its calls before they are counted. The timeout
      // keeps a busy page from waiting for an idle moment that doesn't come.
      await page.evaluate(() => new Promise((done) => requestIdleCallback(done, { timeout: 100 })));
      // Fails while a call or spinner is left, and toPass then tries both steps again after 50
      // milliseconds.
      expect(calls.size + (await spinners.count())).toBe(0);
    }).toPass({ intervals: [50] });
}

async function findFaults(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    // Else it opens a page of its own for each result.
    .setLegacyMode()
    // The given colours decide the contrasts.
    .options({ iframes: false, rules: { 'color-contrast': { enabled: false } } })
    .analyze();
  // One line for each element rather than each rule, so that a failed comparison with the empty
  // list names every place.
  return violations.flatMap(({ help, nodes }) =>
    nodes.map(({ html, target }) => {
      // Class and style attributes would bury the part of the element that tells which one it is.
      const element = html.replace(/ (class|style)="[^"]*"/g, '');
      return `${help}: ${element} at ${target}`;
    }),
  );
}
