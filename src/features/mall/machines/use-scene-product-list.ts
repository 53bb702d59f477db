import { fetchSceneProductList, type SceneProductQuery } from '@/services/api/scene-product';
import { usePaginatedList } from '@/ui/paged-list';
import { type SceneFilterSelection, toFilterQuery } from './filter-selection';
import { type SceneProductItem, toSceneProductItem } from './items';

interface SceneProductListOptions {
  /** Asked for with every page, such as a brand. */
  baseParams?: SceneProductQuery;
  pageSize?: number;
  /** Nothing loads without it. */
  enabled?: boolean;
}

/** New machines, page by page. Another selection or other `baseParams` begin anew. */
export function useSceneProductList(
  filters: SceneFilterSelection,
  { baseParams, pageSize, enabled }: SceneProductListOptions = {},
) {
  const {
    items: products,
    initialLoading: loading,
    total = 0,
    ...list
  } = usePaginatedList({
    autoLoad: enabled,
    clearsAtOnce: true,
    failureText: '获取商品列表失败',
    fetchPage: (pageNum, size) =>
      fetchPage({ ...baseParams, ...toFilterQuery(filters), pageNum, pageSize: size }),
    filter: JSON.stringify([filters, baseParams]),
    getItemKey: getProductId,
    pageSize,
    quiet: true,
  });
  return { ...list, products, loading, total };
}

const getProductId = ({ productId }: SceneProductItem) => productId;

async function fetchPage(query: SceneProductQuery & { pageNum: number; pageSize: number }) {
  const { list, total } = await fetchSceneProductList(query);
  const before = (query.pageNum - 1) * query.pageSize;
  return {
    list: list.map((product, index) => toSceneProductItem(product, before + index)),
    hasMore: before + query.pageSize < total,
    total,
  };
}
