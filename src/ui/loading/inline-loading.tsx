/*
 * Draws a small pill with a spinner and an optional label beside it, for use within other content.
 */
import { StyleSheet, View } from 'react-native';
import type { LoadingVariant } from '@/core/loading';
import { darkTheme, lightTheme, radii, spacing } from '@/ui/theme';
import { LoadingIndicator } from './loading-indicator';

interface InlineLoadingProps {
  variant?: LoadingVariant;
  loadingText?: string;
}

/**
 * Without `loadingText` the pill shows the spinner alone, and the indicator falls back to its own
 * spoken label.
 */
export function InlineLoading({ variant = 'dark', loadingText }: InlineLoadingProps) {
  // `white` turns on the dark pill and the light label together, so the text stays readable.
  const onDark = variant === 'white';
  return (
    <View style={[styles.pill, onDark && styles.darkPill]}>
      <LoadingIndicator inverse={onDark} label={loadingText} size="inline" variant={variant} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    paddingHorizontal: spacing.sm,
    paddingVertical: 6,
    borderRadius: radii.md,
    backgroundColor: lightTheme.surfaceMuted,
  },
  darkPill: { backgroundColor: darkTheme.surfaceMuted },
});
