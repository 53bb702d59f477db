/*
 * Puts three layers into a clipped view: the scroll view, which moves down with the pull, the
 * header that follows it from above, and a cover for the top inset. All three styles read the same
 * `pullDistance` in worklets, so a moving finger sets no state here; the phase alone goes through
 * React state. The gesture's steps report arming and release to the run, which calls `refresh` and
 * sets the phase.
 */
import { type ReactElement, useEffect, useMemo, useState } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNewest } from '@/hooks/use-newest';
import { MotionView, useMotionStyle } from '@/platform/motion';
import { PullGesture } from '@/platform/pull-gesture';
import { PULL_SIZES, type RefreshDensity } from './pull-sizes';
import { createPullSteps } from './pull-steps';
import type { PullValues } from './pull-values';
import { RefreshHeader, type RefreshLabels, type RefreshVariant } from './refresh-header';
import type { RefreshPhase } from './refresh-phase';
import { createRefreshRun, type Refresh } from './refresh-run';

/**
 * A pull of 12 shows the header at half strength, and from 24 on it is opaque, well before it can
 * arm.
 */
const HEADER_FADE_DISTANCE = 24;
/** Content that is pulled down must not show under the status bar. */
const SAFE_AREA_REVEAL_DISTANCE = 8;

interface PullFrameProps {
  values: PullValues;
  enabled: boolean;
  density: RefreshDensity;
  variant: RefreshVariant;
  labels?: RefreshLabels;
  topInset?: number;
  background: ColorValue;
  style: StyleProp<ViewStyle>;
  refresh: Refresh;
  /** Turns true when a refresh runs that no pull has started. */
  refreshing?: boolean;
  /** The scroll view. It isn't drawn anew when the phase changes. */
  children: ReactElement;
}

/** Moves a scroll view down with the finger and draws the refresh header above it. */
export function PullFrame({
  values,
  enabled,
  density,
  variant,
  labels,
  topInset = 0,
  background,
  style,
  refresh,
  refreshing = false,
  children,
}: PullFrameProps) {
  const sizes = PULL_SIZES[density];
  const { pullDistance } = values;
  const [phase, show] = useState<RefreshPhase>('idle');
  // The run is made once and outlives many renders, so it reads the callback through this ref.
  // Otherwise it would keep calling the one from the first render.
  const newestRefresh = useNewest(refresh);
  const [run] = useState(() =>
    createRefreshRun({ values, show, refresh: (pulled) => newestRefresh.current(pulled) }),
  );
  const steps = useMemo(() => createPullSteps(values, sizes, run), [values, sizes, run]);
  // Must stand before the next effect: `open` does nothing until `mount` has run, and a view can
  // appear with `refreshing` already true.
  useEffect(() => run.mount(), [run]);
  // If a pull has started the refresh, the run is in flight already and `open` returns at once.
  useEffect(() => {
    if (refreshing) run.open(sizes.holdDistance);
  }, [refreshing, run, sizes]);

  const content = useMotionStyle(() => {
    'worklet';
    return { transform: [{ translateY: pullDistance.value }] };
  });
  const { refreshHeaderHeight } = sizes;
  // With the regular height of 44 the header is moved by -44 when closed, and by 20 at the hold
  // distance of 64.
  const header = useMotionStyle(() => {
    'worklet';
    return {
      opacity: Math.min(1, pullDistance.value / HEADER_FADE_DISTANCE),
      transform: [{ translateY: pullDistance.value - refreshHeaderHeight }],
    };
  });
  const mask = useMotionStyle(() => {
    'worklet';
    return { opacity: Math.min(1, pullDistance.value / SAFE_AREA_REVEAL_DISTANCE) };
  });

  const ground = { backgroundColor: background };
  const headerPlace = { top: Math.max(0, topInset), height: refreshHeaderHeight };
  return (
    <View style={[styles.frame, ground, style]}>
      <MotionView motion={content} style={styles.content}>
        <PullGesture enabled={enabled} steps={steps}>
          {children}
        </PullGesture>
      </MotionView>
      <MotionView motion={header} style={[styles.above, headerPlace, ground]}>
        <RefreshHeader
          labels={labels}
          phase={phase}
          sizes={sizes}
          values={values}
          variant={variant}
        />
      </MotionView>
      {topInset > 0 && (
        <MotionView motion={mask} style={[styles.above, { top: 0, height: topInset }, ground]} />
      )}
    </View>
  );
}

/**
 * Clipping cuts off what lies above the frame, and touches pass through the header and the cover.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  content: { flex: 1 },
  above: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
