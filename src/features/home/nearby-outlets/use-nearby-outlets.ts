import type { NearbyServiceItem } from '@/services/api/store';

interface NearbyOutletsOptions {
  /** GCJ-02 degrees; without both of them the outlets come as the server recommends them. */
  lng: number;
  lat: number;
  /** Told of a further page that could not be loaded. */
  onMoreFailed?: () => void;
}

export interface NearbyOutlets {
  outlets: NearbyServiceItem[];
  total: number;
  loadingMore: boolean;
  /** Completes with `false` when nothing was added. */
  loadMore: () => Promise<boolean>;
  /** Loads the first page again; completes with `false` when that failed. */
  refresh: () => Promise<boolean>;
}

export function useNearbyOutlets(_options: NearbyOutletsOptions): NearbyOutlets {
  return {
    outlets: [],
    total: 0,
    loadingMore: false,
    loadMore: async () => false,
    refresh: async () => true,
  };
}
