/*
 * Checks a picture preview by touch, then by mouse and keyboard. Both tests act on the screen and
 * measure the result through findPicture, which reads the box of the picture in the middle, while
 * the counter tells which picture is shown. The steps build on each other: each gesture starts
 * from the zoom and place that the one before has left, so moving one changes the numbers after
 * it.
 */
import type { Page } from '@playwright/test';
import { expect, piecesTest as test } from './app';
import { createFingers, type Point } from './fingers';
import { drag } from './steps';

// Playwright's tap() throws in a context without touch.
test.use({ hasTouch: true });

test('a picture opens in its set, is zoomed where the fingers are, dragged and saved', async ({
  page,
}) => {
  await page.goto('/preview');
  const fingers = await createFingers(page);
  const preview = page.getByRole('dialog', { name: '图片预览' });
  const width = async () => (await findPicture(page)).width;
  /** The place in the picture under a point of the screen, in hundredths of its sides. */
  const placeUnder = async ([x, y]: Point) => {
    const { left, top, width, height } = await findPicture(page);
    // With left at 0 and a width of 375, an x of 250 gives 66.67, rounded to 67. Whole hundredths
    // let the comparisons pass over fractions of a pixel.
    return [(100 * (x - left)) / width, (100 * (y - top)) / height].map(Math.round);
  };

  await page.getByRole('button', { name: '头像', exact: true }).tap();
  await expect(preview.getByText('6 / 9')).toBeVisible();
  await fingers.move([[300, 400]], [[80, 400]]);
  await expect(preview.getByText('7 / 9')).toBeVisible();
  await fingers.move([[80, 400]], [[300, 400]]);
  await expect(preview.getByText('6 / 9')).toBeVisible();
  // The counter may change while the picture still slides, and the next measurement needs it at
  // rest.
  await expect.poll(async () => (await findPicture(page)).left).toBeCloseTo(0);

  // A double tap brings its place closer, and the picture's edges stop at the screen's.
  const tapped: Point = [250, 420];
  // Zooming 2.5 times about x = 250 moves the left edge from 0 to 250 - 2.5 × 250 = -375. The
  // point then lies 625 of 937.5 across, which is 67 hundredths as before.
  const place = await placeUnder(tapped);
  await fingers.tap(tapped);
  await fingers.tap(tapped);
  await expect.poll(width).toBeCloseTo(375 * 2.5);
  expect(await placeUnder(tapped)).toEqual(place);
  // One drag of 280 would leave the left edge at -95. The second one would carry it past the
  // screen's edge, where it has to stop at 0 and not turn the page.
  await fingers.move([[60, 400]], [[340, 420]]);
  await fingers.move([[60, 400]], [[340, 420]]);
  await expect.poll(async () => (await findPicture(page)).left).toBeCloseTo(0);
  await fingers.tap(tapped);
  // A single tap counts once no second one has followed, and leaves a zoomed picture open.
  await page.waitForTimeout(400);
  await expect(preview.getByText('6 / 9')).toBeVisible();
  await fingers.tap(tapped);
  await fingers.tap(tapped);
  await expect.poll(width).toBeCloseTo(375);

  // The picture sticks to the fingers of a pinch, which wander here.
  const [from, to] = [
    [100, 350],
    [160, 380],
  ] satisfies Point[];
  // Measured under the middle of the two fingers before they touch, to be found again under their
  // middle after the move.
  const pinched = await placeUnder(from);
  // The fingers go from 60 apart to 180 apart, which makes the picture three times as wide. They
  // stay down so that the place is read during the pinch, before letting go can shift anything.
  await fingers.move(spread(from, 30), spread(to, 90), { lift: false });
  expect(await placeUnder(to)).toEqual(pinched);
  await fingers.lift();
  await expect.poll(width).toBeCloseTo(375 * 3);
  // Closing from 200 apart to 40 would shrink 1125 to 225, but the picture settles at the screen's
  // width of 375.
  await fingers.move(spread([180, 400], 100), spread([180, 400], 20));
  await expect.poll(width).toBeCloseTo(375);

  await fingers.tap([180, 400], 700);
  // The wait begins before the tap, as a download that starts at once would otherwise be missed.
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: '保存' }).tap();
  expect((await download).suggestedFilename()).toMatch(/^preview_\d+\.jpg$/);
  await page.getByRole('dialog', { name: '成功' }).getByRole('button').tap();

  await fingers.move([[300, 400]], [[80, 400]]);
  await expect(preview.getByText('7 / 9')).toBeVisible();
  // At its plain size the picture closes on a single tap, unlike the zoomed one above.
  await fingers.tap([180, 400]);
  await expect(preview).toBeHidden();
});

test('a mouse turns the pages, zooms and drags, and the keyboard closes', async ({ page }) => {
  await page.goto('/preview');
  const preview = page.getByRole('dialog', { name: '图片预览' });

  // The second press lands on the preview, which must stay.
  await page.getByRole('button', { name: '横图' }).dblclick();
  // Gives the second press time to close the preview, if it were going to, before the drags begin.
  await page.waitForTimeout(500);
  await drag(page, [300, 400], [80, 400]);
  await expect(preview.getByText('2 / 9')).toBeVisible();
  await drag(page, [80, 400], [300, 400]);
  await expect(preview.getByText('1 / 9')).toBeVisible();
  await expect.poll(async () => (await findPicture(page)).left).toBeCloseTo(0);

  // A pinch on a trackpad.
  await page.mouse.move(60, 400);
  await page.keyboard.down('Control');
  // Browsers report a trackpad pinch as wheel turns with Control held. Many small turns stand for
  // one pinch, 100 units in all.
  for (let turn = 0; turn < 20; turn++) await page.mouse.wheel(0, -5);
  await page.keyboard.up('Control');
  await expect.poll(async () => (await findPicture(page)).width).toBeGreaterThan(900);
  await drag(page, [60, 400], [340, 400]);
  await expect.poll(async () => (await findPicture(page)).left).toBeCloseTo(0);
  // Dragging a zoomed picture moves it and leaves the page as it is, though the same movement
  // turns pages at plain size.
  await expect(preview.getByText('1 / 9')).toBeVisible();
  await page.mouse.dblclick(200, 400);
  await expect.poll(async () => (await findPicture(page)).width).toBeCloseTo(375);
  // Mouse drags and double clicks are what mark text on an ordinary page, so the selection is read
  // after all of them.
  expect(await page.evaluate(() => String(getSelection()))).toBe('');

  await page.keyboard.press('Escape');
  await expect(preview).toBeHidden();
});

/** The picture in the middle of the screen. */
function findPicture(page: Page) {
  return page.getByRole('img', { name: '预览图片' }).evaluateAll((pictures) => {
    const boxes = pictures.map((picture) => picture.getBoundingClientRect());
    const middle = innerWidth / 2;
    // More than one picture can be in the document, so the one that spans the middle counts. Both
    // comparisons are strict: a picture whose edge lies exactly on the middle is not found.
    const box = boxes.find(({ left, right }) => left < middle && right > middle);
    if (!box) throw new Error('No picture is in the middle');
    // The numbers are copied into a plain object because the result has to travel from the browser
    // to the test.
    return { left: box.left, top: box.top, width: box.width, height: box.height };
  });
}

/**
 * Two fingers on a level, each the given distance from the middle: [100, 350] with 30 gives [70,
 * 350] and [130, 350], so they are 60 apart.
 */
const spread = ([x, y]: Point, distance: number): Point[] => [
  [x - distance, y],
  [x + distance, y],
];
