/*
 * Checks that the position of a logged-in pilot reaches the sandbox after a reload, polling until
 * it has arrived, to within 0.00005 degrees.
 */
import { expect, IN_HEFEI, test } from './app';
import { startLoggedIn } from './steps';

test.use(IN_HEFEI);

test('a pilot who has the app open is known where they are', async ({ page, sandbox }) => {
  await startLoggedIn(page, sandbox, 'pilot');
  await page.reload();
  const { pilots, ready } = sandbox.world;
  // Where Chinese maps have the place.
  const position = { lon: expect.closeTo(117.2255, 4), lat: expect.closeTo(31.818, 4) };
  await expect.poll(() => pilots.get(ready.pilot)?.position).toEqual(position);
});
