import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Holds what a page consists of. Browsers' screen readers jump there, past the app's own bars. */
export function MainArea({ children }: { children: ReactNode }) {
  return (
    <View role="main" style={styles.area}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
});
