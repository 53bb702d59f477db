/*
 * Holds the text pieces from which the contract is built, so that all its lines share one size,
 * line height and colour.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { lightTheme, spacing, typography } from '@/ui/theme';

interface TextPieceProps {
  children: ReactNode;
}

export const ContractText = ({ children }: TextPieceProps) => (
  <Text style={styles.text}>{children}</Text>
);

/** A numbered item. */
export const ContractItem = ({ children }: TextPieceProps) => (
  <Text style={[styles.text, styles.item]}>{children}</Text>
);

/** Stands within one of the others. */
export const BoldText = ({ children }: TextPieceProps) => (
  <Text style={styles.bold}>{children}</Text>
);

/**
 * Of several styles the later one wins: "title" must come last for its font size to replace that
 * of "text", while colour and line height stay.
 */
export const SectionTitle = ({ children }: TextPieceProps) => (
  <Text role="heading" style={[styles.text, styles.bold, styles.title]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  text: {
    color: lightTheme.text,
    fontSize: typography.secondary,
    lineHeight: 24,
    textAlign: 'justify',
  },
  item: { marginBottom: spacing.xs },
  bold: { fontWeight: '700' },
  title: { marginTop: spacing.md, marginBottom: spacing.xs, fontSize: typography.body },
});
