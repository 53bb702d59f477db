import { useRef } from 'react';
import { getErrorText } from '@/core/http';
import type { NearbyKind } from '@/features/circle/look/circle-tokens';
import { useRecord } from '@/hooks/use-record';
import { fetchNearbyServiceList, type NearbyServiceItem } from '@/services/api/store';
import { NEARBY_KINDS } from './nearby-kinds';

const SHOWN = 2;

interface NearbyMerchants {
  items: NearbyServiceItem[];
  /** Of all that are near. */
  total: number;
  /** Takes the place of the merchants, also after a pull. */
  error?: string;
}

const NONE: NearbyMerchants = { items: [], total: 0 };

const isDegree = (value: number) => Number.isFinite(value) && value !== 0;

/** The nearest merchants of one kind around a position in GCJ-02 degrees. */
export function useNearbyMerchants(kind: NearbyKind, lng: number, lat: number) {
  const locationReady = isDegree(lng) && isDegree(lat);
  const newest = useRef(NONE);

  const { data, loading, refresh } = useRecord(async () => {
    newest.current = locationReady ? await fetchMerchants(kind, lng, lat) : NONE;
    return newest.current;
  }, [kind, lng, lat, locationReady]);

  return {
    ...(data ?? NONE),
    loading,
    locationReady,
    /** Completes with `false` when that failed. */
    async refresh() {
      await refresh();
      return newest.current.error === undefined;
    },
  };
}

async function fetchMerchants(
  kind: NearbyKind,
  longitude: number,
  latitude: number,
): Promise<NearbyMerchants> {
  const { serviceType } = NEARBY_KINDS[kind];
  const query = { latitude, longitude, pageNum: 1, pageSize: SHOWN, serviceType };
  try {
    const { list, total } = await fetchNearbyServiceList(query);
    return { items: list, total };
  } catch (error) {
    return { ...NONE, error: getErrorText(error, '附近服务加载失败') };
  }
}
