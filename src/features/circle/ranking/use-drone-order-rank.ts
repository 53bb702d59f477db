/*
 * Loads the order ranking for one role, asking for a single page of 50, and turns each entry into
 * a ranking item. `searchType` is the dependency of the load.
 */
import type { AppRole } from '@/core/storage';
import { useRecord } from '@/hooks/use-record';
import { fetchDroneOrderRank } from '@/services/api/rank';
import { toOrderRankingItem } from './order-ranking-item';

const PAGE_SIZE = 50;

export function useDroneOrderRank(searchType: AppRole) {
  const { data, loading, error, refresh, reload } = useRecord(async () => {
    const { list } = await fetchDroneOrderRank({ searchType, pageSize: PAGE_SIZE });
    return list.map(toOrderRankingItem);
  }, [searchType]);
  // Without data the list is empty, so callers can map it without a check and must tell the states
  // apart by `loading` and `error`.
  return { items: data ?? [], loading, error, refresh, reload };
}
