import { request } from '@/core/http';
import { exactRecordOf, listOf, recordOf, toNumber, toText } from './fields';

const toCount = (value: unknown): number => Math.max(0, toNumber(value));

/** Null where the server tells no distance. */
function toDistance(value: unknown): number | null {
  const distance = Number(value ?? Number.NaN);
  return Number.isNaN(distance) ? null : Math.max(0, distance);
}

const toNearbyServiceItem = exactRecordOf({
  businessScopes: (value) => listOf(toText)(value).filter(Boolean),
  contactAddress: toText,
  contactPhone: toText,
  /** Kilometres from the position that was sent. */
  distanceKm: toDistance,
  /** The distance as the server words it. */
  distanceText: toText,
  merchantId: toText,
  shopIntroduction: toText,
  shopLogoUrl: toText,
  shopName: toText,
});

/** A store of a local merchant. */
export type NearbyServiceItem = ReturnType<typeof toNearbyServiceItem>;

const toStoreList = recordOf({ list: listOf(toNearbyServiceItem), total: toCount });

export interface StoreFilters {
  serviceType?: 'agri' | 'repair' | 'flight_school';
  catalogType?: 'drone' | 'second_hand';
  keyword?: string;
  sort?: 'recommend' | 'nearby';
  pageNum?: number;
  pageSize?: number;
  /** GCJ-02 degrees. */
  latitude?: number;
  longitude?: number;
}

export async function fetchStoreList(filters: StoreFilters = {}) {
  const answer = await request('/api/v1Mall/store/list', {
    method: 'POST',
    data: filters,
    showLoading: false,
  });
  return toStoreList(answer);
}
