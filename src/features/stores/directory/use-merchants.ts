import { useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { toast } from '@/core/toast';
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
  const position = lng !== 0 && lat !== 0 ? { longitude: lng, latitude: lat } : undefined;
  const needsPosition = tab === 'nearby' && !position;

  async function fetchPage(pageNum: number, pageSize: number) {
    const query = { pageNum, pageSize, serviceType };
    if (tab === 'recommend') {
      const answer = await fetchStoreList({ ...query, ...position, sort: 'recommend' });
      return toPageResult(answer, pageNum, pageSize);
    }
    if (!position) return { list: [], hasMore: false };
    const answer = await fetchNearbyServiceList({ ...query, ...position });
    return toPageResult(answer, pageNum, pageSize);
  }

  const list = usePaginatedList({
    clearsAtOnce: true,
    fetchPage,
    filter: JSON.stringify([tab, position]),
    getItemKey: getMerchantId,
    quiet: true,
  });

  const { error, moreError } = list;
  const { isFocused } = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a failure speaks up, not a return to the page.
  useEffect(() => {
    if ((error || moreError) && isFocused()) toast.error('加载失败', '请稍后重试');
  }, [error, moreError]);

  return { list, needsPosition };
}

export const getMerchantId = ({ merchantId }: NearbyServiceItem) => merchantId;
