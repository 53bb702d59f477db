import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones take a covered tab's screen away, and have no Tab key. */
export function useCoveredView(_view: RefObject<View | null>, _covered: boolean): void {}
