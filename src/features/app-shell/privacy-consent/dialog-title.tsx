/*
 * Draws a centred dialog title above a hairline and marks it as a header for screen readers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { lightTheme, spacing, typography } from '@/ui/theme';

export function DialogTitle({ title }: { title: string }) {
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

/**
 * The line belongs to the View, with the same space above it as below.
 */
const styles = StyleSheet.create({
  header: {
    marginBottom: spacing.sm,
    paddingBottom: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightTheme.border,
  },
  title: {
    color: lightTheme.text,
    fontSize: typography.section,
    fontWeight: '700',
    textAlign: 'center',
  },
});
