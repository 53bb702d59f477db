import { noteChange } from '@/core/changes';
import { toast } from '@/core/toast';
import {
  holdUntilNotice,
  holdWhilePaying,
  PAY_CENTER_BIZ_TYPE_MALL_ORDER,
  type Payable,
  type PayCenterAppParams,
  type PaymentEnd,
  payCenterApp,
  releasePayment,
  settlePayment,
  tellPaymentHold,
} from '@/services/pay';
import { userModel } from '@/session';

interface PayableOrder extends Pick<PayCenterAppParams, 'amount' | 'subject' | 'isWanted'> {
  orderId: string;
  bizType?: number;
}

export const SUBMITTED_TEXT = '支付已提交，请稍后查看订单状态';

export const toPayable = (orderId: string): Payable => ({
  bizType: PAY_CENTER_BIZ_TYPE_MALL_ORDER,
  bizId: orderId,
});

/** Says why an order can be neither paid nor cancelled just now, if that is so. */
export const tellOrderHold = (orderId: string) =>
  tellPaymentHold(toPayable(orderId), SUBMITTED_TEXT);

/** Pays an order by Alipay, for whichever screen. Gives nothing where it has said why it can't begin. */
export async function payMallOrder({
  orderId,
  bizType = PAY_CENTER_BIZ_TYPE_MALL_ORDER,
  ...order
}: PayableOrder): Promise<PaymentEnd | undefined> {
  const { userId } = userModel;
  if (!userId) {
    toast.error('请先登录');
    return undefined;
  }
  if (tellOrderHold(orderId)) return undefined;
  const payable = toPayable(orderId);
  holdWhilePaying(payable);
  const end = await settlePayment(
    payCenterApp({ ...order, userId, bizType, bizId: orderId, channel: 'alipay' }),
  );
  if (end.kind === 'submitted') {
    holdUntilNotice(payable);
    noteChange('mall-orders');
  } else {
    releasePayment(payable);
    // The order may have been paid or cancelled elsewhere.
    if (end.kind === 'failed') noteChange('mall-orders');
  }
  return end;
}

/** A cancelled payment needs no words. */
export function tellPaymentEnd(end: PaymentEnd): void {
  if (end.kind === 'failed') toast.error('支付失败', end.message);
  if (end.kind === 'submitted') {
    toast.success(end.status === 'success' ? '支付成功' : SUBMITTED_TEXT);
  }
}
