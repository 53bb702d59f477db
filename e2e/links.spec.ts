/*
 * Opens the app by links from outside: a deep link, a share text on the clipboard and a path that
 * leads nowhere. The first two tests need a login before the link comes, while the last goes
 * without one and so ends at the login page.
 */
import { expect, test } from './app';
import { agree, comeBackWithLink, skipSplash, startLoggedIn } from './steps';

// Without these the page could neither receive the copied text nor read it back.
test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('an app link opens its page, and one that is not allowed leads home', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');

  // Of the three parameters, page becomes the path and from is kept, while secret must not reach
  // the new address.
  await page.goto('/deeplink?page=%2Fuser%2Fmall&from=sms&secret=1');
  await expect(page).toHaveURL('/user/mall?from=sms');
  await skipSplash(page);
  await expect(page.getByRole('tab', { name: '商城' })).toHaveAttribute('aria-selected', 'true');

  await page.goto('/deeplink?page=%2Fsettings');
  await expect(page).toHaveURL('/user');
});

test('a copied share text asks before it opens its page', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'user');
  // The text is passed as an argument because the inner function runs in the browser, where the
  // test's variables don't exist.
  const copy = (text: string) => page.evaluate((it) => navigator.clipboard.writeText(it), text);

  await copy(`【禾翼云途】好店推荐 ${sandbox.urls.site}/store/1873920456132732832`);
  await comeBackWithLink(page);
  await expect(page.getByText('店铺链接')).toBeVisible();
  await page.getByRole('button', { name: '取消' }).click();
  await expect(page.getByText('店铺链接')).toBeHidden();
  await expect(page).toHaveURL('/user');

  // Nothing is copied again here: the text that was turned down a moment ago has to raise the
  // question a second time.
  await comeBackWithLink(page);
  await page.getByRole('button', { name: '跳转' }).click();
  await expect(page).toHaveURL('/mall/store-detail?storeId=1873920456132732832');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('');
});

test('a path without a screen shows a way home', async ({ page }) => {
  await page.goto('/no/such/page');
  await agree(page);
  await page.getByRole('button', { name: '返回首页' }).click();
  await expect(page).toHaveURL('/login');
});
