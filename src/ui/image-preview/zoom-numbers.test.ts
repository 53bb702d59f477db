/*
 * Checks the arithmetic of poses with plain numbers, without gestures or drawing. Points and
 * offsets are counted from the middle of the page, so a touch at the left edge of SCREEN has x =
 * -200.
 */
import {
  fitInside,
  getPinchedPose,
  getSettledPose,
  keepInBounds,
  type Pose,
  REST,
  scaleAbout,
} from './zoom-numbers';

const SCREEN = { width: 400, height: 800 };
/**
 * As wide as SCREEN but lower: it can move sideways as soon as it is zoomed, but up and down only
 * above scale 8.
 */
const WIDE = { width: 400, height: 100 };

/** Without the remainders of a division, and without the other zero. */
const rounded = ({ scale, x, y }: Pose) => [scale, Math.round(x) + 0, Math.round(y) + 0];

test.each([
  ['a large wide one', { width: 1600, height: 400 }, { width: 400, height: 100 }],
  ['a small one', { width: 10, height: 40 }, { width: 200, height: 800 }],
  ['one without a size', { width: 0, height: 40 }, SCREEN],
])('%s is fitted into the page', (_name, size, fitted) => {
  expect(fitInside(size, SCREEN)).toEqual(fitted);
});

test('what lies under the fingers stays there while they spread, wander and go past the end', () => {
  const start = { scale: 2, x: 30, y: -50 };
  const from = { x: 100, y: 40 };
  const to = { x: 60, y: 90 };
  // From scale 2, the factor 0.5 gives 1, while 9 would give 18 and is held at 5.4.
  for (const factor of [1, 0.5, 1.4, 9]) {
    const { scale, x, y } = getPinchedPose(start, factor, from, to);
    expect(scale).toBe(Math.min(5.4, 2 * factor));
    // The spot of the picture under the fingers, in its own units: (100 - 30) / 2 = 35 before and
    // after.
    expect((to.x - x) / scale).toBeCloseTo((from.x - start.x) / start.scale);
    expect((to.y - y) / scale).toBeCloseTo((from.y - start.y) / start.scale);
  }
  expect(getPinchedPose(REST, 0.1, from, from).scale).toBe(0.85);
});

test('a double tap at the left edge of a wide picture leaves no gap beside it', () => {
  const wanted = scaleAbout(REST, 2.5, { x: -200, y: 20 });
  // x = -200 + 200 * 2.5 = 300 and y = 20 - 20 * 2.5 = -30.
  expect(rounded(wanted)).toEqual([2.5, 300, -30]);
  // The bound is (400 * 2.5 - 400) / 2 = 300 sideways, and 0 upwards because 250 is less than 800.
  expect(rounded(keepInBounds({ ...wanted, x: 301 }, WIDE, SCREEN))).toEqual([2.5, 300, 0]);
});

test.each([
  ['too small', { scale: 0.9, x: 40, y: 5 }, [1, 0, 0]],
  ['hardly zoomed', { scale: 1.01, x: 40, y: 5 }, [1, 0, 0]],
  ['too large', { scale: 5.4, x: 54, y: 0 }, [5, 50, 0]],
  ['past its edge', { scale: 2, x: -900, y: 30 }, [2, -200, 0]],
])('a pinch that leaves the picture %s settles', (_name, released, settled) => {
  // Going from 5.4 back to 5 shrinks the offset with it: 54 * 5 / 5.4 = 50.
  expect(rounded(getSettledPose(released, WIDE, SCREEN))).toEqual(settled);
});
