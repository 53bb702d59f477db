/*
 * Draws a toast's texts centred on a dark, slightly see-through box. A title without a message may
 * run to three lines instead of two.
 */
import { StyleSheet, View } from 'react-native';
import { darkText } from '@/ui/text-styles';
import { darkTheme, radii, spacing } from '@/ui/theme';
import { ToastLines, type ToastLookProps } from './toast-lines';

export function DefaultToast(texts: ToastLookProps) {
  return (
    <View style={styles.box}>
      <ToastLines {...texts} loneTitleLines={3} styles={styles} />
    </View>
  );
}

/**
 * A one-line title needs 20 + 2 × 12 = 44 before borders, so minHeight decides there. Overrides
 * follow the spreads, or the spread colour would win.
 */
const styles = StyleSheet.create({
  box: {
    minWidth: 160,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderColor: darkTheme.border,
    borderRadius: radii.md,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: 'rgba(24, 25, 29, 0.96)',
  },
  title: { ...darkText.label, fontWeight: '600', textAlign: 'center' },
  message: {
    ...darkText.footnote,
    marginTop: 2,
    color: darkTheme.textSecondary,
    textAlign: 'center',
  },
});
