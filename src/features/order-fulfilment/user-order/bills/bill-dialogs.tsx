import { OrderBillDialog } from '@/features/order-fulfilment/bill-dialog/order-bill-dialog';
import type { useOrderBillActions } from './use-order-bill-actions';

/** In them the user answers one bill, or several. */
export function BillDialogs({ bills }: { bills: ReturnType<typeof useOrderBillActions> }) {
  const { confirmStage, confirmSummary, submitting } = bills;
  return (
    <>
      {confirmStage && (
        <OrderBillDialog
          amountYuan={confirmSummary.amount.replace(/元$/, '')}
          dateText={confirmSummary.pushTime}
          mode="confirm"
          onClose={bills.closeConfirmStage}
          onPrimary={bills.confirmBill}
          onSecondary={bills.rejectBill}
          submitting={submitting}
          visible
          workload={confirmSummary.workload}
        />
      )}
    </>
  );
}
