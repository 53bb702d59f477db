import { toast } from '@/core/toast';
import { askUnlessPaying } from '@/features/mall-orders/change-order';
import { payMallOrder, SUBMITTED_TEXT } from '@/features/mall-orders/pay-mall-order';
import { showAlert } from '@/platform/alert';
import type { MallOrderItem } from '@/services/api/mall-order';
import { formatAmountPlainYuan } from '@/ui/formats';

/**
 * Pays a course by Alipay once the person has said yes, unless it isn't wanted any more when the payment
 * could begin. `onPaid` runs when the payment is handed over.
 */
export function confirmPaySchoolOrder(
  order: MallOrderItem,
  isWanted: () => boolean,
  onPaid: () => void,
): void {
  const { orderId, payAmount, product } = order;
  if (payAmount === 0) {
    toast.info('订单金额无效');
    return;
  }

  async function pay() {
    const subject = product.productTitle || '飞校课程订单';
    const end = await payMallOrder({ orderId, amount: payAmount, subject, isWanted });
    if (end?.kind === 'failed') toast.error(end.message);
    if (end?.kind !== 'submitted') return;
    toast.success(SUBMITTED_TEXT);
    onPaid();
  }

  const question = `应付 ${formatAmountPlainYuan(payAmount)}，将使用支付宝支付`;
  askUnlessPaying(orderId, () =>
    showAlert('确认支付', question, [
      { text: '取消', style: 'cancel' },
      { text: '支付宝', onPress: pay },
    ]),
  );
}
