import { useCallback, useMemo, useRef, useState } from 'react';
import { ProductGrid } from '@/features/mall/grid/product-grid';
import { useOpenProduct } from '@/features/mall/grid/use-open-product';
import type { SceneFilterSelection } from '@/features/mall/machines/filter-selection';
import type { SceneProductItem } from '@/features/mall/machines/items';
import { SceneProductCard } from '@/features/mall/machines/scene-product-card';
import { useSceneProductList } from '@/features/mall/machines/use-scene-product-list';
import { useRecord } from '@/hooks/use-record';
import { fetchSceneConfig } from '@/services/api/scene-product';
import { BarPage } from '@/ui/page-frame/bar-page';
import { FilterBar } from './filter-bar';
import { listTags, removeTag } from './filters';
import { ListFooter } from './list-footer';
import { ProductFilterModal, type ProductFilterModalHandle } from './product-filter-modal';
import { useImpressions } from './use-impressions';

/** The new machines, to be narrowed down to those that fit the work. */
export function ProductListPage() {
  const modal = useRef<ProductFilterModalHandle>(null);
  const [filters, setFilters] = useState<SceneFilterSelection>({});
  const config = useRecord(fetchSceneConfig, [], { failureText: '获取筛选配置失败' });
  const tags = useMemo(() => listTags(filters, config.data), [filters, config.data]);
  const list = useSceneProductList(filters);
  const { products, loading, error, total, hasMore, loadingMore } = list;
  const reportSeen = useImpressions();
  const openProduct = useOpenProduct('scene');
  const renderCard = useCallback(
    (item: SceneProductItem, width: number) => (
      <SceneProductCard item={item} onPress={openProduct} width={width} />
    ),
    [openProduct],
  );

  return (
    <BarPage title="场景选机">
      <FilterBar
        onOpen={() => modal.current?.open(filters)}
        onRemove={(tag) => setFilters((last) => removeTag(last, tag))}
        tags={tags}
        total={loading || error ? undefined : total}
      />
      <ProductGrid
        data={products}
        emptyProps={tags.length > 0 ? FILTERED_TEXTS : EMPTY_TEXTS}
        error={error}
        hasMore={hasMore}
        initialLoading={loading}
        keyExtractor={getId}
        ListFooterComponent={
          loading && products.length === 0 ? null : (
            <ListFooter
              hasItems={products.length > 0}
              hasMore={hasMore}
              loadingMore={loadingMore}
            />
          )
        }
        loadingMore={loadingMore}
        onLoadMore={list.loadMore}
        onRefresh={list.refresh}
        onRetry={list.retry}
        onViewableItemsChanged={reportSeen}
        refreshing={list.refreshing}
        renderCard={renderCard}
        viewabilityConfig={HALF_SEEN}
      />
      <ProductFilterModal config={config} onSubmit={setFilters} ref={modal} />
    </BarPage>
  );
}

const EMPTY_TEXTS = { loadingText: '机型加载中...', emptyText: '暂无场景选机商品' };
const FILTERED_TEXTS = { ...EMPTY_TEXTS, emptyText: '暂无符合条件的机型，可调整筛选后重试' };
const HALF_SEEN = { itemVisiblePercentThreshold: 50 };

const getId = ({ id }: SceneProductItem) => id;
