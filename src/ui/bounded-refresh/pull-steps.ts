/*
 * Turns a touch into a pull distance and decides on release whether to refresh. `touchDown` notes
 * the start and whether a pull is allowed, `touchMove` tells a pull from a scroll, `start` and
 * `update` move the content, and `end` and `finish` settle it. The steps are worklets that share
 * their state through `PullValues`, and they reach the script thread through `callScript`.
 */
import { hapticTick } from '@/platform/haptics';
import { callScript, springTo, stopMotion } from '@/platform/motion';
import type { PullSteps } from '@/platform/pull-gesture';
import type { PullSizes } from './pull-sizes';
import type { PullValues } from './pull-values';

/** Largest scroll offset at which a pull may begin. */
export const TOP_EPSILON = 2;
/** Way of the finger before it is told whether it pulls. */
const ACTIVATION_DISTANCE = 6;
/** So much more down than sideways. */
const DIRECTION_RATIO = 1.05;

/**
 * Clamped, so the content stops at its target and the distance doesn't swing below 0.
 */
export const RELEASE_SPRING = {
  damping: 19,
  mass: 0.72,
  stiffness: 230,
  overshootClamping: true,
} as const;

/** What the steps ask of the script thread. */
interface PullScript {
  showArmed: (armed: boolean) => void;
  beginRefresh: () => void;
}

export function createPullSteps(
  values: PullValues,
  sizes: PullSizes,
  { showArmed, beginRefresh }: PullScript,
): PullSteps {
  const { pullDistance, scrollY, refreshActive, gestureCanPull, armed, hapticTriggered } = values;
  const { gestureStartX, gestureStartY, pullStart } = values;
  const { maxPullDistance, triggerDistance, holdDistance, resistanceDistance } = sizes;

  function letGo() {
    'worklet';
    armed.value = false;
    springTo(pullDistance, 0, RELEASE_SPRING);
    callScript(showArmed, false);
  }

  return {
    touchDown({ x, y }) {
      'worklet';
      // A negative offset, as in a bounce at the top, counts as the top too.
      gestureCanPull.value = !refreshActive.value && scrollY.value <= TOP_EPSILON;
      gestureStartX.value = x;
      gestureStartY.value = y;
      return gestureCanPull.value;
    },

    touchMove({ x, y }) {
      'worklet';
      if (!gestureCanPull.value) return 'leave';
      const aside = Math.abs(x - gestureStartX.value);
      const down = y - gestureStartY.value;
      if (aside < ACTIVATION_DISTANCE && Math.abs(down) < ACTIVATION_DISTANCE) return 'wait';
      return down >= ACTIVATION_DISTANCE && down > DIRECTION_RATIO * aside ? 'pull' : 'leave';
    },

    start(travel) {
      'worklet';
      armed.value = false;
      hapticTriggered.value = false;
      callScript(showArmed, false);
      // Content that is caught on its way back follows the finger from where it is.
      stopMotion(pullDistance);
      // The inverse of the curve in `update`. Regular content caught at 48 gives 110 * ln 2 =
      // 76.2, so the same travel yields 48 again and nothing jumps.
      const reached = -resistanceDistance * Math.log(1 - pullDistance.value / maxPullDistance);
      pullStart.value = travel - reached;
    },

    update(travel) {
      'worklet';
      // A refresh that opens by itself clears this flag under a finger that is down, and the
      // finger then no longer moves the content.
      if (!gestureCanPull.value) return false;
      const way = Math.max(0, travel - pullStart.value);
      pullDistance.value = maxPullDistance * (1 - Math.exp(-way / resistanceDistance));
      const isArmed = pullDistance.value >= triggerDistance;
      if (isArmed !== armed.value) {
        armed.value = isArmed;
        callScript(showArmed, isArmed);
      }
      // Stays set when the pull falls below the trigger again, so going back and forth gives one
      // tick.
      if (isArmed && !hapticTriggered.value) {
        hapticTriggered.value = true;
        callScript(hapticTick);
      }
      return way > 0;
    },

    end() {
      'worklet';
      gestureCanPull.value = false;
      // The refresh that runs owns the distance now; letting go here would close its header.
      if (refreshActive.value) return;
      if (!armed.value) return letGo();
      // Set here rather than on the script thread, so that a touch right after the release is
      // refused already. The run clears it once the content has slid back.
      refreshActive.value = true;
      springTo(pullDistance, holdDistance, RELEASE_SPRING);
      callScript(beginRefresh);
    },

    finish(pulled) {
      'worklet';
      gestureCanPull.value = false;
      // A gesture that ends without having pulled still has to bring caught content back to 0.
      if (!pulled && !refreshActive.value) letGo();
    },
  };
}
