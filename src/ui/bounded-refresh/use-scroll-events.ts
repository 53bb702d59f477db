import { useRef, useState } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewProps,
} from 'react-native';
import type { MotionValue } from '@/platform/motion';

/** Every event of the inner scroll view comes that often. */
export const SCROLL_EVENT_MS = 16;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Keeps `scrollY` up to date, hands the events on, and lets short content fill the view. */
export function useScrollEvents(props: ScrollViewProps, scrollY: MotionValue<number>) {
  const { scrollEventThrottle = SCROLL_EVENT_MS } = props;
  const lastForwarded = useRef(0);
  const [minHeight, setMinHeight] = useState(0);

  function follow({ nativeEvent }: ScrollEvent) {
    scrollY.value = Math.max(0, nativeEvent.contentOffset.y);
  }

  function forward(event: ScrollEvent) {
    lastForwarded.current = Date.now();
    props.onScroll?.(event);
  }

  return {
    minHeight,
    onScroll(event: ScrollEvent) {
      follow(event);
      const isDue = Date.now() - lastForwarded.current >= scrollEventThrottle;
      if (isDue || scrollEventThrottle <= SCROLL_EVENT_MS) forward(event);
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
      const { height } = event.nativeEvent.layout;
      setMinHeight((last) => (Math.abs(height - last) < 1 ? last : height));
      props.onLayout?.(event);
    },
  };
}
