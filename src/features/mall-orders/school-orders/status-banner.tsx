/*
 * Fills the status card of a course order with title, hint, colour and payment deadline. The
 * derived status settles most of it, but the raw status is consulted as well, because the derived
 * one has no stage for after-sale. A payment awaiting its notice changes the hint and takes away
 * the deadline.
 */
import { StatusCard } from '@/features/mall-orders/order-page/status-card';
import { STATUS_HINT } from '@/features/mall-orders/order-status';
import { MALL_ORDER_STATUS, type MallOrderDetail } from '@/services/api/mall-order';
import { mapSchoolOrderStatus, SCHOOL_STATUS_LABEL, type SchoolOrderStatus } from './school-order';

interface StatusBannerProps {
  detail: MallOrderDetail;
  /** It was paid, though its status doesn't tell yet. */
  awaitsNotice: boolean;
}

export function StatusBanner({ detail, awaitsNotice }: StatusBannerProps) {
  const status = mapSchoolOrderStatus(detail);
  // Taken from the raw status: an after-sale order with a fresh voucher is mapped to
  // pending_verification like any other.
  const isInAfterSale = detail.status === MALL_ORDER_STATUS.AFTER_SALE;
  // Once a payment was submitted, the deadline is withheld although the status still says unpaid.
  const isPayable = status === 'pending_payment' && !awaitsNotice;
  // The first hint that isn't empty wins, from the most specific to the general. A cancelled order
  // without a reason thus ends with 订单已关闭.
  return (
    <StatusCard
      hint={
        (awaitsNotice && '支付已提交，正在等待确认') ||
        (status === 'cancelled' && detail.cancelReason) ||
        // The school redeems no voucher whose money was asked for.
        (isInAfterSale && STATUS_HINT[detail.status]) ||
        HINTS[status]
      }
      payExpireAt={isPayable ? detail.payExpireAt : undefined}
      status={LIKE[status]}
      title={detail.statusText || SCHOOL_STATUS_LABEL[status]}
    />
  );
}

/** The orders of other goods whose colour it has. */
const LIKE: Record<SchoolOrderStatus, number> = {
  pending_payment: MALL_ORDER_STATUS.PENDING_PAYMENT,
  pending_verification: MALL_ORDER_STATUS.PENDING_FULFILLMENT,
  verified: MALL_ORDER_STATUS.COMPLETED,
  cancelled: MALL_ORDER_STATUS.CANCELLED,
};

const HINTS: Record<SchoolOrderStatus, string> = {
  pending_payment: '请尽快完成支付',
  pending_verification: '到店后出示券码即可完成核销',
  verified: '该订单已完成核销',
  cancelled: '订单已关闭',
};
