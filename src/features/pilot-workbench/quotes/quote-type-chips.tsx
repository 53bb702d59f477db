import { StyleSheet, View } from 'react-native';
import { Chip } from '@/ui/chip';
import { o } from '@/ui/order-tokens';
import { spacing } from '@/ui/theme';
import { QUOTE_TYPES } from './quote-types';

interface QuoteTypeChipsProps {
  selected: number;
  onSelect: (quoteType: number) => void;
}

export function QuoteTypeChips({ selected, onSelect }: QuoteTypeChipsProps) {
  return (
    <View role="tablist" style={styles.row}>
      {QUOTE_TYPES.map(({ quoteType, label }) => (
        <Chip
          chosen={quoteType === selected}
          key={quoteType}
          onPress={() => onSelect(quoteType)}
          role="tab"
          style={styles.chip}
          title={label}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: o.pagePadding,
    paddingVertical: spacing.sm,
  },
  chip: { flex: 1, paddingHorizontal: 0 },
});
