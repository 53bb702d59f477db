/*
 * Connects the state and actions of useOrderBillActions to the dialog for a single bill and to the
 * one for several. The first is mounted only while confirmStage is set; the second is told by its
 * visible prop and renders nothing otherwise. Both share notice and submitting.
 */
import { OrderBillDialog } from '@/features/order-fulfilment/bill-dialog/order-bill-dialog';
import { OrderBatchBillDialog } from '@/features/order-fulfilment/user-order/batch-bill-dialog/order-batch-bill-dialog';
import type { useOrderBillActions } from './use-order-bill-actions';

/** In them the user answers one bill, or several. */
export function BillDialogs({ bills }: { bills: ReturnType<typeof useOrderBillActions> }) {
  // The summary belongs to confirmStage and is read only while that is set.
  const { confirmStage, confirmSummary, notice, submitting } = bills;
  return (
    <>
      {confirmStage && (
        <OrderBillDialog
          amountYuan={confirmSummary.amount}
          dateText={confirmSummary.pushTime}
          mode="confirm"
          notice={notice}
          onClose={bills.closeConfirmStage}
          onPrimary={bills.confirmBill}
          onSecondary={bills.rejectBill}
          submitting={submitting}
          visible
          workload={confirmSummary.workload}
        />
      )}
      <OrderBatchBillDialog
        notice={notice}
        onClose={bills.closeBatchConfirm}
        onConfirm={bills.batchConfirm}
        onReject={bills.batchReject}
        stages={bills.confirmableStages}
        submitting={submitting}
        visible={bills.batchConfirmVisible}
      />
    </>
  );
}
