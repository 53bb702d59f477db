/*
 * Checks that the roles of pilot and user share a login but have sessions of their own. Ending the
 * user's session must lead to the login page, while the pilot's role still opens from there
 * without a new login. The second test guards the switch of roles against a press meant for the
 * splash.
 */
import { expect, test } from './app';
import { comeBack, skipSplash, startLoggedIn } from './steps';

// So short that every return to the window renews it.
test.use({ accessTokenSeconds: 240 });

test('one login serves both roles, and an expired session ends only its own', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'pilot');
  await page.getByRole('button', { name: '用户版' }).click();
  await expect(page).toHaveURL('/user');
  await expect(page.getByRole('tab', { name: '用户圈' })).toBeVisible();

  sandbox.world.sessions.endAll(sandbox.world.ready.pilot, 'user');
  await comeBack(page);
  await expect(page).toHaveURL('/login');
  await expect(page.getByRole('button', { name: '我是用户' })).toBeVisible();

  // A typed address must lead to the login page too, as the session stays ended.
  await page.goto('/user');
  await expect(page).toHaveURL('/login');
  await skipSplash(page);
  await page.getByRole('button', { name: '我是飞手' }).click();
  await expect(page.getByRole('tab', { name: '飞手圈' })).toBeVisible();
});

test('a late second press on the splash does not switch the role', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'pilot');
  await page.reload();
  const skip = page.getByRole('button', { name: /^跳过/ });
  await skip.click({ position: { x: 20, y: 10 } });
  // Looks at every frame: an assertion would notice only after the time in which a press is late.
  await page.waitForFunction(() => !document.body.textContent?.includes('跳过'));
  const { width } = page.viewportSize() ?? { width: 0 };
  await page.mouse.click(width - 50, 24);
  // The address is right already, so a check without this pause would pass before a wrong switch
  // could show.
  await page.waitForTimeout(600);
  await expect(page).toHaveURL('/pilot');
  await page.getByRole('button', { name: '用户版' }).click();
  await expect(page).toHaveURL('/user');
});
