import { StyleSheet, Text, View } from 'react-native';
import { o } from '@/ui/order-tokens';
import { PressArea } from '@/ui/press-area';
import { pageText } from '@/ui/text-styles';
import { radii, spacing } from '@/ui/theme';
import { QUOTE_TYPES } from './quote-types';

interface QuoteTypeChipsProps {
  selected: number;
  onSelect: (quoteType: number) => void;
}

export function QuoteTypeChips({ selected, onSelect }: QuoteTypeChipsProps) {
  return (
    <View role="tablist" style={styles.row}>
      {QUOTE_TYPES.map(({ quoteType, label }) => {
        const isSelected = quoteType === selected;
        return (
          <PressArea
            aria-selected={isSelected}
            hitSlop={CHIP_SLOP}
            key={quoteType}
            onPress={() => onSelect(quoteType)}
            role="tab"
            style={[styles.chip, isSelected && styles.selectedChip]}
          >
            <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
          </PressArea>
        );
      })}
    </View>
  );
}

const CHIP_SLOP = { top: 6, bottom: 6 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: o.pagePadding,
    paddingVertical: spacing.sm,
  },
  chip: {
    flex: 1,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.pill,
    backgroundColor: o.cardBg,
  },
  selectedChip: { backgroundColor: o.control },
  label: { ...pageText.secondary, fontWeight: '500' },
  selectedLabel: { color: o.controlText },
});
