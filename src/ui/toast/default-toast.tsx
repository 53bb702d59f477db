import { StyleSheet, View } from 'react-native';
import { darkTheme, radii, spacing, typography } from '@/ui/theme';
import { ToastLines, type ToastLookProps } from './toast-lines';

export function DefaultToast(texts: ToastLookProps) {
  return (
    <View style={styles.box}>
      <ToastLines {...texts} loneTitleLines={3} styles={styles} />
    </View>
  );
}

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
  title: {
    color: darkTheme.text,
    fontSize: typography.secondary,
    fontWeight: '600',
    lineHeight: 20,
    textAlign: 'center',
  },
  message: {
    marginTop: 2,
    color: darkTheme.textSecondary,
    fontSize: typography.footnote,
    lineHeight: 18,
    textAlign: 'center',
  },
});
