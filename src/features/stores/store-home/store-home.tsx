import { isValidElement, memo, type ReactElement, useCallback, useMemo, useRef } from 'react';
import { type FlatList, type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppHeight } from '@/platform/app-frame';
import { followsRows } from '@/platform/list-updates';
import type { StoreCatalogItem, StoreHomeDetail } from '@/services/api/store';
import { isCovered } from '@/ui/is-covered';
import { InlineLoading } from '@/ui/loading';
import { PaginatedFlatList } from '@/ui/paged-list';
import type { PagedListView } from '@/ui/paged-list/paged-list';
import { layout, spacing } from '@/ui/theme';
import { CatalogEmptyState } from './catalog-empty-state';
import { ROW_HEIGHT, StoreCatalogRow, toRowKey } from './store-catalog-row';
import { StoreCatalogTabs } from './store-catalog-tabs';
import { StoreHeader } from './store-header';
import { storeTheme } from './store-theme';
import { useOpenItem } from './use-open-item';
import { useStoreContact } from './use-store-contact';

const TABS_HEIGHT = 48;

interface StoreHomeProps {
  merchantId: string;
  detail: StoreHomeDetail;
  /** The open one; a shop may have none. */
  tab: string | undefined;
  /** Stays the same function, so that rows aren't drawn anew. */
  onChangeTab: (key: string) => void;
  /** What the open tab holds. */
  shelf: PagedListView<StoreCatalogItem>;
  onLoadMore: () => void;
  onRetry: () => void;
  onRefresh: () => Promise<boolean>;
}

/** The shop's head, which scrolls away, above its tabs, which stay, and the rows of the open one. */
export function StoreHome({
  merchantId,
  detail,
  tab,
  onChangeTab,
  shelf,
  onLoadMore,
  onRetry,
  onRefresh,
}: StoreHomeProps) {
  const { tabs } = detail;
  const { items, loadingMore } = shelf;
  const openItem = useOpenItem(merchantId);
  const list = useRef<FlatList<Row>>(null);
  const headHeight = useRef(0);
  const offset = useRef(0);

  const changeTab = useCallback(
    (key: string) => {
      // Other rows begin at their first one, below the tabs.
      if (offset.current > headHeight.current) {
        list.current?.scrollToOffset({ animated: false, offset: headHeight.current });
      }
      onChangeTab(key);
    },
    [onChangeTab],
  );

  const rows = useMemo(() => {
    if (tabs.length === 0) return items;
    const strip = <StoreCatalogTabs activeKey={tab} onChange={changeTab} tabs={tabs} />;
    return [strip, ...items];
  }, [tabs, tab, changeTab, items]);

  const renderRow = useCallback(
    ({ item }: ListRenderItemInfo<Row>) =>
      isValidElement(item) ? item : <StoreCatalogRow item={item} onPress={openItem} />,
    [openItem],
  );

  const { top, bottom } = useSafeAreaInsets();
  const bars = top + layout.headerHeight + (tabs.length > 0 ? TABS_HEIGHT : 0);
  // Few rows fill the window too, or the tabs couldn't reach its top.
  const minHeight = Math.max(220, useAppHeight() - bars);

  return (
    <PaginatedFlatList
      boundedRefreshProps={REFRESH_PROPS}
      data={rows}
      emptyContentStyle={null}
      hasMore={shelf.hasMore}
      initialLoading={shelf.initialLoading}
      initialNumToRender={FIRST_ROWS}
      keyExtractor={toKey}
      ListEmptyComponent={null}
      ListFooterComponent={
        items.length === 0 ? (
          <CatalogEmptyState
            error={shelf.error}
            loading={shelf.initialLoading}
            minHeight={minHeight}
            onRetry={onRetry}
          />
        ) : (
          <View
            style={[
              styles.rest,
              { minHeight: Math.max(bottom, minHeight - items.length * ROW_HEIGHT) },
            ]}
          >
            {loadingMore && <InlineLoading />}
          </View>
        )
      }
      ListFooterComponentStyle={followsRows}
      ListHeaderComponent={
        <View
          onLayout={({ nativeEvent }) => {
            if (!isCovered(nativeEvent.layout)) headHeight.current = nativeEvent.layout.height;
          }}
        >
          <Head detail={detail} />
        </View>
      }
      loadingMore={loadingMore}
      onEndReachedThreshold={0.35}
      onLoadMore={onLoadMore}
      onRefresh={onRefresh}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      pullToRefreshMode="bounded"
      ref={list}
      refreshing={shelf.refreshing}
      renderItem={renderRow}
      stickyHeaderIndices={tabs.length > 0 ? TABS_PLACE : undefined}
    />
  );
}

/** Isn't drawn anew whenever rows come. */
const Head = memo(function Head({ detail }: { detail: StoreHomeDetail }) {
  return <StoreHeader detail={detail} {...useStoreContact(detail)} />;
});

/** The tabs themselves are the first row. */
type Row = StoreCatalogItem | ReactElement;

const toKey = (row: Row) => (isValidElement(row) ? 'tabs' : toRowKey(row));

/** The tabs, and what a phone shows of their rows below the head. The rest follows when those can be read. */
const FIRST_ROWS = 7;

/** Below the head. */
const TABS_PLACE = [1];

const REFRESH_PROPS = {
  refreshBackgroundColor: storeTheme.chrome,
  refreshTopInset: 0,
  refreshVariant: 'dark',
} as const;

const styles = StyleSheet.create({
  rest: { paddingTop: spacing.sm, backgroundColor: storeTheme.surface },
});
