/*
 * Starts what can be done with a course order: paying, asking for a refund and ordering again.
 * Paying checks the item, asks the person and then goes through `payMallOrder`; a refund goes
 * through `changeOrder`.
 */
import { openPage } from '@/core/navigation/open-page';
import { MALL_ROUTES } from '@/core/navigation/screen-routes';
import { toast } from '@/core/toast';
import { askUnlessPaying, changeOrder } from '@/features/mall-orders/change-order';
import { payMallOrder, SUBMITTED_TEXT } from '@/features/mall-orders/pay-mall-order';
import { showAlert } from '@/platform/alert';
import { applyMallOrderRefund } from '@/services/api/mall-order';
import { formatAmountPlainYuan } from '@/ui/formats';
import { parseSchoolOrderPayAmount, type SchoolOrderItem } from './school-order';

/**
 * Derived from the parser's parameter, so it follows when the parser needs other fields.
 */
type PayableItem = Parameters<typeof parseSchoolOrderPayAmount>[0] &
  Pick<SchoolOrderItem, 'orderId' | 'productTitle'>;

/** Pays a course by Alipay once the person has said yes. `onPaid` runs when the payment is handed over. */
export function confirmPaySchoolOrder(item: PayableItem, onPaid?: () => void): void {
  const { orderId } = item;
  // Parsed once, so the amount in the question is the one that is charged.
  const amount = parseSchoolOrderPayAmount(item);
  if (!orderId) {
    toast.info('缺少订单 ID');
  } else if (amount === 0) {
    toast.info('订单金额无效');
  } else {
    const question = `应付 ${formatAmountPlainYuan(amount)}，将使用支付宝支付`;
    askUnlessPaying(orderId, () =>
      showAlert('确认支付', question, [
        { text: '取消', style: 'cancel' },
        { text: '支付宝', onPress: () => runSchoolOrderPay(item, amount, onPaid) },
      ]),
    );
  }
}

async function runSchoolOrderPay(
  { orderId, productTitle }: PayableItem,
  amount: number,
  onPaid?: () => void,
) {
  // Gives `undefined` if the payment couldn't begin. The reason was told by then, so nothing more
  // is said below.
  const end = await payMallOrder({
    orderId,
    amount,
    subject: productTitle || '飞校课程订单',
  });
  if (end?.kind === 'failed') toast.error(end.message);
  // A cancelled payment ends here without a toast.
  if (end?.kind !== 'submitted') return;
  toast.success(SUBMITTED_TEXT);
  onPaid?.();
}

export const applyRefundSchoolOrder = (orderId: string, reason: string) =>
  changeOrder(orderId, () => applyMallOrderRefund({ orderId, reason }), {
    done: '已申请退款',
    failed: '申请退款失败',
    perhaps: '退款申请可能已经提交',
  });

/** Leads to another order of the same course. */
export function reorderCourse(productId: string): void {
  // An empty id would open the confirmation page without a product.
  if (!productId) {
    toast.info('暂时无法再次下单');
    return;
  }
  openPage({
    pathname: MALL_ROUTES.orderConfirm.path,
    params: { productId, productType: 'school' },
  });
}
