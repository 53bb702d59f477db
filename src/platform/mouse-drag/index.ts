import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Phones have no mouse to drag with. */
export function useMouseDrag(
  _scroller: RefObject<ScrollView | null>,
  _onHold?: (held: boolean) => void,
): void {}
