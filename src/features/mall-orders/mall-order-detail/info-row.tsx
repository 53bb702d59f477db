/*
 * Sets a label and its selectable value at the two ends of one row; the value may shrink and wrap,
 * so a long one stays inside the row, while short rows keep a height of 36.
 */
import { StyleSheet, Text, View } from 'react-native';
import { commerce } from '@/ui/commerce';
import { pageText } from '@/ui/text-styles';

export function InfoRow({ label, value }: { label: string; value: string }) {
  return (
    <View style={styles.row}>
      <Text style={pageText.caption}>{label}</Text>
      <Text selectable style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 4,
  },
  value: { ...pageText.caption, flexShrink: 1, color: commerce.text, textAlign: 'right' },
});
