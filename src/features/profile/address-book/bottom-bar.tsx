/*
 * Wraps the buttons in a column with a hairline above and a padding that follows the device's
 * bottom inset.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { o } from '@/ui/order-tokens';
import { spacing } from '@/ui/theme';

/** Holds a page's buttons near its bottom edge. */
export function BottomBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  // The inset is added to the padding, so the buttons keep spacing.sm below them even where the
  // inset is 0.
  return <View style={[styles.bar, { paddingBottom: bottom + spacing.sm }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    gap: spacing.xs,
    paddingHorizontal: o.pagePadding,
    paddingTop: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: o.border,
    backgroundColor: o.cardBg,
  },
});
