import type { ReactNode } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';

/** Width of the area that the app is drawn in. */
export function useAppWidth(): number {
  return useWindowDimensions().width;
}

export function getAppWidth(): number {
  return Dimensions.get('window').width;
}

/** Of the whole screen: Android's window dimensions leave out the system's bars, below which the app lies. */
export function useAppHeight(): number {
  return useSafeAreaFrame().height;
}

export function AppFrame({ children }: { children: ReactNode }) {
  return children;
}
