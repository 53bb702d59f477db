import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Phones leave every touch to whichever view asks for it. */
export function useOwnTouches(_view: RefObject<View | null>): void {}
