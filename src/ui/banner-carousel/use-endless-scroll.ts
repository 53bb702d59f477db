import { useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { isCovered } from '@/ui/is-covered';

/** No scroll event for so long: the strip rests. The browser has no event of its own for that. */
const REST_MS = 100;

interface EndlessScrollOptions {
  count: number;
  width: number;
  /** False while another screen covers this one. */
  isInFront: boolean;
  onSettle(index: number): void;
}

/**
 * Moves a strip of pages with a copy of the last one in front and a copy of the first one behind. Where
 * it comes to rest on a copy, it jumps to the page itself, which looks the same.
 */
export function useEndlessScroll({ count, width, isInFront, onSettle }: EndlessScrollOptions) {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const moving = useRef(false);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const holders = useRef(new Set<string>());
  const [held, setHeld] = useState(false);
  const [settled, setSettled] = useState(0);
  const copies = count > 1 ? 1 : 0;
  const page = Math.min(settled, count - 1);

  const jump = (target: number) => {
    offset.current = target;
    scroller.current?.scrollTo({ x: target, animated: false });
  };

  const leaveCopy = () => {
    if (copies === 0) return;
    const position = offset.current / width;
    // From halfway on, or quick swipes would hit the strip's end.
    if (position < 0.5) jump(offset.current + count * width);
    else if (position > count + 0.5) jump(offset.current - count * width);
  };

  const settle = () => {
    if (holders.current.size > 0) return;
    moving.current = false;
    leaveCopy();
    const index = Math.round(offset.current / width) - copies;
    setSettled(index);
    onSettle(index);
  };

  const settleSoon = () => {
    clearTimeout(rest.current);
    rest.current = setTimeout(settle, REST_MS);
  };

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    if (isCovered(nativeEvent.layoutMeasurement)) return;
    // A jump reports itself too.
    if (!moving.current && Math.abs(x - offset.current) < 1) return;
    moving.current = true;
    offset.current = x;
    settleSoon();
  };

  const hold = (holder: string, holds: boolean) => {
    if (holds) holders.current.add(holder);
    else holders.current.delete(holder);
    const isHeld = holders.current.size > 0;
    setHeld(isHeld);
    if (isHeld) leaveCopy();
    if (moving.current && !isHeld) settleSoon();
  };

  const turn = (animated: boolean) => {
    if (count === 1) onSettle(0);
    else if (!moving.current) {
      scroller.current?.scrollTo({ x: (page + copies + 1) * width, animated });
    }
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only these move the pages from under it
  useLayoutEffect(() => {
    if (!isInFront) return;
    moving.current = false;
    jump((page + copies) * width);
    return () => clearTimeout(rest.current);
  }, [count, width, isInFront]);

  return { scroller, page, copies, held, hold, onScroll, turn };
}
