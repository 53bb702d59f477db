import { callScript, type MotionValue, slideTo, stopMotion } from '@/platform/motion';
import type { SwipeSteps } from '@/platform/swipe-gesture';

/** `touched`: the right content is there, but can't be pressed yet or any more. */
export type RowStage = 'closed' | 'touched' | 'open';

const SLIDE_MS = 220;
/** Points per second: a faster finger opens or closes the row from anywhere. */
const FLICK_VELOCITY = 300;

/** `offset` is 0 while the row is closed and `-width` while it is open. */
export function createRowSteps(
  offset: MotionValue<number>,
  width: number,
  showStage: (stage: RowStage) => void,
): SwipeSteps & { close(): void } {
  function close() {
    'worklet';
    callScript(showStage, 'touched');
    slideTo(offset, 0, SLIDE_MS, () => {
      'worklet';
      callScript(showStage, 'closed');
    });
  }

  return {
    close,

    start() {
      'worklet';
      stopMotion(offset);
      callScript(showStage, 'touched');
    },

    move(way) {
      'worklet';
      offset.value = Math.min(0, Math.max(-width, offset.value + way));
    },

    end(velocity) {
      'worklet';
      const isFlick = Math.abs(velocity) > FLICK_VELOCITY;
      const opens = isFlick ? velocity < 0 : offset.value < -width / 2;
      if (!opens) return close();
      callScript(showStage, 'open');
      slideTo(offset, -width, SLIDE_MS);
    },

    leave() {
      'worklet';
      if (offset.value === 0) callScript(showStage, 'closed');
    },
  };
}
