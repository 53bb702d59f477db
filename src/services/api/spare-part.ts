/*
 * Fetches spare parts, by the page or one by id, and words their prices. Rows and details are both
 * built on PART, so a reader changed there affects both, and wordPartPrice takes either.
 */
import { isValidNumericId, request, toIdString } from '@/core/http';
import { exactRecordOf, listOf, optional, recordOf, toNumber, toText } from './fields';
import { readGoods, refuse, toYuan } from './mall-fields';

const PART = {
  productId: toText,
  productTitle: toText,
  previewImg: toText,
  /** Yuan. */
  price: toYuan,
  /** 1 where the price is open. */
  priceOnNegotiation: toNumber,
  priceText: toText,
  stock: optional(toNumber),
  /** Missing counts as yes. */
  canBuy: optional(Boolean),
  merchant: exactRecordOf({
    merchantId: toText,
    shopName: toText,
    shopLogoUrl: toText,
    contactPhone: toText,
  }),
};

const toSparePart = recordOf(PART);
const toSparePartDetail = recordOf({
  ...PART,
  /** Pictures, and links of videos. */
  bannerContent: (value: unknown) => listOf(toText)(value).filter(Boolean),
  richtext: toText,
});

export type SparePart = ReturnType<typeof toSparePart>;
export type SparePartDetail = ReturnType<typeof toSparePartDetail>;

const ask = (path: string, data: object) =>
  request(`/api/v1Mall/sparePart/${path}`, { method: 'POST', data, showLoading: false });

export async function fetchSparePartList({ pageNum = 1, pageSize = 10 } = {}) {
  return readGoods(await ask('list', { pageNum, pageSize }), toSparePart);
}

export async function fetchSparePartDetail(query: { productId: string }) {
  // Converted before the check, so that the text that is checked is the very text that is sent.
  const productId = toIdString(query.productId);
  refuse(isValidNumericId(productId) ? null : '商品ID无效');
  return toSparePartDetail(await ask('detail', { productId }));
}

/** What a part costs, as its card and its page show it. */
export function wordPartPrice({ price, priceOnNegotiation, priceText }: SparePart): string {
  // An open price comes before any wording from the server, and the bare number is the last
  // resort. With priceOnNegotiation 0, a blank priceText and price 12.5 the result is '¥12.5'.
  if (priceOnNegotiation === 1) return '价格面议';
  return priceText.trim() || `¥${price}`;
}
