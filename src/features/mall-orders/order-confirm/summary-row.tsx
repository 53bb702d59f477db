/*
 * Draws a label and a sum at the two ends of one line; the caller hands over the sum as finished
 * text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

/** One sum of an order. */
export function SummaryRow({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

/**
 * A long label gives way and wraps, so that the sum keeps its room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  label: { ...pageText.secondary, flexShrink: 1 },
  value: { ...pageText.label, fontVariant: ['tabular-nums'] },
});
