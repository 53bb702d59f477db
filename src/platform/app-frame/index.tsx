import type { ReactNode } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';

/** Width of the area that the app is drawn in. */
export function useAppWidth(): number {
  return useWindowDimensions().width;
}

export function getAppWidth(): number {
  return Dimensions.get('window').width;
}

export function useAppHeight(): number {
  return useWindowDimensions().height;
}

export function AppFrame({ children }: { children: ReactNode }) {
  return children;
}
