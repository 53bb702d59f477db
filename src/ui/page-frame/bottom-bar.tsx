/*
 * Draws a bar whose ground reaches down through the bottom safe area, while its padding keeps the
 * buttons above it. It isn't absolute, so it takes its own height from the page's column.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';

interface BottomBarProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Holds a page's buttons at its lower edge, below what scrolls. */
export function BottomBar({ children, style }: BottomBarProps) {
  // A `paddingBottom` in `style` replaces this sum, the inset included.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom + spacing.sm }, style]}>{children}</View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: spacing.xs,
    paddingHorizontal: layout.pagePadding,
    paddingTop: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: firstLevelTheme.border,
    backgroundColor: firstLevelTheme.surface,
  },
});
