import { StatusCard } from '@/features/mall-orders/order-page/status-card';
import { ORDER_STATUS, STATUS_HEADER } from '@/features/mall-orders/order-status';
import {
  SCHOOL_STATUS_LABEL,
  type SchoolOrderDetail,
  type SchoolOrderStatus,
} from './school-order';

interface StatusBannerProps {
  detail: SchoolOrderDetail;
  /** The order was paid, but its payment's notice hasn't come. */
  isPaymentAwaited: boolean;
}

export function StatusBanner({ detail, isPaymentAwaited }: StatusBannerProps) {
  const { status, statusText, paymentExpireTime } = detail;
  const isToBePaid = status === 'pending_payment' && !isPaymentAwaited;
  return (
    <StatusCard
      color={COLORS[status]}
      hint={isPaymentAwaited ? '支付已提交，正在等待确认' : hintOf(detail)}
      payExpireAt={isToBePaid ? paymentExpireTime : undefined}
      title={statusText || SCHOOL_STATUS_LABEL[status]}
    />
  );
}

const COLORS: Record<SchoolOrderStatus, string> = {
  pending_payment: '#C46A28',
  pending_verification: '#315D8A',
  verified: '#2D7453',
  cancelled: '#8A6868',
};

const HINTS: Record<SchoolOrderStatus, string> = {
  pending_payment: '请尽快完成支付',
  pending_verification: '到店后出示券码即可完成核销',
  verified: '该订单已完成核销',
  cancelled: '订单已关闭',
};

function hintOf({ status, cancelReason, isInAfterSale }: SchoolOrderDetail): string {
  if (status === 'cancelled' && cancelReason) return cancelReason;
  // The school redeems no voucher whose money was asked for.
  if (isInAfterSale) return STATUS_HEADER[ORDER_STATUS.AFTER_SALE]?.subtitle ?? '';
  return HINTS[status];
}
