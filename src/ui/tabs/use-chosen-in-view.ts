import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle, ScrollView, ScrollViewProps } from 'react-native';
import { isCovered } from '@/ui/is-covered';

type Key = string | number | undefined;

const MOTION_MS = 500;

/** Scrolls a bar so that its chosen tab stands in the middle, as far as it can. */
export function useChosenInView(chosen: Key) {
  const scroller = useRef<ScrollView>(null);
  const barWidth = useRef(0);
  const [places] = useState(() => new Map<Key, LayoutRectangle>());
  const motionEnd = useRef<ReturnType<typeof setTimeout>>(undefined);

  function show(key: Key, animated: boolean) {
    const place = places.get(key);
    if (!place || barWidth.current === 0) return;
    const x = Math.max(0, place.x + (place.width - barWidth.current) / 2);
    scroller.current?.scrollTo({ x, animated });
  }

  const follow = useEffectEvent(show);
  useEffect(() => {
    follow(chosen, true);
    // Browsers stop the motion halfway when what the tab shows arrives meanwhile.
    motionEnd.current = setTimeout(() => follow(chosen, false), MOTION_MS);
    return () => clearTimeout(motionEnd.current);
  }, [chosen]);

  /** Whoever moves the bar meanwhile keeps it where they want it. */
  const letGo = () => clearTimeout(motionEnd.current);
  const scrollEvents = {
    onTouchStart: letGo,
    onWheel: letGo,
  } satisfies ScrollViewProps & { onWheel: () => void };

  function measureBar({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (isCovered(layout)) return;
    barWidth.current = layout.width;
    show(chosen, false);
  }

  const measureTab =
    (key: Key) =>
    ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      if (isCovered(layout)) return;
      places.set(key, layout);
      if (key === chosen) show(key, false);
    };

  return { scroller, scrollEvents, measureBar, measureTab };
}
