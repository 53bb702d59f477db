import { useCallback, useEffect, useRef, useState } from 'react';
import { getErrorText } from '@/core/http';
import type { NearbyServiceItem } from '@/services/api/store';
import { fetchFirstOutlets, fetchNextOutlets, type OutletList } from './outlet-list';

interface NearbyOutletsOptions {
  /** GCJ-02 degrees; without both of them the outlets come as the server recommends them. */
  lng: number;
  lat: number;
  /** Told of a further page that could not be loaded. */
  onMoreFailed?: () => void;
}

interface NearbyOutlets {
  outlets: NearbyServiceItem[];
  total: number;
  /** Of the first page. The outlets that were there before stay meanwhile, and when it fails. */
  loading: boolean;
  error?: string;
  loadingMore: boolean;
  /** Completes with `false` when nothing was added. */
  loadMore: () => Promise<boolean>;
  /** Loads the first page again; completes with `false` when that failed. */
  refresh: () => Promise<boolean>;
}

interface OutletsView extends Pick<NearbyOutlets, 'loading' | 'error' | 'loadingMore'> {
  list: OutletList;
}

const NOTHING_YET: OutletsView = {
  list: { outlets: [], total: 0, lastPage: 0, filters: {} },
  loading: true,
  loadingMore: false,
};

export function useNearbyOutlets({ lng, lat, onMoreFailed }: NearbyOutletsOptions): NearbyOutlets {
  const [view, setView] = useState(NOTHING_YET);
  /** What `view` will be at the next drawing. */
  const newest = useRef(view);
  const newestRefresh = useRef(Promise.resolve(true));

  const change = useCallback((changes: Partial<OutletsView>) => {
    newest.current = { ...newest.current, ...changes };
    setView(newest.current);
  }, []);

  const refresh = useCallback(() => {
    change({ loading: true });
    const current: Promise<boolean> = fetchFirstOutlets({ lng, lat })
      .then(
        (list) => ({ list, loadingMore: false, error: undefined }),
        (error) => ({ error: getErrorText(error, '加载附近网点失败') }),
      )
      .then((outcome) => {
        // Whoever waits for an earlier one is told how the newest went.
        if (current !== newestRefresh.current) return newestRefresh.current;
        change({ ...outcome, loading: false });
        return !outcome.error;
      });
    newestRefresh.current = current;
    return current;
  }, [lng, lat, change]);

  useEffect(() => {
    refresh();
  }, [refresh]);

  async function loadMore() {
    const { list, loadingMore } = newest.current;
    if (loadingMore || list.outlets.length >= list.total) return false;
    const isSuperseded = () => list !== newest.current.list;
    change({ loadingMore: true });
    try {
      const longer = await fetchNextOutlets(list);
      if (isSuperseded()) return false;
      change({ list: longer, loadingMore: false });
      return longer.outlets.length > list.outlets.length;
    } catch {
      if (isSuperseded()) return false;
      change({ loadingMore: false });
      onMoreFailed?.();
      return false;
    }
  }

  const { list, loading, error, loadingMore } = view;
  const { outlets, total } = list;
  return { outlets, total, loading, error, loadingMore, loadMore, refresh };
}
