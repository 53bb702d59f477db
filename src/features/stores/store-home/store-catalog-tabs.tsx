/*
 * Draws the bar that switches between a shop's kinds of goods. A single kind becomes a heading, up
 * to four share the bar, and more of them scroll.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useAppWidth } from '@/platform/app-frame';
import type { StoreHomeDetail } from '@/services/api/store';
import { Tabs } from '@/ui/tabs/tabs';
import { pageText } from '@/ui/text-styles';
import { layout } from '@/ui/theme';
import { storeTheme } from './store-theme';

/** More of them don't fit beside each other. */
const MOST_IN_VIEW = 4;
/**
 * The narrowest a scrolling tab may get. In a bar of 390, 390 / 78 - 0.5 is 4.5, rounded down to
 * 4, plus 0.5 makes 4.5 tabs in view, each about 86.7 wide.
 */
const LEAST_WIDTH = 78;

interface StoreCatalogTabsProps {
  tabs: StoreHomeDetail['tabs'];
  activeKey: string | undefined;
  /**
   * Called only for a tab other than the active one; pressing that again does nothing.
   */
  onChange: (key: string) => void;
}

export function StoreCatalogTabs({ tabs, activeKey, onChange }: StoreCatalogTabsProps) {
  const barWidth = useAppWidth();
  // With one kind there is nothing to choose, so no tab is offered to press.
  if (tabs.length === 1) {
    return (
      <View style={[styles.bar, styles.single]}>
        <Text role="heading" style={styles.title}>
          {tabs[0].label}
        </Text>
      </View>
    );
  }
  const scrolls = tabs.length > MOST_IN_VIEW;
  // The bar's end cuts a tab in half, which tells that there are more.
  const inView = Math.floor(barWidth / LEAST_WIDTH - 0.5) + 0.5;
  return (
    <View style={styles.bar}>
      <Tabs
        activeKey={activeKey}
        onChange={(key) => key !== activeKey && onChange(key)}
        scrolls={scrolls}
        styles={scrolls ? { tab: { minWidth: barWidth / inView } } : undefined}
        tabs={tabs}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: storeTheme.surface },
  single: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: layout.pagePadding,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: storeTheme.divider,
  },
  title: { ...pageText.label, fontWeight: '700' },
});
