import { isValidNumericId, toIdString } from '@/core/http';
import { listOf, type Reader, toNumber, toText } from './fields';
import { pageOf } from './paging';

// What the endpoints of the mall have in common.

export const toCount = (value: unknown): number => Math.max(0, toNumber(value));

/** Null where the server tells none. An empty text is none either, and no 0. */
export function toNumberOrNull(value: unknown): number | null {
  const number = Number(toText(value).trim() || Number.NaN);
  return Number.isNaN(number) ? null : number;
}

export function toDistance(value: unknown): number | null {
  const distance = toNumberOrNull(value);
  return distance && Math.max(0, distance);
}

/** Without blanks around them, empty ones and repeated ones. */
export function toCleanTexts(value: unknown): string[] {
  const texts = listOf(toText)(value).map((text) => text.trim());
  return [...new Set(texts.filter(Boolean))];
}

/** Prices travel in fen. */
export const toYuan = (value: unknown): number => toNumber(value) / 100;

/** What the records of new and used machines have in common. */
export const MACHINE = {
  productId: toIdString,
  brandName: toText,
  productTitle: toText,
  /** Yuan. */
  price: toYuan,
  /** 1 where the price is open. */
  priceOnNegotiation: toNumber,
  priceText: toText,
  /** Keys of uses, and what they are called. */
  scenarios: toCleanTexts,
  scenarioNames: toCleanTexts,
  stock: toCount,
};

interface Price {
  /** Yuan. */
  price: number;
  priceOnNegotiation: number;
  priceText: string;
}

/** What a machine costs, as lists show it. */
export function wordPrice({ price, priceOnNegotiation, priceText }: Price): string {
  if (priceOnNegotiation === 1 || price <= 0) return '面议';
  return priceText.trim() || `¥${price}`;
}

/** A page of a list, without rows that nobody could open. */
export function readGoods<Row extends { productId: string }>(
  answer: unknown,
  readRow: Reader<Row>,
) {
  const { list, total } = pageOf(readRow)(answer);
  return {
    total: toCount(total),
    list: list.filter(({ productId }) => isValidNumericId(productId)),
  };
}

export const isPageNumber = (value: unknown) => Number.isInteger(value) && Number(value) >= 1;

/** The server gives no more rows at once. */
export const isPageSize = (value: unknown) => isPageNumber(value) && Number(value) <= 50;

/** Fails with what a check has found. */
export function refuse(message: string | null): void {
  if (message) throw new Error(message);
}
