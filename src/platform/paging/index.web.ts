import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView, ScrollViewProps, ViewStyle } from 'react-native';

/** So long a wheel or a touchpad is still about the same page. */
const SAME_TURN_MS = 120;

const PAGES_BY_KEY: Record<string, number | undefined> = {
  ArrowUp: -1,
  PageUp: -1,
  ArrowDown: 1,
  PageDown: 1,
};

/**
 * What a scroll view needs whose pages fill it, one above the other: each fling moves on by one page,
 * and so does each turn of a wheel. `onTurn` also learns of those at an end, which lead nowhere.
 */
export function usePageTurns(
  scroller: RefObject<ScrollView | null>,
  onTurn: () => void,
): ScrollViewProps {
  const tellTurn = useEffectEvent(onTurn);
  useEffect(() => {
    const element: unknown = scroller.current;
    if (!(element instanceof HTMLElement)) return;
    const turnBy = (pages: number) => {
      tellTurn();
      const page = Math.round(element.scrollTop / element.clientHeight) + pages;
      // The toolkit has put a function of its own in the place of `scrollTo`.
      element.scroll({ top: page * element.clientHeight, behavior: 'smooth' });
    };
    let turnedAt = 0;
    // The browser would go back to the page: one notch of a wheel is a small part of it.
    const turn = (event: WheelEvent) => {
      // So the browser zooms.
      if (event.ctrlKey) return;
      event.preventDefault();
      const isNewTurn = event.timeStamp - turnedAt > SAME_TURN_MS;
      turnedAt = event.timeStamp;
      if (isNewTurn && event.deltaY !== 0) turnBy(Math.sign(event.deltaY));
    };
    const turnByKey = (event: KeyboardEvent) => {
      const pages = PAGES_BY_KEY[event.key];
      // Not the target's own keys: buttons lie beside the pages, and a page that has gone takes the focus along.
      const isElsewhere =
        event.target instanceof Element &&
        event.target.closest('[aria-modal="true"], input, textarea') !== null;
      // A covered page has no height.
      if (!pages || isElsewhere || element.clientHeight === 0) return;
      event.preventDefault();
      turnBy(pages);
    };
    // One finger's many moves are one turn.
    let isTold = false;
    const touch = () => {
      isTold = false;
    };
    const move = () => {
      if (!isTold) tellTurn();
      isTold = true;
    };
    const listening = new AbortController();
    const { signal } = listening;
    element.addEventListener('wheel', turn, { passive: false, signal });
    element.addEventListener('touchstart', touch, { passive: true, signal });
    element.addEventListener('touchmove', move, { passive: true, signal });
    document.addEventListener('keydown', turnByKey, { signal });
    return () => listening.abort();
  }, [scroller]);
  return { style: SNAPPING };
}

/** Shows this place at once. */
export function jumpTo(scroller: ScrollView | null, y: number) {
  scroller?.scrollTo({ y, animated: false });
}

// The toolkit's types know none of the browser's own styles.
const SNAPPING = { scrollSnapType: 'y mandatory' } as ViewStyle;

/**
 * For a view at the top of each page, whether or not the page is there: WebKit counts the places where a
 * scroll can rest, and would go on by itself whenever those of the first ones went away.
 */
export const restStyle = { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle;
