import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/**
 * Keeps the keyboard out of what can't be seen: the splash covers the first page, the router only lays
 * the next tab over the last one, and a list of videos has the neighbours of the watched one ready.
 */
export function useCoveredView(view: RefObject<View | null>, covered: boolean): void {
  useEffect(() => {
    const element: unknown = view.current;
    if (element instanceof HTMLElement) element.inert = covered;
  }, [view, covered]);
}
