/*
 * Turns a one-finger pan into swipe steps. A move of 8 points sideways starts it; 8 points up or
 * down before that make it fail.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { SWIPE_SLOP, type SwipeGestureProps } from './swipe-steps';

export type { SwipeSteps } from './swipe-steps';

/** Recognises moves to the side within a list, which scrolls by all others. It clips its content. */
export function SwipeGesture({ steps, onTouchStart, children }: SwipeGestureProps) {
  // Built anew only when `steps` is another object.
  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .maxPointers(1)
        .activeOffsetX([-SWIPE_SLOP, SWIPE_SLOP])
        .failOffsetY([-SWIPE_SLOP, SWIPE_SLOP])
        .onStart(() => steps.start())
        .onChange(({ changeX }) => steps.move(changeX))
        .onEnd(({ velocityX }, ended) => steps.end(ended ? velocityX : 0))
        .onFinalize((_event, swiped) => {
          // A touch that failed before it became a swipe gets no `onEnd`, only this.
          if (!swiped) steps.leave();
        }),
    [steps],
  );
  return (
    <GestureDetector gesture={gesture}>
      <View collapsable={false} onTouchStart={onTouchStart} style={styles.frame}>
        {children}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
