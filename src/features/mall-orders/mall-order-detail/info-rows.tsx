import { StyleSheet, Text, View } from 'react-native';
import { commerce } from '@/ui/commerce';
import { pageText } from '@/ui/text-styles';

/** Names with their values; those without a value are left out. */
export function InfoRows({ rows }: { rows: Record<string, string | undefined> }) {
  return (
    <View style={styles.rows}>
      {Object.entries(rows).map(
        ([label, value]) =>
          value && (
            <View key={label} style={styles.row}>
              <Text style={pageText.caption}>{label}</Text>
              <Text selectable style={styles.value}>
                {value}
              </Text>
            </View>
          ),
      )}
    </View>
  );
}

const ROW_SPACE = 8;

const styles = StyleSheet.create({
  // The first and the last text stand as far from the card's edge as whatever else it holds.
  rows: { marginVertical: -ROW_SPACE },
  row: { flexDirection: 'row', gap: 16, paddingVertical: ROW_SPACE },
  value: { ...pageText.caption, flex: 1, color: commerce.text, textAlign: 'right' },
});
