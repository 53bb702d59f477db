import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const INSETS = { top: 44, right: 0, bottom: 34, left: 0 };

/** Wraps what a test draws in the insets of a phone with a notch. */
export function SafeArea({ children }: { children: ReactNode }) {
  return <SafeAreaInsetsContext value={INSETS}>{children}</SafeAreaInsetsContext>;
}
