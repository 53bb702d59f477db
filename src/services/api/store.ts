import { request } from '@/core/http';
import { exactRecordOf, listOf, recordOf, toNumber, toText } from './fields';
import { toCount, toDistance, toNumberOrNull } from './mall-fields';
import { readShown } from './read-shown';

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

export type StoreKind = 'agri' | 'repair' | 'flight_school';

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

const toTabs = listOf(exactRecordOf({ key: toText, label: toText }));

const toStoreHome = recordOf({
  contactAddress: toText,
  contactPhone: toText,
  hasLocation: Boolean,
  /** GCJ-02 degrees. */
  latitude: toNumberOrNull,
  longitude: toNumberOrNull,
  merchantId: toText,
  merchantImUserId: toText,
  shopIntroduction: toText,
  shopLogoUrl: toText,
  shopName: toText,
  /** What the shop sells, by kind. */
  tabs: (value) => toTabs(value).filter(({ key, label }) => key && label),
  /** Opening hours, in the shop's own words. */
  workTime: toText,
});

/** A store's page. */
export type StoreHomeDetail = ReturnType<typeof toStoreHome>;

export async function fetchStoreHomeDetail(data: { merchantId: string }): Promise<StoreHomeDetail> {
  const url = '/api/v1Mall/store/detail';
  const answer = await request(url, { method: 'POST', data, showLoading: false });
  const home = readShown(answer, toStoreHome, '店铺信息加载失败');
  return { ...home, merchantImUserId: home.merchantImUserId || home.merchantId };
}

const toCatalogItem = recordOf({
  itemId: toText,
  /** What kind of goods it is, such as "repair" or "second_hand". */
  itemType: toText,
  merchantId: toText,
  previewImg: toText,
  price: toNumber,
  priceOnNegotiation: toNumber,
  /** Empty where the price is open. */
  priceText: toText,
  productTitle: toText,
  shopLogoUrl: toText,
  shopName: toText,
  stock: toCount,
  subtitle: toText,
});

/** A row of what a store sells. */
export type StoreCatalogItem = ReturnType<typeof toCatalogItem>;

const toCatalog = recordOf({ list: listOf(toCatalogItem), total: toCount });

interface CatalogQuery {
  /** Every store's goods without it. */
  merchantId?: string;
  /** The key of one of the store's tabs. */
  tabType: string;
  keyword?: string;
  pageNum: number;
  pageSize: number;
}

export async function fetchStoreCatalogList(data: CatalogQuery) {
  const url = '/api/v1Mall/store/item/list';
  const answer = await request(url, { method: 'POST', data, showLoading: false });
  const { list, total } = toCatalog(answer);
  const { merchantId = '' } = data;
  return {
    total,
    list: list.map((item) => ({ ...item, merchantId: item.merchantId || merchantId })),
  };
}

/** What has its page at the store, and is booked or bought there. */
export type StoreItemType = 'repair' | 'school' | 'agricultural';

const toStoreItem = recordOf({
  /** Keys or addresses of pictures and videos. */
  bannerContent: (value) => listOf(toText)(value).filter(Boolean),
  canBuy: Boolean,
  itemId: toText,
  merchant: recordOf({
    contactPhone: toText,
    merchantId: toText,
    merchantImUserId: toText,
    shopLogoUrl: toText,
    shopName: toText,
  }),
  previewImg: toText,
  price: toNumber,
  /** Empty where the price is open. */
  priceText: toText,
  productTitle: toText,
  richtext: toText,
  stock: toCount,
});

export type StoreItemDetail = ReturnType<typeof toStoreItem> & { itemType: StoreItemType };

interface StoreItemQuery {
  itemId: string;
  merchantId: string;
  tabType: StoreItemType;
}

export async function fetchStoreItemDetail(data: StoreItemQuery): Promise<StoreItemDetail> {
  const url = '/api/v1Mall/store/item/detail';
  const answer = await request(url, { method: 'POST', data, showLoading: false });
  const item = readShown(answer, toStoreItem, '商品详情加载失败');
  const merchantId = item.merchant.merchantId || data.merchantId;
  const merchantImUserId = item.merchant.merchantImUserId || merchantId;
  return {
    ...item,
    itemType: data.tabType,
    merchant: { ...item.merchant, merchantId, merchantImUserId },
  };
}
