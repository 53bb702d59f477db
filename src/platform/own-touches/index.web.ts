import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** For a view that is dragged about: with the same touch the browser would scroll the whole site. */
export function useOwnTouches(view: RefObject<View | null>): void {
  useEffect(() => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) return;
    element.style.touchAction = 'none';
    // Selected texts would come along with the mouse instead.
    const keep = (event: Event) => event.preventDefault();
    element.addEventListener('mousedown', keep);
    return () => element.removeEventListener('mousedown', keep);
  }, [view]);
}
