/*
 * Reduces the server's order fields to four stages, on which labels, buttons and colours are
 * based. The same stages, without the cancelled one, name the list's tabs, each of which is turned
 * into a query. The mapping is a chain of tests where the first match wins, so their order is part
 * of the rule.
 */
import { fetchOrderPage } from '@/features/mall-orders/fetch-orders';
import {
  MALL_ORDER_STATUS,
  type MallOrderDetail,
  type MallOrderItem,
  type MallOrderQuery,
} from '@/services/api/mall-order';
import { fenToDisplayYuan } from '@/ui/formats';

/** How far a course is, from its payment to the day when the school redeems the voucher. */
export type SchoolOrderStatus =
  'pending_payment' | 'pending_verification' | 'verified' | 'cancelled';

export const SCHOOL_STATUS_LABEL: Record<SchoolOrderStatus, string> = {
  pending_payment: '待付款',
  pending_verification: '待核销',
  verified: '已核销',
  cancelled: '交易取消',
};

/**
 * Partial, so a code that isn't listed yields undefined and the order's own fields decide.
 */
const VOUCHER_STATUS: Partial<Record<number, SchoolOrderStatus>> = {
  1: 'pending_verification',
  2: 'verified',
  3: 'cancelled',
};

/** Lists know nothing of the voucher. */
export function mapSchoolOrderStatus({
  actions,
  status,
  statusText,
  voucher,
}: MallOrderItem & Partial<Pick<MallOrderDetail, 'voucher'>>): SchoolOrderStatus {
  // The voucher comes first: status 10 with voucher status 1 counts as waiting to be redeemed, not
  // as unpaid.
  const byVoucher = voucher && VOUCHER_STATUS[voucher.status];
  if (byVoucher) return byVoucher;
  // Has to precede the test for cancelled orders, since status 50 with an offered payment is still
  // to be paid.
  if (actions.includes('pay') || status === MALL_ORDER_STATUS.PENDING_PAYMENT) {
    return 'pending_payment';
  }
  if (status === MALL_ORDER_STATUS.CANCELLED) return 'cancelled';
  // The text is needed because a redeemed order can still have status 20.
  if (statusText?.includes('已核销') || status === MALL_ORDER_STATUS.COMPLETED) return 'verified';
  // Whatever is left ends here, including after-sale status 60.
  return 'pending_verification';
}

export type SchoolOrderTabKey = 'all' | Exclude<SchoolOrderStatus, 'cancelled'>;

/**
 * The tab for redeemed courses asks by voucher alone, so it isn't bound to one order status.
 */
const TAB_QUERY: Record<SchoolOrderTabKey, Pick<MallOrderQuery, 'status' | 'voucherStatus'>> = {
  all: {},
  pending_payment: { status: MALL_ORDER_STATUS.PENDING_PAYMENT },
  pending_verification: { status: MALL_ORDER_STATUS.PENDING_FULFILLMENT, voucherStatus: 1 },
  verified: { voucherStatus: 2 },
};

export const fetchSchoolOrderListPage = (
  tab: SchoolOrderTabKey,
  pageNum: number,
  pageSize: number,
) => fetchOrderPage({ ...TAB_QUERY[tab], scope: 'school', pageNum, pageSize });

/** What a course costs, from fen. */
export const formatCourseAmount = (fen: number) => `¥${fenToDisplayYuan(fen)}`;
