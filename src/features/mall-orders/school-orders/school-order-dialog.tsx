/*
 * Turns a question about a course order into the fitting dialog and carries out the answer.
 * Cancelling and refunding differ in dialog and request, but both end in the same step, which
 * decides by the result whether to close and whether to report success.
 */
import { cancelOrder, changeOrder } from '@/features/mall-orders/change-order';
import { CancelOrderDialog } from '@/features/mall-orders/dialogs/cancel-order-dialog';
import { ReasonInputDialog } from '@/features/mall-orders/dialogs/reason-input-dialog';
import { applyMallOrderRefund, type MallOrderItem } from '@/services/api/mall-order';

export interface SchoolOrderQuestion {
  about: 'cancel' | 'refund';
  order: MallOrderItem;
}

/**
 * Extends the question, so that callers can spread one straight into the dialog's props.
 */
interface SchoolOrderDialogProps extends SchoolOrderQuestion {
  onClose: () => void;
  onDone?: () => void;
}

/** Asks before a course is given up, does it, and closes however that went. */
export function SchoolOrderDialog({ about, order, onClose, onDone }: SchoolOrderDialogProps) {
  const { orderId } = order;

  // The result has three values: true closes and then reports, false only closes, and undefined
  // leaves the dialog open and reports nothing.
  async function closeAfter(change: Promise<boolean | undefined>) {
    const isDone = await change;
    if (isDone !== undefined) onClose();
    if (isDone) onDone?.();
  }

  const refund = (reason: string) =>
    changeOrder(orderId, () => applyMallOrderRefund({ orderId, reason }), {
      done: '已申请退款',
      failed: '申请退款失败',
      perhaps: '退款申请可能已经提交',
    });

  return about === 'cancel' ? (
    <CancelOrderDialog onClose={onClose} onConfirm={() => closeAfter(cancelOrder(orderId))} />
  ) : (
    <ReasonInputDialog
      onClose={onClose}
      onConfirm={(reason) => closeAfter(refund(reason))}
      title="申请退款"
    />
  );
}
