/*
 * Turns a one-finger pan into calls of the pull steps. The pan doesn't activate by itself:
 * `touchDown` may rule the touch out, then `touchMove` is asked until it answers 'pull' or
 * 'leave'. Once active, the pan reports its vertical travel, and `finish` comes last.
 */
import { useMemo } from 'react';
import { Gesture, GestureDetector, State } from 'react-native-gesture-handler';
import type { PullGestureProps } from './pull-steps';

export type { PullSteps } from './pull-steps';

/** Recognises pulls on a scroll view, whose own handling of touches runs beside it. */
export function PullGesture({ enabled, steps, children }: PullGestureProps) {
  // A new `steps` object rebuilds the gesture, so callers should keep the same one between
  // renders.
  const gesture = useMemo(() => {
    const pan = Gesture.Pan()
      .enabled(enabled)
      .maxPointers(1)
      .manualActivation(true)
      .onTouchesDown(({ allTouches: [touch, second] }, manager) => {
        // A second finger ends the pan by itself.
        if (second) return;
        const canPull = touch && steps.touchDown({ x: touch.absoluteX, y: touch.absoluteY });
        if (!canPull) manager.fail();
      })
      .onTouchesMove(({ allTouches: [touch], state }, manager) => {
        // From activation on, `onUpdate` carries the travel, and the decision must not be asked
        // for again.
        if (!touch || state === State.ACTIVE) return;
        const decision = steps.touchMove({ x: touch.absoluteX, y: touch.absoluteY });
        if (decision === 'pull') manager.activate();
        if (decision === 'leave') manager.fail();
      })
      .onStart(({ translationY }) => steps.start(translationY))
      .onUpdate(({ translationY }) => {
        steps.update(translationY);
      })
      .onEnd(() => steps.end())
      .onFinalize((_event, pulled) => steps.finish(pulled));
    return Gesture.Simultaneous(pan, Gesture.Native().enabled(enabled));
  }, [enabled, steps]);
  return <GestureDetector gesture={gesture}>{children}</GestureDetector>;
}
