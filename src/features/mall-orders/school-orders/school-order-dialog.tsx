import { cancelOrder } from '@/features/mall-orders/change-order';
import { CancelOrderDialog } from '@/features/mall-orders/dialogs/cancel-order-dialog';
import { ReasonInputDialog } from '@/features/mall-orders/dialogs/reason-input-dialog';
import { useIsGone } from '@/hooks/use-is-gone';
import { useSingleRun } from '@/hooks/use-single-run';
import type { SchoolOrderStatus } from './school-order';
import { applyRefundSchoolOrder } from './school-order-actions';

export interface SchoolOrderQuestion {
  orderId: string;
  kind: 'cancel' | 'refund';
}

interface SchoolOrderDialogProps extends SchoolOrderQuestion {
  /** Of the order by now. Once that has gone on, nothing is asked any more. */
  status: SchoolOrderStatus | undefined;
  onClose: () => void;
  /** The order was cancelled, or its money asked for. */
  onDone?: () => void;
}

/** What is asked before a course is given up. It stays open until the answer is there. */
export function SchoolOrderDialog({
  orderId,
  kind,
  status,
  onClose,
  onDone,
}: SchoolOrderDialogProps) {
  const { run } = useSingleRun();
  const isGone = useIsGone();

  const confirm = (change: () => Promise<boolean | undefined>) =>
    run(async () => {
      const isDone = await change();
      if (!isGone()) onClose();
      if (isDone) onDone?.();
    });

  if (status !== ASKED_WHILE[kind]) return null;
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

const ASKED_WHILE = { cancel: 'pending_payment', refund: 'pending_verification' } as const;
