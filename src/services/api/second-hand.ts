/*
 * Asks for machines sold second hand, by the page or one by id, and shapes them for display.
 * toProduct reads what a row and a detail have in common; a row then gains three members of its
 * merchant, while a detail gains media, configuration, a rich text and a store. Both fetches pass
 * their checks to refuse before they post through ask.
 */
import { isValidNumericId, request, toIdString } from '@/core/http';
import { exactRecordOf, listOf, toFields, toNumber, toText } from './fields';
import {
  isPageNumber,
  isPageSize,
  MACHINE,
  readGoods,
  refuse,
  toCleanTexts,
  toCount,
  wordPrice,
} from './mall-fields';

const readProduct = exactRecordOf(MACHINE);

function toProduct(value: unknown) {
  const product = readProduct(value);
  const { price, priceOnNegotiation, stock } = product;
  const { previewImg, canBuy } = toFields(value);
  // Counts only when the server sends no boolean canBuy. Price 5000, stock 1 and no negotiation
  // give true, and stock 0 gives false, but a canBuy from the server overrules either result.
  const isOnSale = priceOnNegotiation === 0 && price > 0 && stock > 0;
  return {
    ...product,
    priceText: wordPrice(product),
    mainImage: toText(previewImg),
    conditionTags: product.scenarioNames,
    canBuy: typeof canBuy === 'boolean' ? canBuy : isOnSale,
  };
}

const readMerchant = exactRecordOf({
  merchantId: toIdString,
  // A name made of blanks counts as missing and gets the general name.
  shopName: (value) => toText(value).trim() || '平台商家',
  shopLogoUrl: toText,
  contactAddress: toText,
  contactPhone: toText,
  workTime: toText,
});

function toSecondHandProduct(value: unknown) {
  const { merchantId, shopName, shopLogoUrl } = readMerchant(toFields(value).merchant);
  return { ...toProduct(value), merchantId, shopName, shopLogoUrl };
}

const readDetail = exactRecordOf({
  carouselImages: toCleanTexts,
  videos: toCleanTexts,
  imageCount: toCount,
  videoCount: toNumber,
  // The arrow function puts off the use of toConfigItem, which is declared further down: naming it
  // directly here would throw while the module loads. Entries with a blank label or value are
  // dropped.
  configItems: (items) =>
    listOf(toConfigItem)(items).filter(({ label, value }) => label.trim() && value.trim()),
  richtext: toText,
});

const toConfigItem = exactRecordOf({ label: toText, value: toText });

function toSecondHandProductDetail(value: unknown) {
  const product = toProduct(value);
  const { richtext, ...detail } = readDetail(value);
  // The main image goes in front of the carousel. The count is then raised to at least the number
  // of these pictures: 4 pictures with a server count of 2 give 4, with a count of 9 they give 9.
  const carouselImages = toCleanTexts([product.mainImage, ...detail.carouselImages]);
  const merchant = readMerchant(toFields(value).merchant);
  return {
    ...product,
    ...detail,
    isSecondhand: true,
    carouselImages,
    imageCount: Math.max(carouselImages.length, detail.imageCount),
    descriptionRichtext: richtext,
    detailImages: [] as string[],
    store: { ...merchant, merchantImUserId: merchant.merchantId, distance: 0, distanceText: '' },
  };
}

/** A used machine in a list. */
export type SecondHandProduct = ReturnType<typeof toSecondHandProduct>;
export type SecondHandProductDetail = ReturnType<typeof toSecondHandProductDetail>;

interface SecondHandQuery {
  pageNum?: number;
  pageSize?: number;
  keyword?: string;
  merchantId?: string;
  sort?: string;
}

const ask = (path: string, data: object) =>
  request(`/api/v1Mall/secondHand/${path}`, { method: 'POST', data, showLoading: false });

export async function fetchSecondHandProductList({
  pageNum = 1,
  pageSize = 10,
  keyword = '',
  merchantId = '',
  sort = 'default',
}: SecondHandQuery = {}) {
  // The defaults are already filled in, so checkQuery needs no case for undefined. An empty
  // merchantId passes as no filter and is left out of the body, as is a blank keyword.
  refuse(checkQuery(pageNum, pageSize, merchantId));
  const answer = await ask('list', {
    pageNum,
    pageSize,
    ...(keyword.trim() && { keyword: keyword.trim() }),
    ...(merchantId && { merchantId: toIdString(merchantId) }),
    sort,
  });
  return readGoods(answer, toSecondHandProduct);
}

function checkQuery(pageNum: number, pageSize: number, merchantId: string): string | null {
  if (!isPageNumber(pageNum)) return '页码格式不正确';
  if (!isPageSize(pageSize)) return '每页条数必须为1-50之间的整数';
  return !merchantId || isValidNumericId(merchantId) ? null : '商户ID格式不正确';
}

export async function fetchSecondHandProductDetail({ productId }: { productId: string }) {
  refuse(isValidNumericId(productId) ? null : '商品ID格式不正确');
  return toSecondHandProductDetail(await ask('detail', { productId: toIdString(productId) }));
}
