import { cloneElement, type ReactElement, useEffect, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type RefreshControlProps,
  type ScrollViewProps,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { isCovered } from '@/ui/is-covered';
import { PullFrame } from './pull-frame';
import type { RefreshDensity } from './pull-sizes';
import { usePullValues } from './pull-values';
import type { RefreshVariant } from './refresh-header';
import { toLastPhase } from './refresh-phase';
import type { Refresh } from './refresh-run';
import { SCROLL_EVENT_MS } from './use-scroll-events';

export interface PulledRefreshControlProps
  extends Pick<RefreshControlProps, 'enabled' | 'refreshing'> {
  onRefresh?: () => unknown;
  refreshDensity?: RefreshDensity;
  refreshVariant?: RefreshVariant;
  /** The kit hands over the scroll view that has this control, and the scroll view's style. */
  children?: ReactElement<ScrollViewProps>;
  style?: ScrollViewProps['style'];
}

/** A refresh control for where the kit's own one draws nothing. */
export function PulledRefreshControl({
  enabled = true,
  refreshing,
  onRefresh,
  refreshDensity = 'compact',
  refreshVariant = 'light',
  children,
  style,
}: PulledRefreshControlProps) {
  const values = usePullValues();
  const refresh = useRefresh(refreshing, onRefresh);
  if (!children) return null;

  const { onScroll, scrollEventThrottle } = children.props;
  const { outer, inner } = splitStyle(style);
  return (
    <PullFrame
      background="transparent"
      density={refreshDensity}
      enabled={enabled}
      refresh={refresh}
      refreshing={refreshing}
      style={outer}
      values={values}
      variant={refreshVariant}
    >
      {cloneElement(children, {
        style: inner,
        scrollEventThrottle: scrollEventThrottle || SCROLL_EVENT_MS,
        onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
          if (isCovered(event.nativeEvent.layoutMeasurement)) return;
          values.scrollY.value = event.nativeEvent.contentOffset.y;
          onScroll?.(event);
        },
      })}
    </PullFrame>
  );
}

/** A refresh ends with `refreshing`, and only a completion of `onRefresh` tells how. */
function useRefresh(refreshing: boolean, onRefresh?: () => unknown): Refresh {
  const [endWaiting, setEndWaiting] = useState<() => void>();
  useEffect(() => {
    if (!refreshing) endWaiting?.();
  }, [refreshing, endWaiting]);

  return async (pulled) => {
    let isOutcomeKnown = false;
    const phase = await toLastPhase(async () => {
      const completion = pulled && !refreshing ? onRefresh?.() : undefined;
      isOutcomeKnown = completion instanceof Promise;
      const outcome = await completion;
      await new Promise<void>((resolve) => setEndWaiting(() => resolve));
      return outcome;
    });
    // Otherwise the header only closes: it must not call a failure a success.
    return isOutcomeKnown ? phase : 'refreshing';
  };
}

/** Everything else places and decorates the scroll view, and goes to the frame around it. */
const INNER_STYLE = /^(padding|overflow|scroll)/;

function splitStyle(style: ScrollViewProps['style']) {
  const entries = Object.entries(StyleSheet.flatten(style) ?? {});
  const inner: ViewStyle = Object.fromEntries(entries.filter(([name]) => INNER_STYLE.test(name)));
  const outer: ViewStyle = Object.fromEntries(entries.filter(([name]) => !INNER_STYLE.test(name)));
  return { outer, inner: [inner, styles.inner] };
}

const styles = StyleSheet.create({ inner: { flex: 1 } });
