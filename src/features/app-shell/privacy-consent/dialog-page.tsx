/*
 * Stacks a title, a scrolling body and the answer buttons. They come as a fragment, so the
 * container around them sets the width and the height they may take.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { DialogButtons } from '@/ui/dialog-buttons';
import { lightTheme, palette, spacing, typography } from '@/ui/theme';

/**
 * Extends the button props, so whatever DialogButtons accepts can be given to the page.
 */
interface DialogPageProps extends ComponentProps<typeof DialogButtons> {
  title: string;
  children: ReactNode;
}

/** The texts scroll when they are larger than the screen; the answers always stay in reach. */
export function DialogPage({ title, children, ...buttons }: DialogPageProps) {
  // The blue stands before the spread, so a caller's own primaryColor wins over it.
  return (
    <>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <ScrollView style={styles.texts}>{children}</ScrollView>
      <DialogButtons primaryColor={palette.blue} {...buttons} />
    </>
  );
}

/**
 * The body shrinks but doesn't grow, so short texts leave no gap above the buttons.
 */
const styles = StyleSheet.create({
  title: {
    paddingBottom: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: lightTheme.border,
    color: lightTheme.text,
    fontSize: typography.section,
    fontWeight: '700',
    textAlign: 'center',
  },
  texts: { flexGrow: 0, flexShrink: 1, paddingTop: spacing.sm },
});

export const dialogStyles = StyleSheet.create({
  text: { color: lightTheme.textSecondary, fontSize: typography.secondary, lineHeight: 22 },
});
