/*
 * Joins the scene filters to the general paged list. For each page the selection becomes a query,
 * the answer's products become items, and the paged list merges them by product id.
 */
import { toPageResult } from '@/services/api/paging';
import { fetchSceneProductList, type SceneProductQuery } from '@/services/api/scene-product';
import { usePaginatedList } from '@/ui/paged-list';
import { type SceneFilterSelection, toFilterQuery } from './filters';
import { type SceneProductItem, toSceneProductItem } from './items';

interface SceneProductListOptions {
  /** Asked for with every page, such as a brand. */
  baseParams?: SceneProductQuery;
  pageSize?: number;
  /** Nothing loads without it. */
  enabled?: boolean;
}

/** New machines, page by page. Another selection or other `baseParams` begin anew. */
export const useSceneProductList = (
  filters: SceneFilterSelection,
  { baseParams, pageSize, enabled }: SceneProductListOptions = {},
) =>
  usePaginatedList({
    autoLoad: enabled,
    clearsAtOnce: true,
    failureText: '获取商品列表失败',
    // Later spreads win: a chosen filter replaces the same field of `baseParams`, and neither can
    // change the page. `filter` is a string, so new objects with equal content and key order don't
    // look like another selection.
    fetchPage: (pageNum, size) =>
      fetchPage({ ...baseParams, ...toFilterQuery(filters), pageNum, pageSize: size }),
    filter: JSON.stringify([filters, baseParams]),
    getItemKey: getProductId,
    pageSize,
    quiet: true,
  });

const getProductId = ({ productId }: SceneProductItem) => productId;

async function fetchPage(query: SceneProductQuery & { pageNum: number; pageSize: number }) {
  const { pageNum, pageSize } = query;
  const { list, total } = await fetchSceneProductList(query);
  // Numbers items across pages: with 2 per page, page 3 starts at 4.
  const before = (pageNum - 1) * pageSize;
  const items = list.map((product, index) => toSceneProductItem(product, before + index));
  return { ...toPageResult({ list: items, total }, pageNum, pageSize), total };
}
