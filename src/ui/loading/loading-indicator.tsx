/*
 * Draws the spinner with an optional label and announces it to screen readers as a single progress
 * bar. The other loading views build on it and differ in size, colours and the box around it.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { LoadingVariant } from '@/core/loading';
import { darkTheme, lightTheme, typography } from '@/ui/theme';
import { LoadingGif } from './loading-gif';

/**
 * Width and height of the square spinner: `page`, for example, gives 64 by 64.
 */
const SIDES = { inline: 28, section: 44, page: 64, full: 72 } as const;

interface LoadingIndicatorProps {
  /** For dark backgrounds. */
  inverse?: boolean;
  /**
   * When missing or empty, no text is drawn, but screen readers still hear '加载中'.
   */
  label?: string;
  size?: keyof typeof SIDES;
  variant?: LoadingVariant;
}

export function LoadingIndicator({
  inverse = false,
  label,
  size = 'section',
  variant = 'dark',
}: LoadingIndicatorProps) {
  const side = SIDES[size];
  return (
    <View
      accessible
      aria-label={label || '加载中'}
      aria-live="polite"
      role="progressbar"
      style={size === 'inline' ? styles.row : styles.column}
    >
      <LoadingGif style={{ width: side, height: side }} variant={variant} />
      {label ? <Text style={[styles.label, inverse && styles.inverse]}>{label}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  label: { color: lightTheme.textSecondary, fontSize: typography.caption, lineHeight: 18 },
  inverse: { color: darkTheme.text },
});
