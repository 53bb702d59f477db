/*
 * Shows the spare parts on sale as a grid that loads page by page. The paged list fetches through
 * a small adapter, its state is spread into the grid as props, and a pressed card opens the part's
 * own page.
 */
import { useCallback } from 'react';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { useOpenOnce } from '@/core/navigation/use-open-once';
import { ProductGrid } from '@/features/mall/grid/product-grid';
import { toPageResult } from '@/services/api/paging';
import { fetchSparePartList, type SparePart } from '@/services/api/spare-part';
import { BarPage } from '@/ui/page-frame/bar-page';
import { toPaginatedFlatListProps, usePaginatedList } from '@/ui/paged-list';
import { SparePartCard } from './spare-part-card';

export function AccessoriesPage() {
  const openOnce = useOpenOnce();
  // Memoised, so the grid gets the same handler on each render as long as openOnce is the same.
  const openPart = useCallback(
    ({ productId }: SparePart) =>
      openOnce({ pathname: MALL_ROUTES.sparePartDetail.path, params: { productId } }),
    [openOnce],
  );
  const list = usePaginatedList({ fetchPage: fetchParts, getItemKey: getId, pageSize: 20 });
  return (
    <BarPage title="零配件">
      <ProductGrid
        {...toPaginatedFlatListProps(list)}
        CardComponent={SparePartCard}
        emptyProps={EMPTY_TEXTS}
        keyExtractor={getId}
        onPressItem={openPart}
      />
    </BarPage>
  );
}

const EMPTY_TEXTS = { loadingText: '零配件加载中...', emptyText: '暂无零配件商品' };

/**
 * Serves both the paged list and the grid, so the two identify a part in the same way.
 */
const getId = ({ productId }: SparePart) => productId;

/**
 * The page number and size are used twice: for the request and for turning its answer into the
 * paged result.
 */
const fetchParts = async (pageNum: number, pageSize: number) =>
  toPageResult(await fetchSparePartList({ pageNum, pageSize }), pageNum, pageSize);
