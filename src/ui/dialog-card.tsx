import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DialogButtons } from './dialog-buttons';
import { Heading } from './heading';
import { pageText } from './text-styles';
import { lightTheme, radii, spacing } from './theme';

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
      <Heading style={styles.title} title={title} />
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
    ...pageText.section,
    paddingBottom: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightTheme.border,
    textAlign: 'center',
  },
  content: { flexGrow: 0, flexShrink: 1, paddingTop: spacing.sm },
});
