/*
 * Lists the merchants of one kind on two tabs, recommended and nearby. The kind selects the title,
 * texts, banner and routes from a table, so one page serves all kinds. The hook loads the rows for
 * the chosen tab and tells whether a position is lacking, and the page turns that state into the
 * list's empty, loading and error displays. Pressing a row opens the merchant's profile.
 */
import Store from 'lucide-react-native/icons/store';
import { useCallback, useState } from 'react';
import { type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { useRouteParams } from '@/core/navigation/use-route-params';
import { MERCHANT_KINDS } from '@/features/stores/merchant-kinds';
import { useAppWidth } from '@/platform/app-frame';
import type { NearbyServiceItem, StoreKind } from '@/services/api/store';
import { BannerCarousel } from '@/ui/banner-carousel';
import { Icon } from '@/ui/icon';
import { MerchantRow } from '@/ui/merchant-row/merchant-row';
import { BarPage } from '@/ui/page-frame/bar-page';
import { ListLoadMoreFooter, PaginatedFlatList, toPaginatedFlatListProps } from '@/ui/paged-list';
import { SearchEntry } from '@/ui/search/search-entry';
import { Tabs } from '@/ui/tabs/tabs';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { type DirectoryTab, getMerchantId, useMerchants } from './use-merchants';

/** The local merchants of one kind. */
export function MerchantShopListPage({ kind }: { kind: StoreKind }) {
  const { directory, search, toProfile } = MERCHANT_KINDS[kind];
  // The type names the farm shops' route, though the page reads the same parameter for every kind.
  const { view } = useRouteParams<'/circle/farm-res'>();
  // The route only decides the first tab: 'nearby' opens that one, and anything else the
  // recommended one. Later changes live in this state alone.
  const [tab, setTab] = useState<DirectoryTab>(view === 'nearby' ? 'nearby' : 'recommend');
  const { list, needsPosition } = useMerchants(kind, tab);
  const { bottom } = useSafeAreaInsets();
  // The banner sits inside the side padding of the top block, so both sides are taken off the
  // app's width.
  const bannerWidth = useAppWidth() - 2 * layout.pagePadding;
  const openOnce = useOpenOnce();

  // Keeps its identity while the kind stays the same and openOnce does, so a new render of the
  // page alone gives the list no new row renderer.
  const renderRow = useCallback(
    ({ item }: ListRenderItemInfo<NearbyServiceItem>) => (
      <ShopListItem onPress={() => openOnce(toProfile(item.merchantId))} shop={item} />
    ),
    [openOnce, toProfile],
  );

  // A missing position gets its own empty text and switches off the initial loading display, since
  // no nearby request is under way then. The list's own error is replaced by a fixed sentence. The
  // footer exists only while more rows load.
  return (
    <BarPage style={styles.page} title={directory.title}>
      <View style={styles.top}>
        <SearchEntry page={search.path} text={directory.searchText} />
        <BannerCarousel tagId={directory.bannerTag} width={bannerWidth} />
      </View>
      <View style={styles.panel}>
        <Tabs activeKey={tab} onChange={setTab} tabs={TABS} />
        <PaginatedFlatList
          {...toPaginatedFlatListProps(list)}
          bounces={false}
          contentContainerStyle={{ paddingBottom: bottom }}
          emptyProps={{
            emptyText: needsPosition ? '开启定位后查看附近门店' : directory.emptyText,
            loadingText: '正在加载附近服务...',
            style: styles.empty,
          }}
          error={list.error && '列表加载失败，请稍后重试'}
          ItemSeparatorComponent={Line}
          initialLoading={list.initialLoading && !needsPosition}
          keyExtractor={getMerchantId}
          ListFooterComponent={
            list.loadingMore ? <ListLoadMoreFooter loadingMore loadingText="" /> : null
          }
          onEndReachedThreshold={0.35}
          pullToRefreshEnabled={false}
          renderItem={renderRow}
        />
      </View>
    </BarPage>
  );
}

interface ShopListItemProps {
  shop: NearbyServiceItem;
  onPress: () => void;
}

/**
 * Shows at most two scopes: of '执照培训', '模拟考试' and '教员' it gives '执照培训 · 模拟考试'. With no scopes the
 * text is empty.
 */
function ShopListItem({ shop, onPress }: ShopListItemProps) {
  return (
    <MerchantRow
      distance={shop.distanceText}
      logo={shop.shopLogoUrl}
      logoSize={LOGO_SIZE}
      mark={<Icon color={firstLevelTheme.accent} icon={Store} size={26} />}
      name={shop.shopName}
      onPress={onPress}
      place={shop.contactAddress}
      style={styles.row}
      trade={shop.businessScopes.slice(0, 2).join(' · ')}
    />
  );
}

/**
 * Defined outside the page so that it stays the same component between renders; a new one each
 * time would remount the separators.
 */
const Line = () => <View style={styles.line} />;

/**
 * The literal types let a pressed key go straight into the tab state; as plain strings they would
 * not fit it.
 */
const TABS = [
  { key: 'recommend', label: '推荐' },
  { key: 'nearby', label: '附近' },
] as const;

/**
 * Used for the logo and for the indent of the line between rows, which must change together.
 */
const LOGO_SIZE = 60;

/**
 * The panel clips its rows to the rounded top corners. A row's height is a minimum, so it can grow
 * with its content.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: firstLevelTheme.chrome },
  top: {
    gap: 10,
    paddingTop: spacing.xs,
    paddingHorizontal: layout.pagePadding,
    paddingBottom: spacing.sm,
  },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: firstLevelTheme.contentRadius,
    borderTopRightRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
  },
  row: { minHeight: 96, paddingVertical: spacing.sm, paddingHorizontal: layout.pagePadding },
  // Begins below the texts.
  line: {
    height: StyleSheet.hairlineWidth,
    marginLeft: layout.pagePadding + LOGO_SIZE + spacing.sm,
    backgroundColor: firstLevelTheme.border,
  },
  empty: { minHeight: 180 },
});
