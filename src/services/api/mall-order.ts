import { type RequestOptions, request } from '@/core/http';
import {
  isFields,
  listOf,
  optional,
  type Reader,
  recordOf,
  toBoolean,
  toFields,
  toNumber,
  toText,
} from './fields';
import { toCount } from './mall-fields';
import { pageOf } from './paging';
import { readShown } from './read-shown';

// Amounts are in fen.

export const MALL_ORDER_STATUS = {
  /** Ends by itself when nobody pays in time. */
  PENDING_PAYMENT: 10,
  /** Paid; the shop is to ship the goods or to serve the voucher. */
  PENDING_FULFILLMENT: 20,
  PENDING_RECEIVE: 30,
  COMPLETED: 40,
  CANCELLED: 50,
  AFTER_SALE: 60,
} as const;

export type MallProductType = 'spare_part' | 'second_hand' | 'school' | 'agricultural';

export type MallOrderAction =
  | 'cancel'
  | 'pay'
  | 'confirmReceive'
  | 'applyRefund'
  | 'applyAfterSale'
  | 'platformIntervene'
  | 'reorder'
  | 'viewVoucher';

export const DELIVERY = { toAddress: 1, pickup: 2 } as const;

const toShopName = (value: unknown): string => toText(value ?? '平台商家');
/** What is empty counts as missing. */
const optionalText = (value: unknown) => toText(value) || undefined;

/** Null where there is none. */
const recordOrNull =
  <Value>(read: Reader<Value>) =>
  (value: unknown): Value | null =>
    isFields(value) ? read(value) : null;

const toProduct = recordOf({
  productId: toText,
  productImage: toText,
  productTitle: toText,
  quantity: (value) => Math.max(1, toNumber(value)),
  stock: optional(toCount),
  unitPrice: toCount,
  /** Ready to be shown, where the server words it. */
  priceText: optionalText,
});

export type MallOrderProduct = ReturnType<typeof toProduct>;

const ORDER = {
  orderId: toText,
  orderNo: optionalText,
  merchantId: toText,
  shopAvatar: toText,
  shopName: toShopName,
  createdAt: toText,
  status: toNumber,
  /** The status as the server words it. */
  statusText: optionalText,
  /** By when it has to be paid. */
  payExpireAt: optionalText,
  productType: optionalText,
  /** What can be done with it, in this order; mostly `MallOrderAction`s. */
  actions: listOf(toText),
  /** Of the goods alone. */
  totalAmount: toCount,
  freightAmount: toCount,
  payAmount: toCount,
  product: toProduct,
};

const toMallOrderItem = recordOf(ORDER);

/** An order as lists show it. */
export type MallOrderItem = ReturnType<typeof toMallOrderItem>;

const toMallOrderDetail = recordOf({
  ...ORDER,
  cancelReason: optionalText,
  remark: optionalText,
  /** What the school's voucher is good for, and when the money comes back. */
  usageRule: optionalText,
  refundRule: optionalText,
  deliveryType: optional(toNumber),
  receiverPhone: optionalText,
  receiverAddress: optionalText,
  pickupPhone: optionalText,
  pickupTimeValue: optionalText,
  afterSale: recordOrNull(
    recordOf({
      afterSaleId: toText,
      images: listOf(toText),
      typeText: toText,
      statusText: toText,
      reason: toText,
      refundAmount: toCount,
      merchantReply: optionalText,
    }),
  ),
  logistics: recordOrNull(
    recordOf({
      expressCompany: toText,
      expressNo: toText,
      shippedAt: optionalText,
      receivedAt: optionalText,
    }),
  ),
  /** Of a course. */
  voucher: recordOrNull(
    recordOf({
      voucherCode: toText,
      statusText: optionalText,
      /** 1 to be redeemed, 2 redeemed, 3 cancelled. */
      status: toNumber,
      redeemedAt: optionalText,
    }),
  ),
});

export type MallOrderDetail = ReturnType<typeof toMallOrderDetail>;

const toCoordinate = (value: unknown): number | null => (value == null ? null : toNumber(value));

const toMallOrderPreview = recordOf({
  /** Where it would go unless another address is chosen. */
  address: recordOrNull(recordOf({ addressId: toText, receiverAddress: toText })),
  deliveryTypes: (value): number[] =>
    Array.isArray(value) ? value.filter((type) => type === 1 || type === 2) : [],
  deliveryType: optional(toNumber),
  canPay: toBoolean,
  totalAmount: toCount,
  freightAmount: toCount,
  payAmount: toCount,
  merchant: recordOf({ merchantId: toText, shopLogoUrl: toText, shopName: toShopName }),
  pickupStore: recordOf({
    merchantId: toText,
    shopName: toText,
    contactAddress: toText,
    /** GCJ-02 degrees. */
    latitude: toCoordinate,
    longitude: toCoordinate,
  }),
  product: toProduct,
});

/** What an order would cost, and how it could reach its buyer. */
export type MallOrderPreview = ReturnType<typeof toMallOrderPreview>;

const toCreatedMallOrder = recordOf({
  /** Empty when the answer says nothing of the order. */
  orderId: toText,
  payAmount: toCount,
  /** The business type at the pay centre. */
  bizType: optional(toNumber),
  paySubject: toText,
});

export interface Purchase {
  productId: string;
  productType: MallProductType;
  quantity?: number;
  deliveryType?: number;
  addressId?: string;
}

export interface CreateMallOrderParams extends Purchase {
  remark?: string;
  pickupPhone?: string;
  /** 1 for one day, 2 for several. */
  pickupTimeType?: 1 | 2;
  pickupTimeValue?: string;
}

const ask = (path: string, data: object, options?: RequestOptions) =>
  request(`/api/v1Mall/order/${path}`, { method: 'POST', data, ...options });

const change = (path: string, data: object) => ask(path, data, { changes: 'mall-orders' });

const withDefaults = ({ quantity = 1, deliveryType = 0, ...purchase }: Purchase) => ({
  ...purchase,
  quantity,
  deliveryType,
});

export async function fetchMallOrderPreview(purchase: Purchase): Promise<MallOrderPreview> {
  const answer = await ask('preview', withDefaults(purchase));
  return readShown(answer, toMallOrderPreview, '订单信息加载失败');
}

export async function createMallOrder(order: CreateMallOrderParams) {
  return toCreatedMallOrder(await change('create', withDefaults(order)));
}

export interface MallOrderQuery {
  pageNum: number;
  pageSize?: number;
  /** One of `MALL_ORDER_STATUS`, or 0 for all. */
  status?: number;
  scope?: 'all' | 'shopping' | 'school';
  /** 1 to be redeemed, 2 redeemed, 0 for all. */
  voucherStatus?: number;
}

export async function fetchMallOrderList({
  pageNum,
  pageSize = 10,
  status = 0,
  scope = 'all',
  voucherStatus = 0,
}: MallOrderQuery) {
  const answer = await ask('list', { pageNum, pageSize, status, scope, voucherStatus });
  const { list, total } = pageOf(toMallOrderItem)(answer);
  const currentPage = toNumber(toFields(answer).currentPage) || pageNum;
  return { currentPage, list, total: toCount(total) };
}

interface OrderId {
  orderId: string;
}

export async function fetchMallOrderDetail({ orderId }: OrderId): Promise<MallOrderDetail> {
  return readShown(await ask('detail', { orderId }), toMallOrderDetail, '订单不存在');
}

export async function cancelMallOrder(data: OrderId & { reason?: string }): Promise<void> {
  await change('cancel', data);
}

export async function confirmMallOrderReceive({ orderId }: OrderId): Promise<void> {
  await change('confirmReceive', { orderId });
}

interface AfterSale extends OrderId {
  reason?: string;
}

const AFTER_SALE_REASONS = { 1: '申请退款', 2: '申请退货退款' };

/** 1 asks for the money alone, 2 gives the goods back for it. */
export async function applyMallOrderAfterSaleByType(
  type: keyof typeof AFTER_SALE_REASONS,
  { reason, ...fields }: AfterSale,
): Promise<void> {
  const given = reason?.trim() || AFTER_SALE_REASONS[type];
  await change('afterSale/apply', { ...fields, reason: given, type });
}

export const applyMallOrderRefund = (data: AfterSale) => applyMallOrderAfterSaleByType(1, data);

export const applyMallOrderAfterSale = (data: AfterSale) => applyMallOrderAfterSaleByType(2, data);

export async function applyMallOrderPlatformIntervene({ orderId }: OrderId): Promise<void> {
  await change('afterSale/platformIntervene', { orderId });
}
