import { useEffect, useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewProps,
} from 'react-native';
import type { MotionValue } from '@/platform/motion';
import { isCovered } from '@/ui/is-covered';

/** Every event of the inner scroll view comes that often. */
export const SCROLL_EVENT_MS = 16;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Keeps `scrollY` up to date, hands the events on, and lets short content fill the view. */
export function useScrollEvents(props: ScrollViewProps, scrollY: MotionValue<number>) {
  const { scrollEventThrottle = SCROLL_EVENT_MS } = props;
  const lastForwarded = useRef(0);
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [minHeight, setMinHeight] = useState(0);

  function follow({ nativeEvent }: ScrollEvent) {
    if (isCovered(nativeEvent.layoutMeasurement)) return;
    scrollY.value = Math.max(0, nativeEvent.contentOffset.y);
  }

  useEffect(() => () => clearTimeout(waiting.current), []);

  function forward(event: ScrollEvent) {
    clearTimeout(waiting.current);
    // It may have been covered while the event waited.
    if (isCovered(event.nativeEvent.layoutMeasurement)) return;
    lastForwarded.current = Date.now();
    props.onScroll?.(event);
  }

  return {
    minHeight,
    onScroll(event: ScrollEvent) {
      follow(event);
      if (scrollEventThrottle <= SCROLL_EVENT_MS) return forward(event);
      const wait = lastForwarded.current + scrollEventThrottle - Date.now();
      if (wait <= 0) return forward(event);
      // It may be the last one: the browser tells no end of a scroll.
      clearTimeout(waiting.current);
      waiting.current = setTimeout(() => forward(event), wait);
    },
    onScrollBeginDrag(event: ScrollEvent) {
      follow(event);
      props.onScrollBeginDrag?.(event);
    },
    onScrollEndDrag(event: ScrollEvent) {
      follow(event);
      forward(event);
      props.onScrollEndDrag?.(event);
    },
    onMomentumScrollEnd(event: ScrollEvent) {
      follow(event);
      forward(event);
      props.onMomentumScrollEnd?.(event);
    },
    onLayout(event: LayoutChangeEvent) {
      if (isCovered(event.nativeEvent.layout)) return;
      const { height } = event.nativeEvent.layout;
      setMinHeight((last) => (Math.abs(height - last) < 1 ? last : height));
      props.onLayout?.(event);
    },
  };
}
