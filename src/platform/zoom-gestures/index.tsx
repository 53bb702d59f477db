/*
 * Turns native touches into calls of the zoom actions. Five recognisers race: a long press, a
 * double tap that goes before a single one, and a pinch that may run together with a pan. Their
 * callbacks pass on points, ways and velocities and keep no state but the point where a pinch
 * began, which also tells whether that pinch is still going on.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { type MotionValue, useMotionValue } from '@/platform/motion';
import { DOUBLE_TAP_WAIT_MS, LONG_PRESS_MS, PAN_SLOP, STILL_SLOP, TAP_MS } from './gesture-limits';
import type { Point, ZoomActions, ZoomGestureAreaProps } from './zoom-actions';

export type { Point, ZoomActions } from './zoom-actions';

export function ZoomGestureArea({ actions, style, children }: ZoomGestureAreaProps) {
  /** Where the fingers of a pinch began. */
  const from = useMotionValue<Point | undefined>(undefined);
  // New `actions` build all gestures anew, which is why the caller has to keep them one object.
  const gesture = useMemo(
    // The first one that is recognised ends the others.
    () =>
      Gesture.Race(
        longPress(actions),
        Gesture.Exclusive(doubleTap(actions), tap(actions)),
        Gesture.Simultaneous(pinch(actions, from), pan(actions)),
      ),
    [actions, from],
  );
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} style={style}>
        {children}
      </View>
    </GestureDetector>
  );
}

const longPress = (actions: ZoomActions) =>
  Gesture.LongPress()
    .minDuration(LONG_PRESS_MS)
    .maxDistance(STILL_SLOP)
    .onStart(() => {
      actions.longPress();
    });

/**
 * Being first in the exclusive pair, it makes the single tap wait until no second one can come.
 */
const doubleTap = (actions: ZoomActions) =>
  Gesture.Tap()
    .numberOfTaps(2)
    .maxDelay(DOUBLE_TAP_WAIT_MS)
    .maxDuration(TAP_MS)
    .maxDistance(STILL_SLOP)
    .onStart(({ x, y }) => {
      actions.doubleTap({ x, y });
    });

const tap = (actions: ZoomActions) =>
  Gesture.Tap()
    .maxDuration(TAP_MS)
    .maxDistance(STILL_SLOP)
    .onStart(() => {
      actions.tap();
    });

const pinch = (actions: ZoomActions, from: MotionValue<Point | undefined>) => {
  // It ends with the first finger that leaves. The gesture itself goes on until the last one does,
  // and counts its middle from those that are left.
  const end = () => {
    'worklet';
    // Runs for each finger that leaves and once more at the end, so this guard lets `endPinch`
    // come once per pinch.
    if (!from.value) return;
    from.value = undefined;
    actions.endPinch();
  };
  return Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      from.value = { x: focalX, y: focalY };
      actions.startPinch();
    })
    .onUpdate(({ scale, focalX, focalY }) => {
      // After the first finger has left, updates still arrive, but would make the picture jump to
      // the remaining finger.
      if (!from.value) return;
      // Fingers that began around (100, 80) and spread to double their distance around (120, 80)
      // give factor 2, from (100, 80), to (120, 80).
      actions.pinch({ factor: scale, from: from.value, to: { x: focalX, y: focalY } });
    })
    .onTouchesUp(end)
    .onEnd(end);
};

const pan = (actions: ZoomActions) =>
  Gesture.Pan()
    .maxPointers(1)
    .minDistance(PAN_SLOP)
    .averageTouches(true)
    .onTouchesDown((_event, manager) => {
      // Failing at the first touch leaves the finger to the list around the area.
      if (!actions.canPan.value) manager.fail();
    })
    .onStart(() => {
      actions.startPan();
    })
    .onUpdate(({ translationX, translationY }) => {
      actions.pan({ x: translationX, y: translationY });
    })
    .onEnd(({ velocityX, velocityY }, ended) => {
      // A second finger ends it too, to pinch.
      if (ended) actions.endPan({ x: velocityX, y: velocityY });
    });
