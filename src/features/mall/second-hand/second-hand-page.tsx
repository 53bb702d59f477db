/*
 * Shows the second-hand machines for sale as a grid that loads page by page. `usePaginatedList`
 * calls `fetchMachines` for 20 machines at a time, and its state is turned into the props of the
 * grid.
 */
import { ProductGrid } from '@/features/mall/grid/product-grid';
import { useOpenProduct } from '@/features/mall/grid/use-open-product';
import { toPageResult } from '@/services/api/paging';
import { fetchSecondHandProductList, type SecondHandProduct } from '@/services/api/second-hand';
import { BarPage } from '@/ui/page-frame/bar-page';
import { toPaginatedFlatListProps, usePaginatedList } from '@/ui/paged-list';
import { SecondHandProductCard } from './second-hand-product-card';

export function SecondHandPage() {
  const openProduct = useOpenProduct('secondHand');
  const list = usePaginatedList({ fetchPage: fetchMachines, getItemKey: getId, pageSize: 20 });
  return (
    <BarPage title="二手机">
      <ProductGrid
        {...toPaginatedFlatListProps(list)}
        CardComponent={SecondHandProductCard}
        emptyProps={EMPTY_TEXTS}
        keyExtractor={getId}
        onPressItem={openProduct}
      />
    </BarPage>
  );
}

const EMPTY_TEXTS = { loadingText: '二手机加载中...', emptyText: '暂无在售二手机' };

/**
 * Serves both the paged list and the grid, so the two agree on what makes a machine the same one.
 */
const getId = ({ productId }: SecondHandProduct) => productId;

/**
 * The page number and size go along twice: to the server, and to `toPageResult` together with the
 * answer.
 */
const fetchMachines = async (pageNum: number, pageSize: number) =>
  toPageResult(await fetchSecondHandProductList({ pageNum, pageSize }), pageNum, pageSize);
