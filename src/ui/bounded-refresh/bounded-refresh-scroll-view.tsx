import type { Ref } from 'react';
import { type ColorValue, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { darkTheme, lightTheme } from '@/ui/theme';
import { PullFrame } from './pull-frame';
import type { RefreshDensity } from './pull-sizes';
import { usePullValues } from './pull-values';
import type { RefreshLabels, RefreshVariant } from './refresh-header';
import { toLastPhase } from './refresh-phase';
import { SCROLL_EVENT_MS, useScrollEvents } from './use-scroll-events';

export interface BoundedRefreshScrollViewProps extends ScrollViewProps {
  /** The view stays open until its completion ends; one that ends with `false` has failed. */
  onRefresh?: () => unknown;
  refreshDensity?: RefreshDensity;
  refreshVariant?: RefreshVariant;
  refreshLabels?: RefreshLabels;
  /** Where the header rests, from the top of the view. */
  refreshTopInset?: number;
  refreshBackgroundColor?: ColorValue;
  /** Leads to the inner scroll view. */
  ref?: Ref<ScrollView>;
}

/** Scrolls without bouncing. Pulled down at its top, it moves within bounds and refreshes. */
export function BoundedRefreshScrollView({
  onRefresh,
  refreshDensity = 'regular',
  refreshVariant = 'dark',
  refreshLabels,
  refreshTopInset,
  refreshBackgroundColor,
  scrollEnabled = true,
  contentContainerStyle,
  style,
  ...rest
}: BoundedRefreshScrollViewProps) {
  const values = usePullValues();
  const { minHeight, ...events } = useScrollEvents(rest, values.scrollY);
  const theme = refreshVariant === 'dark' ? darkTheme : lightTheme;
  return (
    <PullFrame
      background={refreshBackgroundColor ?? theme.background}
      density={refreshDensity}
      enabled={scrollEnabled}
      labels={refreshLabels}
      refresh={() => toLastPhase(() => onRefresh?.())}
      style={styles.frame}
      topInset={refreshTopInset}
      values={values}
      variant={refreshVariant}
    >
      <ScrollView
        {...rest}
        {...events}
        alwaysBounceVertical={false}
        automaticallyAdjustContentInsets={false}
        bounces={false}
        contentContainerStyle={[contentContainerStyle, { minHeight }]}
        contentInsetAdjustmentBehavior="never"
        overScrollMode="never"
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={SCROLL_EVENT_MS}
        style={[styles.scroller, style]}
      />
    </PullFrame>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  // In the browser the kit puts a scroll view on a layer of its own. Within the one that moves with the
  // pull, that only costs frames.
  scroller: { transform: 'none' },
});
