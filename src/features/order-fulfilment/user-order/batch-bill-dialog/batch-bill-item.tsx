/*
 * Draws one bill of the batch dialog as a checkbox. The whole row takes the press, and
 * SelectionMark only shows the state. Nothing is kept here: the card passes checked in and toggles
 * the bill's id on onPress.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SelectionMark } from '@/ui/form/selection-mark';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';
import type { BatchBillRow } from './batch-bill-rows';

interface BatchBillItemProps {
  /**
   * Its date, amount and work log are already formatted as text by summarizeStage.
   */
  row: BatchBillRow;
  checked: boolean;
  disabled: boolean;
  /**
   * Leaves out the divider, as the list has its own bottom border.
   */
  last: boolean;
  /**
   * Takes no argument, since the card has already bound the row's id.
   */
  onPress: () => void;
}

export function BatchBillItem({ row, checked, disabled, last, onPress }: BatchBillItemProps) {
  const { sequence, pushTime, amount, workload } = row;
  return (
    <PressArea
      aria-checked={checked}
      aria-label={`阶段账单 ${sequence}，${pushTime}，${amount}`}
      disabled={disabled}
      onPress={onPress}
      pressedOpacity={0.72}
      role="checkbox"
      style={[styles.row, !last && styles.divided, !checked && styles.unchecked]}
    >
      <SelectionMark selected={checked} square />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={[pageText.title, styles.title]}>阶段账单 {sequence}</Text>
          <Text style={pageText.title}>{amount}</Text>
        </View>
        <Text style={pageText.footnote}>提交于 {pushTime}</Text>
        <Text numberOfLines={2} style={pageText.caption}>
          工作日志：{workload}
        </Text>
      </View>
    </PressArea>
  );
}

/**
 * An unchecked row is faded but can still be pressed, which ticks it again.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    marginHorizontal: spacing.md,
    paddingVertical: 10,
  },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: o.border },
  unchecked: { opacity: 0.58 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', gap: spacing.xs },
  title: { flex: 1 },
});
