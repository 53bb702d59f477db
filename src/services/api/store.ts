import { request } from '@/core/http';
import { exactRecordOf, listOf, recordOf, toText } from './fields';
import { toCount, toDistance } from './mall-fields';

const STORE = {
  businessScopes: (value: unknown) => listOf(toText)(value).filter(Boolean),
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
};

const toNearbyServiceItem = exactRecordOf(STORE);

/** A store of a local merchant. */
export type NearbyServiceItem = ReturnType<typeof toNearbyServiceItem>;

const toStoreList = recordOf({ list: listOf(toNearbyServiceItem), total: toCount });

type StoreKind = 'agri' | 'repair' | 'flight_school';

export interface StoreFilters {
  serviceType?: StoreKind;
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

interface NearbyQuery {
  /** GCJ-02 degrees. */
  latitude: number;
  longitude: number;
  pageNum: number;
  pageSize: number;
  serviceType: StoreKind;
}

const toNearbyList = recordOf({
  list: listOf(recordOf({ ...STORE, distanceKm: toCount })),
  total: toCount,
});

/** The stores of one kind around a position, nearest first. */
export async function fetchNearbyServiceList(data: NearbyQuery) {
  const url = '/api/v1Mall/service/nearby/list';
  return toNearbyList(await request(url, { method: 'POST', data, showLoading: false }));
}
