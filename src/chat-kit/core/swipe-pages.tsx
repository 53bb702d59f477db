import { type ReactNode, useDeferredValue, useEffect, useEffectEvent, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import { useReducedMotion } from '@/platform/motion';
import { useMouseDrag } from '@/platform/mouse-drag';
import { isCovered } from '@/ui/is-covered';

interface SwipePagesProps {
  count: number;
  height: number;
  index: number;
  /** Hears of the page that a swipe has brought more than half into view. */
  onIndexChange: (index: number) => void;
  renderPage: (index: number) => ReactNode;
}

/** Pages as wide as the app, side by side. */
export function SwipePages({ count, height, index, onIndexChange, renderPage }: SwipePagesProps) {
  const { strip, hold, onScroll } = useTurning(index, onIndexChange);
  const width = useAppWidth();
  // The first page shows without waiting for the others.
  const areAllDrawn = useDeferredValue(true, false);

  return (
    <ScrollView
      bounces={false}
      decelerationRate="fast"
      horizontal
      onScroll={onScroll}
      onTouchStart={hold}
      overScrollMode="never"
      pagingEnabled
      ref={strip}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
    >
      {Array.from({ length: count }, (_, page) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place.
        <View key={page} style={{ width, height }}>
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
  /** Until then the strip turns by itself, and the pages that it passes aren't chosen. */
  const turnsUntil = useRef(0);
  const hold = () => {
    turnsUntil.current = 0;
  };
  useMouseDrag(strip, hold);

  const turn = useEffectEvent(() => {
    if (nearest.current === index && turnsUntil.current === 0) return;
    turnsUntil.current = Date.now() + LONGEST_TURN_MS;
    strip.current?.scrollTo({ x: index * width, animated: !isReduced });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new index may be a turn.
  useEffect(() => turn(), [index]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    if (isCovered(nativeEvent.layoutMeasurement)) return;
    const { x } = nativeEvent.contentOffset;
    nearest.current = Math.round(x / width);
    if (Math.abs(x - index * width) < 1) turnsUntil.current = 0;
    else if (nearest.current !== index && Date.now() > turnsUntil.current) {
      onIndexChange(nearest.current);
    }
  }
  return { strip, hold, onScroll };
}

const LONGEST_TURN_MS = 1000;
