import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface InfoRowProps {
  label: string;
  /** Stands where there are no children. */
  value?: string;
  /** The last row of a card needs no line below it. */
  noLine?: boolean;
  children?: ReactNode;
}

/** One fact about a person, to be read. */
export function InfoRow({ label, value, noLine, children }: InfoRowProps) {
  return (
    <View style={[styles.row, noLine && styles.lastRow]}>
      <Text style={pageText.secondary}>{label}</Text>
      {children || <Text style={infoTextStyle}>{value}</Text>}
    </View>
  );
}

export const infoTextStyle = { ...pageText.label, flex: 1, textAlign: 'right' } as const;

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    gap: spacing.md,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: firstLevelTheme.border,
  },
  lastRow: { borderBottomWidth: 0 },
});
