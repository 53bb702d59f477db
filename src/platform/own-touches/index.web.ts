import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** For a view that is dragged about: with the same touch the browser would scroll the whole site. */
export function useOwnTouches(view: RefObject<View | null>): void {
  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    element.style.touchAction = 'none';
    const keep = (event: Event) => {
      // No click follows a drag, and the end of one can't be prevented.
      if (event.cancelable) event.preventDefault();
    };
    const watching = new AbortController();
    const { signal } = watching;
    // Selected texts would come along with the mouse instead.
    element.addEventListener('mousedown', keep, { signal });
    // The click that follows a tap would press whatever the tap has opened.
    element.addEventListener('touchend', keep, { signal });
    return () => watching.abort();
  }, [view]);
}
