/*
 * Puts one question about a listed order and runs what is confirmed. The list owns the question
 * and closes it through onClose; the handlers here decide when that is due. Unlike a refusal, a
 * call that came to no result leaves the dialog where it is.
 */
import { cancelOrder } from '@/features/mall-orders/change-order';
import { CancelOrderDialog } from '@/features/mall-orders/dialogs/cancel-order-dialog';
import { PaymentMethodDialog } from '@/features/mall-orders/dialogs/payment-method-dialog';
import { payMallOrder, tellPaymentEnd } from '@/features/mall-orders/pay-mall-order';
import type { MallOrderItem } from '@/services/api/mall-order';

export interface MallOrderQuestion {
  about: 'cancel' | 'pay';
  order: MallOrderItem;
}

interface MallOrderDialogProps extends MallOrderQuestion {
  onClose: () => void;
}

/** Asks before an order is cancelled or paid, does it, and closes however that went. */
export function MallOrderDialog({ about, order, onClose }: MallOrderDialogProps) {
  const { orderId, payAmount, product } = order;

  async function cancel() {
    const isDone = await cancelOrder(orderId);
    // A second press while the first cancel still runs gives undefined; closing on it would hide
    // the dialog before the answer is there.
    if (isDone !== undefined) onClose();
  }

  async function pay(isWanted: () => boolean) {
    const end = await payMallOrder({
      orderId,
      amount: payAmount,
      subject: product.productTitle,
      isWanted,
    });
    if (!end) return;
    onClose();
    // A failure with a code reads like '[PAY_FAILED] 余额不足'; one without is told in its own words.
    const hasCode = end.kind === 'failed' && end.code;
    tellPaymentEnd(hasCode ? { ...end, message: `[${end.code}] ${end.message}` } : end);
  }

  return about === 'cancel' ? (
    <CancelOrderDialog onClose={onClose} onConfirm={cancel} />
  ) : (
    <PaymentMethodDialog amount={payAmount} onClose={onClose} onConfirm={pay} />
  );
}
