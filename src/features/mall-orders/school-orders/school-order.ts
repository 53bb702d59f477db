import { ApiError } from '@/core/http';
import { fetchOrder, fetchOrderPage } from '@/features/mall-orders/fetch-orders';
import {
  MALL_ORDER_STATUS,
  type MallOrderDetail,
  type MallOrderItem,
  type MallOrderQuery,
} from '@/services/api/mall-order';
import { formatPrice } from '@/ui/formats';
import { resolveImageUrl } from '@/ui/image-url';

/** How far a course is, from its payment to the day when the school redeems the voucher. */
export type SchoolOrderStatus =
  'pending_payment' | 'pending_verification' | 'verified' | 'cancelled';

export const SCHOOL_STATUS_LABEL: Record<SchoolOrderStatus, string> = {
  pending_payment: '待付款',
  pending_verification: '待核销',
  verified: '已核销',
  cancelled: '交易取消',
};

export type SchoolOrderTabKey = 'all' | Exclude<SchoolOrderStatus, 'cancelled'>;

const TAB_PARAMS: Record<SchoolOrderTabKey, Pick<MallOrderQuery, 'status' | 'voucherStatus'>> = {
  all: { status: 0 },
  pending_payment: { status: MALL_ORDER_STATUS.PENDING_PAYMENT },
  pending_verification: { status: MALL_ORDER_STATUS.PENDING_FULFILLMENT, voucherStatus: 1 },
  verified: { status: 0, voucherStatus: 2 },
};

export async function fetchSchoolOrderListPage(
  tab: SchoolOrderTabKey,
  pageNum: number,
  pageSize: number,
) {
  const query = { scope: 'school', ...TAB_PARAMS[tab], pageNum, pageSize } as const;
  const { list, ...page } = await fetchOrderPage(query);
  return { ...page, list: list.map(mapMallOrderToSchoolItem) };
}

export async function fetchSchoolOrderDetail(orderId: string): Promise<SchoolOrderDetail> {
  const order = await fetchOrder(orderId);
  if (!order.orderId) throw new ApiError(0, '订单不存在');
  return mapMallOrderDetailToSchoolItem(order);
}

/** An order of a course as lists show it. */
export type SchoolOrderItem = ReturnType<typeof mapMallOrderToSchoolItem>;

export function mapMallOrderToSchoolItem(order: MallOrderItem) {
  const { product, payAmount } = order;
  return {
    orderId: order.orderId,
    orderNo: order.orderNo,
    shopName: order.shopName,
    shopAvatar: order.shopAvatar,
    status: mapSchoolOrderStatus(order),
    /** The status as the server words it. */
    statusText: order.statusText,
    productImage: resolveImageUrl(product.productImage),
    productTitle: product.productTitle,
    /** In yuan, as is the payment; the amount is in fen. */
    price: fenToDisplayYuan(product.unitPrice),
    quantity: product.quantity,
    actualPayment: fenToDisplayYuan(payAmount),
    payAmount,
    merchantId: order.merchantId,
    productId: product.productId,
    paymentExpireTime: order.payExpireAt,
    createdAt: order.createdAt,
  };
}

export type SchoolOrderDetail = ReturnType<typeof mapMallOrderDetailToSchoolItem>;

export function mapMallOrderDetailToSchoolItem(order: MallOrderDetail) {
  const { voucher } = order;
  const item = mapMallOrderToSchoolItem(order);
  return {
    ...item,
    status: VOUCHER_STATUS[voucher?.status ?? 0] ?? item.status,
    couponCode: voucher?.voucherCode,
    voucherStatusText: voucher?.statusText,
    verifiedAt: voucher?.redeemedAt,
    /** Also of one that was cancelled: neither is good any more. */
    voucherRedeemed: voucher?.status === 2 || voucher?.status === 3,
    reservedPhone: order.pickupPhone,
    remark: order.remark,
    usageRule: order.usageRule,
    refundRule: order.refundRule,
    cancelReason: order.cancelReason,
    /** The school has yet to answer whether the money comes back. */
    isInAfterSale: order.status === MALL_ORDER_STATUS.AFTER_SALE,
  };
}

const VOUCHER_STATUS: Partial<Record<number, SchoolOrderStatus>> = {
  1: 'pending_verification',
  2: 'verified',
  3: 'cancelled',
};

function mapSchoolOrderStatus({ actions, status, statusText }: MallOrderItem): SchoolOrderStatus {
  if (actions.includes('pay') || status === MALL_ORDER_STATUS.PENDING_PAYMENT) {
    return 'pending_payment';
  }
  if (status === MALL_ORDER_STATUS.CANCELLED) return 'cancelled';
  if (statusText?.includes('已核销') || status === MALL_ORDER_STATUS.COMPLETED) return 'verified';
  return 'pending_verification';
}

/** Without decimals where there is nothing to say with them. */
export function fenToDisplayYuan(fen: number): string {
  if (fen <= 0) return '0';
  return fen % 100 === 0 ? String(fen / 100) : formatPrice(fen);
}

interface Payment {
  /** In fen. */
  payAmount?: number;
  /** In yuan, maybe as people read it. */
  actualPayment: number | string;
}

/** What is to be paid, in fen; 0 when that can't be told. */
export function parseSchoolOrderPayAmount({ payAmount = 0, actualPayment }: Payment): number {
  if (payAmount > 0) return payAmount;
  const yuan =
    typeof actualPayment === 'number'
      ? actualPayment
      : Number.parseFloat(actualPayment.replace(/[^\d.]/g, ''));
  return yuan > 0 && Number.isFinite(yuan) ? Math.round(yuan * 100) : 0;
}
