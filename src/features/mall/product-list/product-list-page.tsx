/*
 * Joins the filter bar, the product grid and the filter panel around one submitted selection. That
 * selection is the page's own state: the panel replaces it on submit, a tag's removal shortens it,
 * and both the tags and the list query are derived from it. The config is loaded once for the
 * panel and also gives the tags their names.
 */
import { useRef, useState } from 'react';
import { ProductGrid } from '@/features/mall/grid/product-grid';
import { useOpenProduct } from '@/features/mall/grid/use-open-product';
import type { SceneFilterSelection } from '@/features/mall/machines/filters';
import type { SceneProductItem } from '@/features/mall/machines/items';
import { SceneProductCard } from '@/features/mall/machines/scene-product-card';
import { useSceneProductList } from '@/features/mall/machines/use-scene-product-list';
import { useRecord } from '@/hooks/use-record';
import { fetchSceneConfig } from '@/services/api/scene-product';
import { BarPage } from '@/ui/page-frame/bar-page';
import { toPaginatedFlatListProps } from '@/ui/paged-list';
import { spacing } from '@/ui/theme';
import { FilterBar } from './filter-bar';
import { listTags, removeTag } from './filter-tags';
import { ListFooter } from './list-footer';
import { ProductFilterModal, type ProductFilterModalHandle } from './product-filter-modal';
import { useImpressions } from './use-impressions';

/** The new machines, to be narrowed down to those that fit the work. */
export function ProductListPage() {
  const modal = useRef<ProductFilterModalHandle>(null);
  // Only what was submitted. The panel gets it at each opening and keeps its own draft, so the
  // list isn't queried anew with every press there.
  const [filters, setFilters] = useState<SceneFilterSelection>({});
  const config = useRecord(fetchSceneConfig, [], { failureText: '获取筛选配置失败' });
  const tags = listTags(filters, config.data);
  const list = useSceneProductList(filters);
  // The bar gets the total only when neither the first load is running nor an error stands, so
  // that no number is shown which may not fit the filters.
  const { items, initialLoading, error, total, hasMore, loadingMore } = list;
  // The footer is left out only while a first load has no items to show.
  const hasItems = items.length > 0;
  const reportSeen = useImpressions();
  const openProduct = useOpenProduct('scene');

  return (
    <BarPage title="场景选机">
      <FilterBar
        onOpen={() => modal.current?.open(filters)}
        onRemove={(tag) => setFilters((last) => removeTag(last, tag))}
        tags={tags}
        total={initialLoading || error ? undefined : total}
      />
      <ProductGrid
        {...toPaginatedFlatListProps(list)}
        CardComponent={SceneProductCard}
        contentContainerStyle={BELOW_BAR}
        emptyProps={tags.length > 0 ? FILTERED_TEXTS : EMPTY_TEXTS}
        keyExtractor={getId}
        ListFooterComponent={
          initialLoading && !hasItems ? null : (
            <ListFooter hasItems={hasItems} hasMore={hasMore} loadingMore={loadingMore} />
          )
        }
        onPressItem={openProduct}
        onViewableItemsChanged={reportSeen}
        viewabilityConfig={HALF_SEEN}
      />
      <ProductFilterModal config={config} onSubmit={setFilters} ref={modal} />
    </BarPage>
  );
}

const EMPTY_TEXTS = { loadingText: '机型加载中...', emptyText: '暂无场景选机商品' };
/**
 * Taken when there is at least one tag, since an empty list may then be due to the filters.
 */
const FILTERED_TEXTS = { ...EMPTY_TEXTS, emptyText: '暂无符合条件的机型，可调整筛选后重试' };
/** The bar has some room of its own below its words. */
const BELOW_BAR = { paddingTop: spacing.xxs };
/**
 * A card 200 high is reported as seen once 100 of it are in view. It stands outside the component
 * so that each render passes the same object.
 */
const HALF_SEEN = { itemVisiblePercentThreshold: 50 };

const getId = ({ id }: SceneProductItem) => id;
