import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DialogButtons } from './dialog-buttons';
import { lightTheme, radii, spacing, typography } from './theme';

interface DialogCardProps extends ComponentProps<typeof DialogButtons> {
  title: string;
  children: ReactNode;
}

/**
 * A dialog's white card with its two answers. What stands between scrolls when it is larger than the
 * screen, as it may be with large text, so that the answers stay in reach.
 */
export function DialogCard({ title, children, ...buttons }: DialogCardProps) {
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.content}>{children}</ScrollView>
      <DialogButtons {...buttons} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '84%',
    maxWidth: 360,
    flexShrink: 1,
    alignSelf: 'center',
    marginVertical: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.lg,
    backgroundColor: lightTheme.surface,
  },
  title: {
    paddingBottom: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightTheme.border,
    color: lightTheme.text,
    fontSize: typography.section,
    fontWeight: '700',
    textAlign: 'center',
  },
  content: { flexGrow: 0, flexShrink: 1, paddingTop: spacing.sm },
});
