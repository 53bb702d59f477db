/*
 * Asks the mall's drone endpoints for filter options, machines, their parameters and brands, and
 * turns the raw answers into typed values. Apart from the config, a fetch first hands its
 * validator's result to refuse, then posts through ask with ids in the form that toIdString gives
 * them. List rows and whole products share the PRODUCT members, and both pass through withWords
 * for the price wording and the scenario names. The exported result types are derived from the
 * readers, so a change to a reader changes what screens see.
 */
import { isValidNumericId, request, toIdString } from '@/core/http';
import { exactRecordOf, listOf, recordOf, toText } from './fields';
import {
  isPageNumber,
  isPageSize,
  MACHINE,
  readGoods,
  refuse,
  toCleanTexts,
  toCount,
  toDistance,
  wordPrice,
} from './mall-fields';

/**
 * Partial makes a lookup give string or undefined, so the type checker demands a fallback for a
 * scenario without a label. withWords then shows the key itself.
 */
export const SCENARIO_LABELS: Partial<Record<string, string>> = {
  payload_lift: '载荷吊运',
  agriculture: '农业植保',
  cleaning: '清洗作业',
  inspection: '巡检',
  logistics: '物流运输',
  surveying: '测绘',
  light_show: '灯光表演',
  evtol: 'eVTOL',
};

const toOption = recordOf({ name: toText, code: toText, key: toText });

const toSceneFilterConfig = recordOf({
  sortOptions: listOf(toOption),
  scenarios: listOf(toOption),
  /** Parameters of the machines. */
  filterFields: listOf(recordOf({ key: toText, name: toText, options: listOf(toOption) })),
});

export type SceneFilterConfig = ReturnType<typeof toSceneFilterConfig>;
export type FilterOption = ReturnType<typeof toOption>;

/** What a choice of the option is sent as. */
export const getOptionCode = ({ code, key }: FilterOption): string => code || key;

/** What a row of the list and the whole product have in common. */
const PRODUCT = { ...MACHINE, brandId: toIdString, mainImage: toText, canBuy: Boolean };

/**
 * Narrowed to the members that both readers share, so that a row and a whole product fit withWords
 * alike.
 */
type Product = Pick<ReturnType<typeof readRow>, keyof typeof PRODUCT>;

const readRow = recordOf({
  ...PRODUCT,
  merchantId: toIdString,
  shopName: toText,
  shopLogoUrl: toText,
});

/**
 * The merchant's id, name and logo sit under store here, while a row has them at its top level.
 */
const readDetail = recordOf({
  ...PRODUCT,
  bannerContent: toCleanTexts,
  carouselImages: toCleanTexts,
  detailImages: toCleanTexts,
  videos: toCleanTexts,
  configItems: listOf(recordOf({ label: toText, value: toText })),
  imageCount: toCount,
  videoCount: toCount,
  store: exactRecordOf({
    merchantId: toIdString,
    shopName: toText,
    shopLogoUrl: toText,
    contactAddress: toText,
    contactPhone: toText,
    workTime: toText,
    /** Metres. */
    distance: toDistance,
  }),
});

/**
 * Names sent by the server win; labels are looked up only when that list is empty. Scenarios
 * ['agriculture', 'x1'] without names give ['农业植保', 'x1']. The type parameter keeps the members
 * that only a row or only a detail has, and the product itself is copied, not changed.
 */
function withWords<Read extends Product>(product: Read): Read {
  const { scenarios, scenarioNames } = product;
  const names = scenarios.map((key) => SCENARIO_LABELS[key] ?? key);
  return {
    ...product,
    priceText: wordPrice(product),
    scenarioNames: scenarioNames.length > 0 ? scenarioNames : names,
  };
}

const toSceneProduct = (value: unknown) => withWords(readRow(value));
const toSceneProductDetail = (value: unknown) => withWords(readDetail(value));

/** A machine in a list. */
export type SceneProduct = ReturnType<typeof toSceneProduct>;
export type SceneProductDetail = ReturnType<typeof toSceneProductDetail>;

const toSceneProductParams = recordOf({
  productId: toIdString,
  groups: listOf(
    recordOf({
      group: toText,
      name: toText,
      items: listOf(recordOf({ label: toText, value: toText })),
    }),
  ),
});

export type SceneProductParams = ReturnType<typeof toSceneProductParams>;

const toSceneBrandDetail = recordOf({
  brandId: toIdString,
  name: toText,
  icon: toText,
  description: toText,
  hotProducts: listOf(recordOf({ productId: toIdString })),
  onSaleCount: toCount,
});

export type SceneBrandDetail = ReturnType<typeof toSceneBrandDetail>;

/**
 * fetchSceneProductList spreads these members into the request body, so renaming one changes what
 * the server receives.
 */
export interface SceneProductQuery {
  pageNum?: number;
  pageSize?: number;
  brandId?: string;
  merchantId?: string;
  sort?: string;
  keyword?: string;
  scenarios?: string[];
  energyMode?: string;
  payloadWeight?: string;
  sprayWidth?: string;
  tankVolume?: string;
  batteryCapacity?: string;
}

/**
 * Gives the words of the first check that fails, or null when none does. A missing page or size
 * passes because fetchSceneProductList fills it in, but 0 is still checked, as only undefined is
 * skipped. An empty id passes too: it counts as no filter.
 */
export function validateSceneProductListParams(query: SceneProductQuery): string | null {
  const { pageNum, pageSize, brandId, merchantId } = query;
  if (pageNum !== undefined && !isPageNumber(pageNum)) return '页码必须为正整数';
  if (pageSize !== undefined && !isPageSize(pageSize)) return '每页条数必须为1-50之间的正整数';
  if (brandId && !isValidNumericId(brandId)) return '品牌ID格式不正确';
  if (merchantId && !isValidNumericId(merchantId)) return '商户ID格式不正确';
  return null;
}

/**
 * Detail and parameters are both asked for by product id, so they share this check. Here an empty
 * id is not skipped as in the list's filters, but goes to isValidNumericId.
 */
const checkProductId = ({ productId }: { productId: string }) =>
  isValidNumericId(productId) ? null : '商品ID格式不正确';

export const validateSceneProductDetailParams = checkProductId;
export const validateSceneProductParamsReq = checkProductId;
export const validateSceneBrandDetailParams = ({ brandId }: { brandId: string }) =>
  isValidNumericId(brandId) ? null : '品牌ID格式不正确';

const ask = (path: string, data: object) =>
  request(`/api/v1Mall/drone/${path}`, { method: 'POST', data, showLoading: false });

export async function fetchSceneConfig(): Promise<SceneFilterConfig> {
  return toSceneFilterConfig(await ask('config', {}));
}

export async function fetchSceneProductList(query: SceneProductQuery = {}) {
  refuse(validateSceneProductListParams(query));
  const { pageNum = 1, pageSize = 10, sort = 'default', brandId, merchantId } = query;
  // The query is spread first so that the defaults and the converted ids replace its own members.
  // A query of { pageNum: 2 } sends page 2, size 10 and sort 'default'. An empty or missing id
  // spreads nothing and leaves that member as the query had it.
  const answer = await ask('list', {
    ...query,
    pageNum,
    pageSize,
    sort,
    ...(brandId && { brandId: toIdString(brandId) }),
    ...(merchantId && { merchantId: toIdString(merchantId) }),
  });
  return readGoods(answer, toSceneProduct);
}

export async function fetchSceneProductDetail(query: { productId: string }) {
  refuse(validateSceneProductDetailParams(query));
  return toSceneProductDetail(await ask('detail', { productId: toIdString(query.productId) }));
}

export async function fetchSceneProductParams(query: { productId: string }) {
  refuse(validateSceneProductParamsReq(query));
  return toSceneProductParams(await ask('params', { productId: toIdString(query.productId) }));
}

export async function fetchSceneBrandDetail(query: { brandId: string }) {
  refuse(validateSceneBrandDetailParams(query));
  return toSceneBrandDetail(await ask('brand/detail', { brandId: toIdString(query.brandId) }));
}
