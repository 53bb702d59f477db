import { type RefObject, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RecommendationHandle } from '@/features/circle/feed/recommendation-section';
import { useAppHeight } from '@/platform/app-frame';
import { useMotionValue } from '@/platform/motion';
import { useScrollEnd } from '@/ui/paged-list';
import { PINNED_TABS_HEIGHT } from './status-band';

/** So near the end the next posts are asked for. */
const NEXT_PAGE_DISTANCE = 300;

/** Follows the page's scroll view: for the feed at its end, and for the tabs that are pinned. */
export function useCircleScroll(feed: RefObject<RecommendationHandle | null>) {
  const { top } = useSafeAreaInsets();
  const height = useAppHeight();
  const [isPinned, setIsPinned] = useState(false);
  const offset = useMotionValue(0);
  /** Tops of the panel within the page, and of the tabs and the feed within the panel. */
  const tops = useRef({ panel: 0, tabs: 0, feed: 0 });
  const scroller = useRef<ScrollView>(null);

  const { events, isEndNear } = useScrollEnd(NEXT_PAGE_DISTANCE, (place) => {
    const { panel, tabs, feed: feedTop } = tops.current;
    offset.value = Math.max(0, place.offset);
    if (place.isEndNear) feed.current?.loadMore();
    setIsPinned(tabs > 0 && place.offset + top >= tabs);
    feed.current?.follow(place.offset - panel - feedTop, height);
  });

  /** For the `onLayout` of that part. */
  const keepTop =
    (part: keyof typeof tops.current) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      tops.current[part] = nativeEvent.layout.y;
    };

  /** Whoever is further down goes on with the first posts. */
  function returnToFeedStart() {
    const { panel, feed: feedTop } = tops.current;
    const start = panel + feedTop - top - PINNED_TABS_HEIGHT;
    if (offset.value > start) scroller.current?.scrollTo({ y: start, animated: false });
  }

  return { scroller, events, isEndNear, offset, isPinned, keepTop, returnToFeedStart };
}
