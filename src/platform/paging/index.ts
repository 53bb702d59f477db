import type { RefObject } from 'react';
import type { ScrollView, ScrollViewProps, ViewStyle } from 'react-native';

/**
 * What a scroll view needs whose pages fill it, one above the other: each fling moves on by one page.
 * `onTurn` also learns of those at an end, which lead nowhere.
 */
export function usePageTurns(
  _scroller: RefObject<ScrollView | null>,
  onTurn: () => void,
): ScrollViewProps {
  // A press on an iPhone's status bar would lead to the first page.
  return { pagingEnabled: true, scrollsToTop: false, onScrollBeginDrag: onTurn };
}

/** Shows this place at once. */
export function jumpTo(scroller: ScrollView | null, y: number) {
  const jump = () => scroller?.scrollTo({ y, animated: false });
  jump();
  // Android lays out what came with the same drawing only after this: in the next frame, or in the one
  // after it where that has begun already.
  requestAnimationFrame(() => {
    jump();
    requestAnimationFrame(jump);
  });
}

/** For a view at the top of each page, whether or not the page is there. */
export const restStyle: ViewStyle = {};
