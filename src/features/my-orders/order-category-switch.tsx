/*
 * Hands a fixed set of order categories to the shared tabs in their segmented look, along with the
 * marked key and the change handler. The category type is derived from that set, so a key added
 * there widens the type by itself.
 */
import { StyleSheet } from 'react-native';
import { segments } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { layout, spacing } from '@/ui/theme';

const CATEGORIES = [
  { key: 'work', label: '作业' },
  { key: 'mall', label: '购物' },
  { key: 'school', label: '飞校' },
] as const;

export type OrderCategory = (typeof CATEGORIES)[number]['key'];

interface OrderCategorySwitchProps {
  activeKey: OrderCategory;
  /** Also called for the marked category. */
  onChange: (key: OrderCategory) => void;
}

export function OrderCategorySwitch(props: OrderCategorySwitchProps) {
  return <Tabs {...props} look={segments} styles={styles} tabs={CATEGORIES} />;
}

const styles = StyleSheet.create({
  bar: {
    marginTop: spacing.sm,
    marginHorizontal: layout.pagePadding,
    marginBottom: spacing.xxs,
  },
});
