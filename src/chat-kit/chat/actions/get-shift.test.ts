/*
 * Checks `getShift` with bubbles inside, above and below the window.
 */
import { getShift } from './get-shift';

const phone = { panelHeight: 136, windowHeight: 812 };

// 616 + 50 + 10 + 136 is exactly 812, so nothing moves; one further down gives 813, and 812 - 813
// - 80 = -81.
test.each([
  ['in the middle', { y: 300, height: 50 }, 0],
  ['whose panel just fits', { y: 616, height: 50 }, 0],
  ['whose panel would leave the window', { y: 617, height: 50 }, -81],
  ['that begins above the window', { y: -40, height: 200 }, 120],
  ['that would push its panel out on the way down', { y: -100, height: 700 }, -14],
  ['that is taller than the window', { y: -1600, height: 3340 }, -1154],
])('a bubble %s', (_, bubble, shift) => {
  expect(getShift({ ...phone, ...bubble })).toBe(shift);
});
