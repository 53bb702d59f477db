/*
 * Shows the kinds of work as a row of chips, with the selected one held by the parent.
 */
import { StyleSheet } from 'react-native';
import { o } from '@/ui/order-tokens';
import { chips } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { spacing } from '@/ui/theme';
import { QUOTE_TYPES } from './quote-types';

interface QuoteTypeChipsProps {
  selected: number;
  onSelect: (quoteType: number) => void;
}

/**
 * The numeric quoteType is the key of its tab, so onSelect can be passed on as the change handler
 * without any conversion.
 */
const TABS = QUOTE_TYPES.map(({ quoteType, label }) => ({ key: quoteType, label }));

export function QuoteTypeChips({ selected, onSelect }: QuoteTypeChipsProps) {
  return <Tabs activeKey={selected} look={chips} onChange={onSelect} styles={styles} tabs={TABS} />;
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: o.pagePadding, paddingVertical: spacing.sm },
  tab: { paddingHorizontal: 0, borderColor: o.borderStrong, backgroundColor: o.cardBg },
});
