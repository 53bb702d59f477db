import { useState } from 'react';
import { toPageResult } from '@/services/api/paging';
import { fetchStoreCatalogList, type StoreCatalogItem } from '@/services/api/store';
import { newView, PagedList, type PagedListView } from '@/ui/paged-list/paged-list';
import { toRowKey } from './store-catalog-row';

type Shelf = PagedListView<StoreCatalogItem>;

const WAITING: Shelf = newView(true);
const EMPTY: Shelf = newView(false);

/** A paged list for each of the shop's tabs. They stay while the shop is open. */
export function useShelves(merchantId: string) {
  const [shelves, setShelves] = useState<Record<string, Shelf>>({});

  /** Gives the tab's list, whose first page loads when it is first asked for. */
  const [listOf] = useState(() => {
    const lists = new Map<string, PagedList<StoreCatalogItem>>();
    return (tabType: string) => {
      const known = lists.get(tabType);
      if (known) return known;
      const options = {
        fetchPage: async (pageNum: number, pageSize: number) => {
          const query = { merchantId, tabType, pageNum, pageSize };
          const answer = await fetchStoreCatalogList(query);
          return { ...toPageResult(answer, pageNum, pageSize), total: answer.total };
        },
        getItemKey: toRowKey,
        pageSize: 10,
        quiet: true,
      };
      const show = (shelf: Shelf) => setShelves((last) => ({ ...last, [tabType]: shelf }));
      const list = new PagedList(WAITING, show, () => options);
      lists.set(tabType, list);
      list.reload();
      return list;
    };
  });

  /** What shows of a tab. A shop without tabs sells nothing. */
  const shelfOf = (tabType?: string) => (tabType ? (shelves[tabType] ?? WAITING) : EMPTY);

  return { listOf, shelfOf };
}
