/*
 * Breaks the loading of script files on purpose and checks how the app recovers. One test keeps a
 * file missing until the page is loaded afresh, the other loses a file once and has it asked for
 * again. The routes are set before the first visit, so that they catch the first requests.
 */
import { expect, test } from './app';
import { agree, press, skipSplash } from './steps';

// The browser logs each failed request as an error, and here failures are intended.
test.use({ expectedErrors: /Failed to load resource/ });

test('a screen whose file is gone stays with a message offline, and comes with the newest build', async ({
  context,
  page,
}) => {
  let isNewestBuild = false;
  await page.route('**/__common-*.js', (route) =>
    isNewestBuild ? route.continue() : route.fulfill({ status: 404 }),
  );
  await page.goto('/image-detail');
  await agree(page);
  const message = page.getByText('页面加载失败，请检查网络后重试');
  await expect(message).toBeVisible();

  await context.setOffline(true);
  await press(page, '重试');
  await expect(message).toBeVisible();

  await context.setOffline(false);
  page.on('request', (request) => {
    // Once a navigation is seen the flag stays true, so the file comes back for a page that has
    // reloaded, not for a mere second request.
    isNewestBuild ||= request.isNavigationRequest();
  });
  await press(page, '重试');
  await skipSplash(page);
  await expect(page.getByText('图片链接无效')).toBeVisible();
});

test('a file that is lost on the way is asked for again, and keeps no other one back', async ({
  page,
}) => {
  let tries = 0;
  await page.route('**/home-*.js', (route) => route.abort());
  await page.route('**/profile-*.js', (route) => {
    tries += 1;
    return tries === 1 ? route.abort() : route.continue();
  });
  // An aborted request has no response, so what arrives here is the second try.
  const arrival = page.waitForResponse('**/profile-*.js');
  await page.goto('/');
  expect((await arrival).ok()).toBe(true);
});
