import {
  type ReactNode,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { useReducedMotion } from '@/platform/motion';
import { useMouseDrag } from '@/platform/mouse-drag';

interface SwipePagesProps {
  count: number;
  index: number;
  /** Hears of the page that a swipe has brought more than half into view. */
  onIndexChange: (index: number) => void;
  renderPage: (index: number) => ReactNode;
}

/** Pages as wide as the app, side by side. */
export function SwipePages({ count, index, onIndexChange, renderPage }: SwipePagesProps) {
  const { strip, onScroll } = useTurning(index, onIndexChange);
  const width = useAppWidth();
  // The first page shows without waiting for the others.
  const areAllDrawn = useDeferredValue(true, false);

  return (
    <ScrollView
      bounces={false}
      decelerationRate="fast"
      horizontal
      onScroll={onScroll}
      overScrollMode="never"
      pagingEnabled
      ref={strip}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
    >
      {Array.from({ length: count }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place.
        <View key={page} style={{ width }}>
          {(areAllDrawn || page === index) && renderPage(page)}
        </View>
      ))}
    </ScrollView>
  );
}

/** Keeps the strip on the page with this index, and the index on the page that is swiped to. */
function useTurning(index: number, onIndexChange: (index: number) => void) {
  const strip = useRef<ScrollView>(null);
  const width = useAppWidth();
  const isReduced = useReducedMotion();
  const nearest = useRef(index);
  /** While the strip turns by itself: the pages that it passes aren't chosen. */
  const turning = useRef<ReturnType<typeof setTimeout>>(undefined);
  useMouseDrag(strip);

  const endTurn = useEffectEvent(() => {
    turning.current = undefined;
    if (nearest.current !== index) onIndexChange(nearest.current);
  });
  const waitForRest = useEffectEvent(() => {
    clearTimeout(turning.current);
    turning.current = setTimeout(() => endTurn(), REST_MS);
  });
  const turn = useEffectEvent((animated: boolean) => {
    waitForRest();
    strip.current?.scrollTo({ x: index * width, animated });
  });

  useEffect(() => {
    if (turning.current || nearest.current !== index) turn(!isReduced);
  }, [index, isReduced]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another width moves the pages.
  useLayoutEffect(() => {
    if (index > 0) turn(false);
  }, [width]);
  useEffect(() => () => clearTimeout(turning.current), []);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // The browser lays a covered screen out no more, which looks like a move to the start.
    if (nativeEvent.layoutMeasurement.width === 0) return;
    nearest.current = Math.round(nativeEvent.contentOffset.x / width);
    if (turning.current) waitForRest();
    else if (nearest.current !== index) onIndexChange(nearest.current);
  }
  return { strip, onScroll };
}

/** No scroll event for so long: the strip rests. */
const REST_MS = 100;
