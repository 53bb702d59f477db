/*
 * Draws a toast's texts on a soft orange box with a coloured strip at its left. The strip has no
 * height of its own: the row stretches it to that of the text column.
 */
import { StyleSheet, View } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { lightTheme, palette, radii, spacing } from '@/ui/theme';
import { ToastLines, type ToastLookProps } from './toast-lines';

export function AccentToast(texts: ToastLookProps) {
  return (
    <View style={styles.box}>
      <View style={styles.bar} />
      <View style={styles.column}>
        <ToastLines {...texts} styles={styles} />
      </View>
    </View>
  );
}

/**
 * Hiding the overflow cuts the square strip to the box's round corners. The column may shrink, so
 * long texts wrap inside the box.
 */
const styles = StyleSheet.create({
  box: {
    minWidth: 200,
    flexDirection: 'row',
    overflow: 'hidden',
    borderColor: '#FFD9C2',
    borderRadius: radii.md,
    borderWidth: StyleSheet.hairlineWidth,
    backgroundColor: palette.orangeSoft,
  },
  bar: { width: 4, backgroundColor: palette.orange },
  column: {
    flexShrink: 1,
    alignItems: 'flex-start',
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  title: { ...pageText.label, fontWeight: '700' },
  message: { ...pageText.footnote, marginTop: 2, color: lightTheme.textSecondary },
});
