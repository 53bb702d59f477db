/*
 * Fills the room with its children and draws the toast host after them, so that toasts lie on top.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppToastHost } from './app-toast-host';

export function FeedbackProvider({ children }: { children: ReactNode }) {
  return (
    <View style={styles.area}>
      {children}
      <AppToastHost />
    </View>
  );
}

/**
 * The area itself takes no presses; its children still do.
 */
const styles = StyleSheet.create({ area: { flex: 1, pointerEvents: 'box-none' } });
