import { type ReactNode, useSyncExternalStore } from 'react';
import { Dimensions, StyleSheet, useWindowDimensions, View } from 'react-native';

const WIDEST_PHONE = 480;
const COLUMN_WIDTH = 430;

function appWidthIn(windowWidth: number): number {
  return windowWidth > WIDEST_PHONE ? COLUMN_WIDTH : windowWidth;
}

/** Width of the area that the app is drawn in. */
export function useAppWidth(): number {
  return appWidthIn(useWindowDimensions().width);
}

export function getAppWidth(): number {
  return appWidthIn(Dimensions.get('window').width);
}

/** The page's height. That of the toolkit's window shrinks while a phone's keyboard is open. */
export function useAppHeight(): number {
  return useSyncExternalStore(watchSize, () => document.documentElement.clientHeight);
}

function watchSize(onChange: () => void): () => void {
  window.addEventListener('resize', onChange);
  return () => window.removeEventListener('resize', onChange);
}

/** A wide browser window shows the app in a phone-wide column. */
export function AppFrame({ children }: { children: ReactNode }) {
  // Both views stay in every window, or the app would start anew when its window is resized.
  const wide = useWindowDimensions().width > WIDEST_PHONE;
  return (
    <View style={[styles.ground, wide && styles.dark]}>
      <View style={[styles.column, wide && styles.phoneWide]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  dark: { backgroundColor: '#08080A' },
  column: { flex: 1, width: '100%', alignSelf: 'center' },
  // Clipped, so that pictures that run off the column's edge don't lie on the ground beside it.
  phoneWide: { maxWidth: COLUMN_WIDTH, overflow: 'hidden' },
});
