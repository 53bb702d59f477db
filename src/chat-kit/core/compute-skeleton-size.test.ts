/*
 * Checks the box at each kind of bound, for small pictures and where a size is missing.
 */
import { computeSkeletonSize } from './compute-skeleton-size';

test.each([
  ['a wide picture', [1000, 500, 200, 200], { width: 200, height: 100 }],
  ['a high one', [500, 1000, 200, 200], { width: 100, height: 200 }],
  ['one that only the lower bound holds back', [300, 150, 400, 75], { width: 150, height: 75 }],
  ['a small one', [30, 20, 200, 200], { width: 30, height: 20 }],
  ['no size', [0, 0, 200, 60], { width: 60, height: 60 }],
  ['half a size', [500, 0, 200, 200], { width: 200, height: 200 }],
] as const)('%s', (_name, [width, height, maxWidth, maxHeight], box) => {
  // 300 by 150 within 400 by 75 scales by min(1, 1.33, 0.5), giving 150 by 75.
  expect(computeSkeletonSize(width, height, maxWidth, maxHeight)).toEqual(box);
});
