import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** The router only lays the next tab over the last one, whose buttons the Tab key would still reach. */
export function useCoveredView(view: RefObject<View | null>, covered: boolean): void {
  useEffect(() => {
    const element: unknown = view.current;
    if (element instanceof HTMLElement) element.inert = covered;
  }, [view, covered]);
}
