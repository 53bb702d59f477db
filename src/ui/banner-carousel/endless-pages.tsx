/*
 * Lays out a strip of pages and turns it on a timer. `useEndlessScroll` owns the position, the
 * copies at both ends and the set of holders; this component passes it touches, drags and scroll
 * events, and runs the timer only while nothing holds the strip and its screen is in view.
 */
import { useIsFocused } from 'expo-router';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, View } from 'react-native';
import { useAppVisible } from '@/hooks/use-app-visible';
import { useReducedMotion } from '@/platform/motion';
import { useMouseDrag } from '@/platform/mouse-drag';
import { useEndlessScroll } from './use-endless-scroll';

const TURN_MS = 3000;

interface EndlessPagesProps {
  count: number;
  width: number;
  height: number;
  renderPage(index: number, shown: boolean): ReactNode;
  /** Gets the page on which the strip came to rest after a move. */
  onSettle(index: number): void;
}

/** Pages that turn by themselves, round and round, unless a finger or the mouse holds them. */
export function EndlessPages({ count, width, height, renderPage, onSettle }: EndlessPagesProps) {
  const isInFront = useIsFocused();
  const { scroller, page, copies, held, hold, onScroll, turn } = useEndlessScroll({
    count,
    width,
    isInFront,
    onSettle,
  });
  // Each kind of hold has its own name, so the end of one doesn't release another that still
  // lasts.
  useMouseDrag(scroller, (holds) => hold('mouse', holds));

  const reducedMotion = useReducedMotion();
  // Reads the latest page and motion setting at each tick, without restarting the interval.
  const turnPage = useEffectEvent(() => turn(!reducedMotion));
  const turning = useAppVisible() && isInFront && !held;
  useEffect(() => {
    // After a hold the interval starts anew, so the page stays for a full 3000 ms.
    if (!turning) return;
    const timer = setInterval(turnPage, TURN_MS);
    return () => clearInterval(timer);
  }, [turning]);

  // Three pages give the cells -1 to 3: cell -1 shows page (-1 + 3) % 3 = 2, and cell 3 shows page
  // 0. A single page has no copies.
  const cells = Array.from({ length: count + 2 * copies }, (_, cell) => cell - copies);
  return (
    <View style={{ width, height }}>
      <ScrollView
        bounces={false}
        contentOffset={{ x: copies * width, y: 0 }}
        horizontal
        onScroll={onScroll}
        onScrollBeginDrag={() => hold('drag', true)}
        onScrollEndDrag={() => hold('drag', false)}
        onTouchCancel={() => hold('touch', false)}
        onTouchEnd={() => hold('touch', false)}
        onTouchStart={() => hold('touch', true)}
        overScrollMode="never"
        pagingEnabled
        ref={scroller}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {cells.map((cell) => (
          <View key={cell} style={{ width, height }}>
            {renderPage((cell + count) % count, cell === page)}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
