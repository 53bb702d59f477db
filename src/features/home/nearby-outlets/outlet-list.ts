import { hasPosition } from '@/features/home/home-region';
import { fetchStoreList, type NearbyServiceItem, type StoreFilters } from '@/services/api/store';

/** The outlets that have been loaded so far. */
export interface OutletList {
  outlets: NearbyServiceItem[];
  /** Of all that the server has. */
  total: number;
  lastPage: number;
  /** How they were chosen. Their further pages are asked for in the same way. */
  filters: StoreFilters;
}

/** So many are loaded at a time, and shown with each press. */
export const NEARBY_OUTLET_BATCH_SIZE = 5;

export async function fetchFirstOutlets(position: { lng: number; lat: number }) {
  const filters: StoreFilters = hasPosition(position)
    ? { latitude: position.lat, longitude: position.lng, sort: 'nearby' }
    : { sort: 'recommend' };
  return fetchNextOutlets({ outlets: [], total: 0, lastPage: 0, filters });
}

/** Gives the longer list. An outlet that new ones have pushed to the next page stays where it is. */
export async function fetchNextOutlets({
  outlets,
  lastPage,
  filters,
}: OutletList): Promise<OutletList> {
  const pageNum = lastPage + 1;
  const { list, total } = await fetchStoreList({
    ...filters,
    pageNum,
    pageSize: NEARBY_OUTLET_BATCH_SIZE,
  });
  const known = new Set(outlets.map(({ merchantId }) => merchantId));
  const added = list.filter(({ merchantId }) => !known.has(merchantId) && known.add(merchantId));
  return { outlets: [...outlets, ...added], total, lastPage: pageNum, filters };
}
