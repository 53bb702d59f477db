/*
 * Shows how many bills are ticked and ticks or unticks them all with one press. It only reports
 * the wish through onChange; the card changes the selection and passes the new count back.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SelectionMark } from '@/ui/form/selection-mark';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { spacing } from '@/ui/theme';

interface SelectAllRowProps {
  count: number;
  tickedCount: number;
  disabled: boolean;
  onChange: (all: boolean) => void;
}

export function SelectAllRow({ count, tickedCount, disabled, onChange }: SelectAllRowProps) {
  // Without the check on count, an empty list would look ticked, as 0 equals 0. With 2 of 3 ticked
  // this is false, so a press ticks the rest.
  const allTicked = count > 0 && tickedCount === count;
  // Names what a press will do, not the present state.
  const name = allTicked ? '取消全选' : '全选';
  return (
    <PressArea
      aria-checked={allTicked}
      aria-label={`${name}账单`}
      disabled={disabled || count === 0}
      onPress={() => onChange(!allTicked)}
      role="checkbox"
      style={styles.row}
    >
      <View style={styles.texts}>
        <Text style={pageText.title}>待确认账单</Text>
        <Text style={pageText.footnote}>
          共 {count} 笔，已选 {tickedCount} 笔
        </Text>
      </View>
      <Text style={pageText.secondary}>{name}</Text>
      <SelectionMark selected={allTicked} square />
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.sm,
  },
  texts: { flex: 1 },
});
