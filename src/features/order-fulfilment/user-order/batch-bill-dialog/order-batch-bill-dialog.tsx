import type { OrderStage } from '@/services/api/drone-order';
import { DialogWindow } from '@/ui/dialog/dialog-window';
import { BatchBillCard } from './batch-bill-card';
import { toBatchBillRows } from './batch-bill-rows';

interface OrderBatchBillDialogProps {
  visible: boolean;
  /** Stands in place of the dialog's second line. */
  notice?: string;
  /** The bills that wait for the user's confirmation. */
  stages: OrderStage[];
  /** A review is under way: nothing can be pressed, and the dialog stays. */
  submitting?: boolean;
  onClose: () => void;
  onConfirm: (stages: OrderStage[]) => void;
  onReject: (stages: OrderStage[]) => void;
}

/** Confirms or rejects several bills together. The caller sends the reviews and hides the dialog. */
export function OrderBatchBillDialog({
  visible,
  stages,
  submitting = false,
  onClose,
  ...answers
}: OrderBatchBillDialogProps) {
  if (!visible) return null;
  return (
    <DialogWindow
      label="批量确认账单"
      locked={submitting}
      margin={16}
      onClose={onClose}
      opacity={0.5}
    >
      <BatchBillCard
        {...answers}
        onClose={onClose}
        rows={toBatchBillRows(stages)}
        submitting={submitting}
      />
    </DialogWindow>
  );
}
