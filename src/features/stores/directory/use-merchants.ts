/*
 * Loads merchants for the recommended or the nearby tab and asks again when the position changes.
 * Each request notes the place it was made from, and an effect compares that note with the current
 * place to decide whether the rows are outdated.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useFailureToast } from '@/features/stores/use-failure-toast';
import { toPageResult } from '@/services/api/paging';
import {
  fetchNearbyServiceList,
  fetchStoreList,
  type NearbyServiceItem,
  type StoreKind,
} from '@/services/api/store';
import { useCityLocator } from '@/services/location/use-city-locator';
import { usePaginatedList } from '@/ui/paged-list';

export type DirectoryTab = 'recommend' | 'nearby';

/** The merchants of one kind, page by page. None are nearby until the phone's position is known. */
export function useMerchants(serviceType: StoreKind, tab: DirectoryTab) {
  const { lng, lat } = useCityLocator();
  // A zero in either coordinate counts as no position: 0 and 31.8 give undefined.
  const position = lng !== 0 && lat !== 0 ? { longitude: lng, latitude: lat } : undefined;
  const needsPosition = tab === 'nearby' && !position;
  const place = String([lng, lat]);
  const askedFrom = useRef('');

  async function fetchPage(pageNum: number, pageSize: number) {
    askedFrom.current = place;
    const query = { pageNum, pageSize, serviceType };
    if (tab === 'recommend') {
      const answer = await fetchStoreList({ ...query, ...position, sort: 'recommend' });
      return toPageResult(answer, pageNum, pageSize);
    }
    // Ends the list without a request or an error.
    if (!position) return { list: [], hasMore: false };
    const answer = await fetchNearbyServiceList({ ...query, ...position });
    return toPageResult(answer, pageNum, pageSize);
  }

  const list = usePaginatedList({
    clearsAtOnce: true,
    fetchPage,
    filter: tab,
    getItemKey: getMerchantId,
    quiet: true,
  });
  const askAgain = useEffectEvent(() => {
    // Whoever reads already keeps the rows until all of them have come with their distances.
    if (list.items.length > 0) list.catchUp(true);
    else list.reload();
  });
  useEffect(() => {
    // A request already made from this place is not repeated. Before any request the note is empty
    // and so differs even from '0,0'.
    if (place !== askedFrom.current) askAgain();
  }, [place]);
  useFailureToast('加载失败', list.error ?? list.moreError);

  return { list, needsPosition };
}

export const getMerchantId = ({ merchantId }: NearbyServiceItem) => merchantId;
