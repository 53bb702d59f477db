/*
 * Shows what a search found, one tab at a time. The keyword, the chosen tab and the source go to
 * `useSearchResults`, which loads just the list that tab needs, and the matching content component
 * draws it. While that list loads or after it failed, a single state view takes the place of both
 * tabs and rows.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ProductSource } from '@/features/mall/product-source';
import { ListEmptyState } from '@/ui/list-empty-state';
import { chips } from '@/ui/tabs/looks';
import { Tabs } from '@/ui/tabs/tabs';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { BrandContent } from './brand-content';
import { DroneContent } from './drone-content';
import { StoreContent } from './store-content';
import { type ResultTab, useSearchResults } from './use-search-results';

interface SearchResultsProps {
  /** Another object for each search, also for the same keyword. */
  search: { keyword: string };
  source: ProductSource;
}

export function SearchResults({ search, source }: SearchResultsProps) {
  const tabs = TABS[source];
  // Opens on the first tab, which is the brands for `scene` and the shops for `secondHand`. The
  // choice lasts as long as the results stay mounted, so a new keyword is searched in the tab last
  // chosen.
  const [tab, setTab] = useState(tabs[0].key);
  const { data, loading, error, retry } = useSearchResults(search.keyword, tab, source);
  const { bottom } = useSafeAreaInsets();

  // An effect event sees the latest `error` without making it a dependency. If the effect ran on
  // every change of `error`, each failure would start the next try by itself. With no failure on
  // show, a repeated search does nothing here.
  const retryFailed = useEffectEvent(() => {
    if (error) retry();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: who searches again wants another try.
  useEffect(() => retryFailed(), [search]);

  if (loading || error) {
    return (
      <ListEmptyState
        error={error}
        loading={loading}
        loadingText="搜索中..."
        onRetry={retry}
        style={styles.ground}
      />
    );
  }
  // The bottom inset is added to the padding, so the last row can be scrolled clear of the
  // screen's edge. `handled` lets a press on a row count while the keyboard is still open.
  return (
    <View style={[styles.results, styles.ground]}>
      <View style={styles.bar}>
        <Tabs activeKey={tab} look={chips} onChange={setTab} tabs={tabs} />
      </View>
      <ScrollView
        contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.lg }]}
        keyboardShouldPersistTaps="handled"
      >
        {tab === 'brand' && <BrandContent brands={data.brands} />}
        {tab === 'store' && <StoreContent source={source} stores={data.stores} />}
        {tab === 'drone' && <DroneContent products={data.products} source={source} />}
      </ScrollView>
    </View>
  );
}

/**
 * The first entry of each source is the tab that opens, so the order matters and no list may be
 * empty. The keys are shared but the labels differ: `drone` reads 无人机 for one source and 商品 for
 * the other.
 */
const TABS: Record<ProductSource, { key: ResultTab; label: string }[]> = {
  scene: [
    { key: 'brand', label: '品牌' },
    { key: 'store', label: '门店' },
    { key: 'drone', label: '无人机' },
  ],
  secondHand: [
    { key: 'store', label: '店铺' },
    { key: 'drone', label: '商品' },
  ],
};

/**
 * `flexGrow` lets short content, such as an empty state, spread over the free height.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: firstLevelTheme.content },
  results: { flex: 1 },
  bar: {
    paddingHorizontal: layout.pagePadding,
    paddingVertical: spacing.xs,
    backgroundColor: firstLevelTheme.surface,
  },
  content: { flexGrow: 1, gap: spacing.sm, padding: layout.pagePadding },
});
