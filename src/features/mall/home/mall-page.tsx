/*
 * Builds the mall's home as one list: search, banners, sections and hot brands are its header, the
 * brands below their initials its rows, and the feedback card its footer. One request feeds both
 * the hot brands and the rows: its answer goes through `toBrands` into `useRecord`, whose data,
 * loading and error steer the list. The banners are apart from that record, so a pull has to renew
 * both.
 */
import { useCallback, useState } from 'react';
import { type ListRenderItemInfo, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useRecord } from '@/hooks/use-record';
import { useAppWidth } from '@/platform/app-frame';
import { BannerTagId } from '@/services/api/ad-banner';
import { fetchBrandList } from '@/services/api/brand';
import { BannerCarousel } from '@/ui/banner-carousel';
import { Heading } from '@/ui/heading';
import { LightStatusBar } from '@/ui/page-frame/light-status-bar';
import { PaginatedFlatList } from '@/ui/paged-list';
import { SearchEntry } from '@/ui/search/search-entry';
import { firstLevelTheme, layout, spacing } from '@/ui/theme';
import { BrandRow, InitialRow } from './brand-row';
import { type Brand, toBrands } from './brands';
import { FeatureGrid } from './feature-grid';
import { FeedbackCard } from './feedback-card';
import { HotBrands } from './hot-brands';
import { useOpenBrand } from './use-open-brand';

/** The tab of both roles from which the whole mall is reached. */
export function MallPage() {
  // The page itself keeps the top inset free. The bottom one goes into the footer's padding
  // together with the tab bar's height, so that the last card can be scrolled clear of the bar.
  const { top, bottom } = useSafeAreaInsets();
  // The hero has the same padding on both sides, so the carousel just fits. Change both together.
  const bannerWidth = useAppWidth() - 2 * layout.pagePadding;
  // Its only use is to give the carousel a new `refreshKey` with each pull.
  const [pulls, setPulls] = useState(0);
  // A failed first load shows in the list. A failed refresh leaves the brands where they are and
  // shows a toast titled with `refreshFailure`.
  const { data, loading, error, reload, refresh } = useRecord(
    async () => toBrands(await fetchBrandList()),
    [],
    { failureText: '品牌加载失败，请稍后重试', refreshFailure: '刷新失败' },
  );
  // Both are empty until the first answer, so `data` has to tell "not loaded" from "none". The
  // heading of the hot brands stands while `data` is missing, and afterwards only if there are
  // some.
  const { hotBrands = [], rows = [] } = data ?? {};
  const openBrand = useOpenBrand('brand_list');

  // Rows are either initials or brands, and being a string is all that marks an initial.
  const renderRow = useCallback(
    ({ item }: ListRenderItemInfo<string | Brand>) =>
      typeof item === 'string' ? (
        <InitialRow initial={item} />
      ) : (
        <BrandRow brand={item} onPress={openBrand} />
      ),
    [openBrand],
  );

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <LightStatusBar />
      <PaginatedFlatList
        boundedRefreshProps={REFRESH_PROPS}
        data={rows}
        emptyProps={EMPTY_TEXTS}
        error={error}
        initialLoading={loading}
        initialNumToRender={FIRST_ROWS}
        // A brand may be there twice.
        keyExtractor={(_, index) => String(index)}
        ListFooterComponent={
          // The brands would push it away as soon as they come.
          loading ? null : (
            <View
              style={[styles.end, { paddingBottom: layout.tabBarHeight + bottom + spacing.lg }]}
            >
              <FeedbackCard />
            </View>
          )
        }
        ListHeaderComponent={
          <>
            <View style={styles.hero}>
              <SearchEntry
                page={MALL_ROUTES.searchResult.path}
                spokenText="搜索品牌、机型或配件"
                text="搜索品牌、机型、配件"
              />
              <BannerCarousel
                contentFit="contain"
                refreshKey={pulls}
                tagId={BannerTagId.MALL_HOME}
                width={bannerWidth}
              />
            </View>
            <View style={styles.sheet}>
              <FeatureGrid />
              {(!data || hotBrands.length > 0) && (
                <Heading style={styles.heading} title="热门品牌" />
              )}
            </View>
            {hotBrands.length > 0 && <HotBrands brands={hotBrands} />}
          </>
        }
        loadMoreEnabled={false}
        onRefresh={() => {
          // Comes before the brands are asked for and doesn't depend on them, so the carousel gets
          // its new key even if their request fails.
          setPulls((count) => count + 1);
          // `reload` shows the waiting and the failure in the list, which suits a page without
          // brands, while `refresh` keeps the brands that show. An empty answer counts as data
          // too. The result must be returned, as the pull tells by it how it ended.
          return data ? refresh() : reload();
        }}
        onRetry={reload}
        pullToRefreshMode="bounded"
        renderItem={renderRow}
        style={styles.list}
      />
    </View>
  );
}

/** Enough for a tall phone, or what follows them would show first and jump. */
const FIRST_ROWS = 18;

/**
 * `as const` keeps 'regular' and 'dark' as literal types, where a plain object would widen them to
 * `string`.
 */
const REFRESH_PROPS = {
  refreshBackgroundColor: firstLevelTheme.chrome,
  refreshDensity: 'regular',
  refreshTopInset: 0,
  refreshVariant: 'dark',
} as const;

const EMPTY_TEXTS = { loadingText: '品牌加载中...', emptyText: '暂无品牌数据' };

/**
 * The hero's bottom padding and the sheet's negative margin both contain `contentRadius`, which
 * cancels out and leaves `spacing.sm` between the carousel and the sheet. With only one of them
 * changed, the sheet would cover the banners or move away from them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: firstLevelTheme.chrome },
  list: { backgroundColor: firstLevelTheme.surface },
  // The sheet below covers the last part of it, so that it shows behind the round corners.
  hero: {
    gap: 10,
    paddingTop: spacing.xs,
    paddingHorizontal: layout.pagePadding,
    paddingBottom: spacing.sm + firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.chrome,
  },
  sheet: {
    marginTop: -firstLevelTheme.contentRadius,
    paddingTop: layout.pagePadding,
    paddingHorizontal: layout.pagePadding,
    borderTopLeftRadius: firstLevelTheme.contentRadius,
    borderTopRightRadius: firstLevelTheme.contentRadius,
    backgroundColor: firstLevelTheme.surface,
  },
  heading: { marginTop: layout.moduleGap },
  end: { paddingTop: 10, backgroundColor: firstLevelTheme.content },
});
