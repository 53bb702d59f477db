/*
 * Drives the pull steps by hand, without a gesture or a view: each test calls them in the order of
 * a touch and reads the motion values or the mocked script functions. The values come from the
 * real hook, so the tests can also set a scroll offset or a running refresh.
 */
import { renderHook } from '@testing-library/react';
import { hapticTick } from '@/platform/haptics';
import { PULL_SIZES, type RefreshDensity } from './pull-sizes';
import { createPullSteps } from './pull-steps';
import { usePullValues } from './pull-values';

jest.mock('@/platform/haptics');
afterEach(() => jest.clearAllMocks());

const START = { x: 100, y: 300 };

function setUp(density: RefreshDensity = 'regular') {
  const values = renderHook(usePullValues).result.current;
  const script = { showArmed: jest.fn(), beginRefresh: jest.fn() };
  return { values, script, steps: createPullSteps(values, PULL_SIZES[density], script) };
}

// Down must exceed 1.05 times sideways: for 100 sideways the limit is 105, so 106 pulls and 104
// leaves.
test.each([
  ['less than the activation distance', 5, -5, 'wait'],
  ['down by just that distance', 0, 6, 'pull'],
  ['down, hardly steeper than sideways', 100, 106, 'pull'],
  ['sideways as much as down', 100, 104, 'leave'],
  ['sideways', 7, 0, 'leave'],
  ['up', 0, -7, 'leave'],
])('a finger that moves %s', (_name, x, y, decision) => {
  const { steps } = setUp();
  expect(steps.touchDown(START)).toBe(true);
  expect(steps.touchMove({ x: START.x + x, y: START.y + y })).toBe(decision);
});

test('only content at its top can be pulled, and only when no refresh runs', () => {
  const { steps, values } = setUp();
  values.scrollY.value = 2;
  expect(steps.touchDown(START)).toBe(true);
  values.scrollY.value = 3;
  expect(steps.touchDown(START)).toBe(false);
  values.scrollY.value = 0;
  values.refreshActive.value = true;
  expect(steps.touchDown(START)).toBe(false);
});

// A way equal to the resistance distance gives 1 - 1/e of the greatest pull: 96 * 0.632 = 60.7,
// and 78 * 0.632 = 49.3 for compact.
test.each<[RefreshDensity, number, number]>([
  ['regular', -50, 0],
  ['regular', 110, 60.7],
  ['regular', 300, 89.7],
  ['regular', 99_999, 96],
  ['compact', 96, 49.3],
])('%s content resists the finger: a way of %d pulls it %d', (density, way, pull) => {
  const { steps, values } = setUp(density);
  steps.touchDown(START);
  steps.start(0);
  steps.update(way);
  expect(values.pullDistance.value).toBeCloseTo(pull, 1);
});

// A way of 101 pulls 57.7 and one of 102 pulls 58.02, on either side of the trigger at 58. The
// first `false` comes from `start`.
test('a pull arms at the trigger as often as it crosses it, and ticks once', async () => {
  const { steps, script } = setUp();
  steps.touchDown(START);
  steps.start(0);
  for (const way of [101, 102, 140, 101, 102]) steps.update(way);
  // Calls to the script arrive later than the step that makes them.
  await null;
  expect(script.showArmed.mock.calls.flat()).toEqual([false, true, false, true]);
  expect(hapticTick).toHaveBeenCalledTimes(1);

  steps.end();
  steps.finish(true);
  // A second end finds the refresh active and must not begin another.
  steps.end();
  await null;
  expect(script.beginRefresh).toHaveBeenCalledTimes(1);
});

test('content that is caught on its way back moves on from where it is', () => {
  const { steps, values } = setUp();
  steps.touchDown(START);
  steps.start(0);
  steps.update(80);
  steps.end();
  steps.finish(true);
  const caughtAt = values.pullDistance.value;
  steps.touchDown(START);
  // The travel starts at 500 to show that its difference counts, not its size.
  steps.start(500);
  steps.update(500);
  expect(values.pullDistance.value).toBeCloseTo(caughtAt);
});
