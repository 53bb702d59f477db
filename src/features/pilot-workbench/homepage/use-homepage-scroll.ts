import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScrollEnd } from '@/ui/paged-list';

/** Less than the bar takes: it turns white only once the sheet's round corners are behind it. */
const BAR_HEIGHT = 44;
const NEAR_END = 200;

/** What follows the scroll. The page is drawn anew only when one of the two flags changes. */
export function useHomepageScroll(onEndNear: () => void) {
  const barEnd = useSafeAreaInsets().top + BAR_HEIGHT;
  const sheetTop = useRef(0);
  const [headerSolid, setHeaderSolid] = useState(false);
  const [scrollNearEnd, setScrollNearEnd] = useState(false);
  const { events, isEndNear } = useScrollEnd(NEAR_END, (place) => {
    setScrollNearEnd(place.isEndNear);
    setHeaderSolid(sheetTop.current > 0 && place.offset + barEnd >= sheetTop.current);
    if (place.isEndNear) onEndNear();
  });

  return {
    barEnd,
    headerSolid,
    scrollNearEnd,
    isEndNear,
    measureSheet({ nativeEvent }: LayoutChangeEvent) {
      sheetTop.current = nativeEvent.layout.y;
    },
    events: {
      ...events,
      // Works that don't fill the window can't be scrolled.
      onContentSizeChange(width, height) {
        events.onContentSizeChange(width, height);
        setScrollNearEnd(isEndNear());
      },
    } satisfies ScrollViewProps,
  };
}
