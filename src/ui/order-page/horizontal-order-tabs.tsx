/*
 * Gives the shared `Tabs` the look of the order pages, passing the tabs, the active key and the
 * callback through as they are.
 */
import { StyleSheet } from 'react-native';
import { commerce } from '@/ui/commerce';
import { Tabs } from '@/ui/tabs/tabs';
import { firstLevelTheme, spacing } from '@/ui/theme';

interface HorizontalOrderTabsProps<Key extends string> {
  tabs: readonly { key: Key; label: string }[];
  /** May be that of no tab. */
  activeKey: Key;
  /** Also called for the marked tab. */
  onChange: (key: Key) => void;
}

export function HorizontalOrderTabs<Key extends string>(props: HorizontalOrderTabsProps<Key>) {
  // `scrolls` and `styles` come after the spread, so nothing in the props can replace them.
  return <Tabs {...props} scrolls styles={styles} />;
}

const styles = StyleSheet.create({
  bar: {
    gap: spacing.xxs,
    paddingHorizontal: spacing.sm,
    borderBottomWidth: 0,
    backgroundColor: commerce.cardBg,
  },
  tab: { minWidth: 44, minHeight: 50, paddingHorizontal: 10 },
  chosenLabel: { fontWeight: '600' },
  line: { width: 18, height: 3, backgroundColor: firstLevelTheme.text },
});
