import { useState } from 'react';
import { openPage } from '@/core/navigation/open-page';
import { toast } from '@/core/toast';
import { askUnlessPaying, cancelOrder, changeOrder } from '@/features/mall-orders/change-order';
import { contactShop } from '@/features/mall-orders/contact-shop';
import { CancelOrderDialog } from '@/features/mall-orders/dialogs/cancel-order-dialog';
import { PaymentMethodDialog } from '@/features/mall-orders/dialogs/payment-method-dialog';
import { ReasonInputDialog } from '@/features/mall-orders/dialogs/reason-input-dialog';
import { CommerceActionFooter } from '@/features/mall-orders/order-page/commerce-action-footer';
import {
  getMallDetailFooterActions,
  getOrderActionKeys,
} from '@/features/mall-orders/order-status';
import { payMallOrder, tellPaymentEnd } from '@/features/mall-orders/pay-mall-order';
import { openUnlessRunning } from '@/hooks/run-once-for';
import {
  applyMallOrderAfterSale,
  applyMallOrderPlatformIntervene,
  applyMallOrderRefund,
  confirmMallOrderReceive,
  type MallOrderDetail,
} from '@/services/api/mall-order';
import { useOrderPageInsets } from '@/ui/order-page/order-page-insets';

interface OrderActionsProps {
  detail: MallOrderDetail;
  /** Covers the order until it shows what was done. */
  awaitChange: () => Promise<void>;
}

/** What can be done with the order, and the dialogs that ask before. */
export function OrderActions({ detail, awaitChange }: OrderActionsProps) {
  const { orderId, payAmount, product, productType = '' } = detail;
  const { safeBottom } = useOrderPageInsets();
  const [dialog, setDialog] = useState<'cancel' | 'pay' | 'refund' | 'return'>();
  const open = (next: 'refund' | 'return') => openUnlessRunning(orderId, () => setDialog(next));
  const close = () => setDialog(undefined);

  /** After a failure the dialog stays open. */
  async function showOnceDone(change: Promise<boolean | undefined>) {
    if (!(await change)) return;
    close();
    await awaitChange();
  }

  async function pay() {
    const end = await payMallOrder({ orderId, amount: payAmount, subject: product.productTitle });
    if (!end) return;
    close();
    tellPaymentEnd(end);
    if (end.kind === 'submitted') await awaitChange();
  }

  const confirmReceipt = () =>
    changeOrder(orderId, () => confirmMallOrderReceive({ orderId }), {
      done: '已确认收货',
      failed: '确认收货失败',
      perhaps: '可能已经确认收货',
    });

  const applyForRefund = (reason: string) =>
    changeOrder(orderId, () => applyMallOrderRefund({ orderId, reason }), {
      done: '已提交退款申请',
      failed: '申请退款失败',
      perhaps: '退款申请可能已经提交',
    });

  const applyForReturn = (reason: string) =>
    changeOrder(orderId, () => applyMallOrderAfterSale({ orderId, reason }), {
      done: '已提交售后申请',
      failed: '申请售后失败',
      perhaps: '售后申请可能已经提交',
    });

  const callPlatform = () =>
    changeOrder(orderId, () => applyMallOrderPlatformIntervene({ orderId }), {
      done: '已申请平台介入',
      failed: '申请失败',
      perhaps: '可能已经申请平台介入',
    });

  const actions = getMallDetailFooterActions(getOrderActionKeys(detail), {
    onCancel: () => askUnlessPaying(orderId, () => setDialog('cancel')),
    onPay: () => askUnlessPaying(orderId, () => setDialog('pay')),
    onConfirmReceipt: () => showOnceDone(confirmReceipt()),
    onApplyRefund: () => open('refund'),
    onApplyAfterSale: () => open('return'),
    onPlatformIntervene: () => showOnceDone(callPlatform()),
    onReorder: () =>
      openPage({
        pathname: '/mall/order-confirm',
        params: { productId: product.productId, productType },
      }),
    onViewProgress: () => toast.info(detail.voucher?.voucherCode || '券码暂未生成'),
  });

  return (
    <>
      <CommerceActionFooter
        actions={actions}
        bottomInset={safeBottom}
        onContact={() => contactShop(detail.merchantId)}
      />
      {dialog === 'cancel' && (
        <CancelOrderDialog onClose={close} onConfirm={() => showOnceDone(cancelOrder(orderId))} />
      )}
      {dialog === 'pay' && (
        <PaymentMethodDialog amount={payAmount} onClose={close} onConfirm={pay} />
      )}
      {dialog === 'refund' && (
        <ReasonInputDialog
          onClose={close}
          onConfirm={(reason) => showOnceDone(applyForRefund(reason))}
          title="申请退款"
        />
      )}
      {dialog === 'return' && (
        <ReasonInputDialog
          onClose={close}
          onConfirm={(reason) => showOnceDone(applyForReturn(reason))}
          title="申请退货退款"
        />
      )}
    </>
  );
}
