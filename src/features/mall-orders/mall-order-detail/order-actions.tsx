/*
 * Offers the buttons an order allows and carries a press through to a request, a payment or a
 * dialog. run sorts the presses: some act at once, while others put a question to
 * useOrderQuestion, whose dialog then calls change, cancelOrder or pay. A change that went through
 * closes the question and then waits in awaitChange, so the buttons of the old state are out of
 * reach until the order shows its new one.
 */
import { toast } from '@/core/toast';
import { buyAgain } from '@/features/mall-orders/buy-again';
import { cancelOrder, changeOrder } from '@/features/mall-orders/change-order';
import { CancelOrderDialog } from '@/features/mall-orders/dialogs/cancel-order-dialog';
import { PaymentMethodDialog } from '@/features/mall-orders/dialogs/payment-method-dialog';
import { ReasonInputDialog } from '@/features/mall-orders/dialogs/reason-input-dialog';
import { useOrderQuestion } from '@/features/mall-orders/dialogs/use-order-question';
import { CommerceActionFooter } from '@/features/mall-orders/order-page/commerce-action-footer';
import { ACTION_LABEL, getOrderActions } from '@/features/mall-orders/order-status';
import { payMallOrder, tellPaymentEnd } from '@/features/mall-orders/pay-mall-order';
import {
  applyMallOrderAfterSale,
  applyMallOrderPlatformIntervene,
  applyMallOrderRefund,
  confirmMallOrderReceive,
  type MallOrderAction,
  type MallOrderDetail,
} from '@/services/api/mall-order';

interface OrderActionsProps {
  detail: MallOrderDetail;
  /** Covers the order until it shows what was done. */
  awaitChange: () => Promise<void>;
}

interface Question {
  about: MallOrderAction;
  order: MallOrderDetail;
}

/** What can be done with the order, and the dialogs that ask before. */
export function OrderActions({ detail, awaitChange }: OrderActionsProps) {
  const { orderId, payAmount, product, productType, voucher } = detail;
  // The hook looks for the asked order in a list, here of one. When its status moves on, say from
  // 10 to 50, the question closes without a call of close.
  const { question, ask, close } = useOrderQuestion<Question>([detail]);
  const asked = question?.about;

  /** After a failure the dialog stays open. */
  async function showOnceDone(change: Promise<boolean | undefined>) {
    // False and undefined both stop here, so the order is covered only after a change that went
    // through.
    if (!(await change)) return;
    close();
    await awaitChange();
  }

  function change(action: keyof typeof CHANGES, reason?: string) {
    // The texts go to changeOrder, while send is wrapped with the id and the reason. The reason
    // stays undefined for actions that run without a dialog.
    const { send, ...texts } = CHANGES[action];
    return showOnceDone(changeOrder(orderId, () => send({ orderId, reason }), texts));
  }

  async function pay(isWanted: () => boolean) {
    const end = await payMallOrder({
      orderId,
      amount: payAmount,
      subject: product.productTitle,
      isWanted,
    });
    // Without an end the dialog stays open, as when nobody is logged in.
    if (!end) return;
    close();
    tellPaymentEnd(end);
    // After another end the order stays uncovered, so paying can be tried again at once.
    if (end.kind === 'submitted') await awaitChange();
  }

  // Buying again and reading the code leave this order as it is, and two actions are sent right
  // away. The rest falls through to ask, so an action added to MallOrderAction needs a dialog
  // below or a branch here, or its press shows nothing.
  function run(action: MallOrderAction) {
    if (action === 'reorder') buyAgain(product.productId, productType);
    else if (action === 'viewVoucher') toast.info(voucher?.voucherCode || '券码暂未生成');
    else if (action === 'confirmReceive' || action === 'platformIntervene') change(action);
    else ask({ about: action, order: detail });
  }

  return (
    <>
      <CommerceActionFooter
        actions={getOrderActions(detail).map((action) => ({
          label: ACTION_LABEL[action],
          variant: action === 'cancel' ? 'outline' : 'solid',
          onPress: () => run(action),
        }))}
        merchantId={detail.merchantId}
      />
      {asked === 'cancel' && (
        <CancelOrderDialog onClose={close} onConfirm={() => showOnceDone(cancelOrder(orderId))} />
      )}
      {asked === 'pay' && (
        <PaymentMethodDialog amount={payAmount} onClose={close} onConfirm={pay} />
      )}
      {(asked === 'applyRefund' || asked === 'applyAfterSale') && (
        <ReasonInputDialog
          onClose={close}
          onConfirm={(reason) => change(asked, reason)}
          title={asked === 'applyRefund' ? '申请退款' : '申请退货退款'}
        />
      )}
    </>
  );
}

/**
 * The keys are the actions that change accepts. After a request, done tells of success, failed of
 * a refusal, and perhaps of an answer that got lost, when the server may have acted all the same.
 */
const CHANGES = {
  confirmReceive: {
    send: confirmMallOrderReceive,
    done: '已确认收货',
    failed: '确认收货失败',
    perhaps: '可能已经确认收货',
  },
  applyRefund: {
    send: applyMallOrderRefund,
    done: '已提交退款申请',
    failed: '申请退款失败',
    perhaps: '退款申请可能已经提交',
  },
  applyAfterSale: {
    send: applyMallOrderAfterSale,
    done: '已提交售后申请',
    failed: '申请售后失败',
    perhaps: '售后申请可能已经提交',
  },
  platformIntervene: {
    send: applyMallOrderPlatformIntervene,
    done: '已申请平台介入',
    failed: '申请失败',
    perhaps: '可能已经申请平台介入',
  },
};
