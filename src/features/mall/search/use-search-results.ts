/*
 * Loads what one tab of the search results shows. `useSearchResults` gives `useRecord` a loader
 * that picks the service by tab and source, turns the rows into display items and fills in the
 * lists that weren't asked for. Brands differ from the rest: they are all fetched and then
 * filtered here, while shops and machines are searched by the server.
 */
import {
  type SceneBrandItem,
  type SceneProductItem,
  type SceneStoreItem,
  type SecondhandProductItem,
  toSceneBrandItem,
  toSceneProductItem,
  toSceneStoreItem,
  toSecondhandProductItem,
} from '@/features/mall/machines/items';
import { isSecondHandSource, type ProductSource } from '@/features/mall/product-source';
import { useRecord } from '@/hooks/use-record';
import { fetchBrandList, type MallBrandList } from '@/services/api/brand';
import { fetchSceneProductList } from '@/services/api/scene-product';
import { fetchSecondHandProductList } from '@/services/api/second-hand';
import { fetchStoreList } from '@/services/api/store';

export type ResultTab = 'brand' | 'store' | 'drone';

interface Results {
  brands: SceneBrandItem[];
  stores: SceneStoreItem[];
  products: (SceneProductItem | SecondhandProductItem)[];
}

/** What the chosen tab shows for the keyword; the other lists stay empty. */
export function useSearchResults(keyword: string, tab: ResultTab, source: ProductSource) {
  // `search` returns one list, and spreading it over `NOTHING` keeps the other two as empty
  // arrays, so the contents can read any of them unchecked. A change of keyword, tab or source
  // loads again.
  const { data, loading, error, reload } = useRecord(
    async () => ({ ...NOTHING, ...(await search(keyword, tab, source)) }),
    [keyword, tab, source],
    { failureText: '搜索失败' },
  );
  return { data: data ?? NOTHING, loading, error, retry: reload };
}

const NOTHING: Results = { brands: [], stores: [], products: [] };

/**
 * Asks for the first 20 rows and no further page. A failed request isn't caught here, so it
 * reaches `useRecord`, which turns it into `error`.
 */
async function search(
  keyword: string,
  tab: ResultTab,
  source: ProductSource,
): Promise<Partial<Results>> {
  if (tab === 'brand') return { brands: findBrands(await fetchBrandList(), keyword) };

  const isUsed = isSecondHandSource(source);
  const query = { keyword, pageNum: 1, pageSize: 20 };
  if (tab === 'store') {
    const catalogType = isUsed ? 'second_hand' : 'drone';
    const { list } = await fetchStoreList({ ...query, catalogType, sort: 'recommend' });
    return { stores: list.map(toSceneStoreItem) };
  }
  if (isUsed) {
    const { list } = await fetchSecondHandProductList(query);
    return { products: list.map(toSecondhandProductItem) };
  }
  const { list } = await fetchSceneProductList(query);
  return { products: list.map(toSceneProductItem) };
}

/** The server gives all brands at once, the hot ones twice. */
function findBrands({ hotList, groups }: MallBrandList, keyword: string) {
  // A Map keeps a key in the place where it first came but holds the value that came last. Hot
  // brands 2, 1 followed by groups with 1, 3, 2 thus give the order 2, 1, 3, with the group's
  // record for 1 and 2.
  const all = [...hotList, ...groups.flatMap(({ brands }) => brands)];
  const brands = new Map(all.map((brand) => [brand.brandId, brand]));
  const wanted = keyword.toLocaleLowerCase();
  return [...brands.values()]
    .filter(({ name }) => name.toLocaleLowerCase().includes(wanted))
    .map(toSceneBrandItem);
}
