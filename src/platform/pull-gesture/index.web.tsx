/*
 * Finds the scroll view's DOM element inside a wrapper and has `watchPulls` lead the steps from it
 * while the component is mounted and enabled.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PullGestureProps } from './pull-steps';
import { watchPulls } from './watch-pulls';

export type { PullSteps } from './pull-steps';

/** Recognises pulls on a scroll view, by finger or by mouse. */
export function PullGesture({ enabled, steps, children }: PullGestureProps) {
  const around = useRef<View>(null);
  useEffect(() => {
    const element: unknown = around.current;
    const scroller = element instanceof HTMLElement && element.firstElementChild;
    if (enabled && scroller instanceof HTMLElement) return watchPulls(scroller, steps);
  }, [enabled, steps]);
  return (
    <View ref={around} style={styles.around}>
      {children}
    </View>
  );
}

/**
 * The wrapper makes no box, so the scroll view is laid out as if it weren't there.
 */
const styles = StyleSheet.create({ around: { display: 'contents' } });
