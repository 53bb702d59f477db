import { StyleSheet, Text, View } from 'react-native';
import { darkTheme, radii, spacing, typography } from '@/ui/theme';
import type { ToastLookProps } from './toast-look-props';

export function DefaultToast({ title, message }: ToastLookProps) {
  const detail = message?.trim();
  return (
    <View style={styles.box}>
      {title ? (
        <Text numberOfLines={detail ? 2 : 3} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {detail ? (
        <Text numberOfLines={2} style={styles.message}>
          {detail}
        </Text>
      ) : null}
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
