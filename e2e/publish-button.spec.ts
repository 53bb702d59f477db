/*
 * Drags the publish button by touch and checks that it keeps to the window, that a tap there still
 * works, and that going back returns to the circle.
 */
import { expect, test } from './app';
import { createFingers, type Point } from './fingers';
import { startLoggedIn } from './steps';

test.use({ hasTouch: true });

test('a finger drags the publish button into a corner, and taps it there', async ({
  page,
  sandbox,
}) => {
  await startLoggedIn(page, sandbox, 'user');
  await page.getByRole('tab', { name: '用户圈' }).click();
  const button = page.getByRole('button', { name: '发布动态' });
  const fingers = await createFingers(page);
  const findMiddle = async (): Promise<Point> => {
    const box = await button.boundingBox();
    return [(box?.x ?? 0) + 28, (box?.y ?? 0) + 28];
  };

  await fingers.move([await findMiddle()], [[0, 0]], { heldMs: 200 });
  // The finger goes to 0, 0, but the box must stop with its corner at 14, 14: 14 + 28 = 42.
  await expect.poll(findMiddle).toEqual([42, 42]);

  await fingers.tap([42, 42]);
  await expect(page).toHaveURL('/publish');
  // The next page has no way back of its own.
  await page.goBack();
  await expect(page).toHaveURL('/user/circle');
});
