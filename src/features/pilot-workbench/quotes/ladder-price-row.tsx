/*
 * Draws one step of the price ladder in two lines, the range with its unit above and the price
 * below. It keeps nothing itself: each edit goes up as raw text with the name of its field, and
 * the caller knows which step it belongs to.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TextField } from '@/ui/form/text-field';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import { BADGE_SIZE, NumberBadge } from './number-badge';
import type { LadderFormRow } from './quote-form-state';

interface LadderPriceRowProps {
  index: number;
  row: LadderFormRow;
  onChange: (field: keyof LadderFormRow, text: string) => void;
}

export function LadderPriceRow({ index, row, onChange }: LadderPriceRowProps) {
  // Makes label, handler and value from one field name, so that an input can't show one field and
  // change another. Index 1 with 单价 gives 第2条阶梯单价, which keeps the inputs of different steps
  // apart.
  const bind = (field: keyof LadderFormRow, title: string) => ({
    label: `第${index + 1}条阶梯${title}`,
    onChangeText: (text: string) => onChange(field, text),
    value: row[field],
  });
  return (
    <View style={styles.rows}>
      <View style={styles.row}>
        <NumberBadge index={index} />
        <TextField
          {...bind('start', '起始值')}
          keyboardType="numeric"
          placeholder="起始"
          style={styles.input}
        />
        <Text style={pageText.secondary}>—</Text>
        <TextField
          {...bind('end', '结束值')}
          keyboardType="numeric"
          placeholder="结束"
          style={styles.input}
        />
        <TextField {...bind('unit', '单位')} placeholder="单位" style={styles.unit} />
      </View>
      <View style={styles.row}>
        <Text style={styles.currency}>¥</Text>
        <TextField
          {...bind('price', '单价')}
          keyboardType="decimal-pad"
          placeholder="请输入单价"
          style={styles.price}
        />
      </View>
    </View>
  );
}

/**
 * The ¥ is as wide as a badge of the default size and both lines have the same gap, so the price
 * field begins right below the start field.
 */
const styles = StyleSheet.create({
  rows: { gap: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  input: { flex: 1, paddingHorizontal: spacing.xxs, textAlign: 'center' },
  unit: { width: 64, paddingHorizontal: spacing.xxs, textAlign: 'center' },
  currency: { ...pageText.title, width: BADGE_SIZE, textAlign: 'center' },
  price: { flex: 1 },
});
