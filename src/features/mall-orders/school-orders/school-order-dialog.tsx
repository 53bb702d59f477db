import { cancelOrder } from '@/features/mall-orders/change-order';
import { CancelOrderDialog } from '@/features/mall-orders/dialogs/cancel-order-dialog';
import { ReasonInputDialog } from '@/features/mall-orders/dialogs/reason-input-dialog';
import { useIsGone } from '@/hooks/use-is-gone';
import { useSingleRun } from '@/hooks/use-single-run';
import { applyRefundSchoolOrder } from './school-order-actions';

interface SchoolOrderDialogProps {
  orderId: string;
  kind: 'cancel' | 'refund';
  onClose: () => void;
  /** The order was cancelled, or its money asked for. */
  onDone?: () => void;
}

/** What is asked before a course is given up. It stays open until the answer is there. */
export function SchoolOrderDialog({ orderId, kind, onClose, onDone }: SchoolOrderDialogProps) {
  const { run } = useSingleRun();
  const isGone = useIsGone();

  const confirm = (change: () => Promise<boolean | undefined>) =>
    run(async () => {
      const isDone = await change();
      if (!isGone()) onClose();
      if (isDone) onDone?.();
    });

  return kind === 'cancel' ? (
    <CancelOrderDialog onClose={onClose} onConfirm={() => confirm(() => cancelOrder(orderId))} />
  ) : (
    <ReasonInputDialog
      onClose={onClose}
      onConfirm={(reason) => confirm(() => applyRefundSchoolOrder(orderId, reason))}
      title="申请退款"
    />
  );
}
