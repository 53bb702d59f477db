import { useState } from 'react';
import { formatBillDialogDate } from '@/features/order-fulfilment/bill-dialog/format-bill-dialog-date';
import { openUnlessRunning, runOnceFor } from '@/hooks/run-once-for';
import { useSingleRun } from '@/hooks/use-single-run';
import type { OrderStage } from '@/services/api/drone-order';
import { getStageId } from './pilot-stage';
import { useSubmitBill } from './use-submit-bill';
import { endBilledWork } from './work-actions';

const EMPTY_BILL = {
  amountYuan: '',
  workLog: '',
  stageId: undefined as string | undefined,
  /** The work ends once the bill is stored. */
  endsWork: false,
};

/** The bill that the pilot types, from its opening until it is stored or given up. */
export function useBillForm(orderId: string, stages: OrderStage[] | undefined) {
  const [bill, setBill] = useState<typeof EMPTY_BILL & { dateText: string }>();
  const { busy: sending, run } = useSingleRun();
  const submitBill = useSubmitBill(orderId, stages);

  function open(values: Partial<typeof EMPTY_BILL> = {}) {
    // Whoever doesn't see the last bill in the order yet could type it a second time.
    openUnlessRunning(orderId, () =>
      setBill({ ...EMPTY_BILL, ...values, dateText: formatBillDialogDate() }),
    );
  }

  const change = (values: Partial<typeof EMPTY_BILL>) =>
    setBill((current) => current && { ...current, ...values });

  const close = () => setBill(undefined);

  async function send() {
    if (!bill || !(await submitBill(bill))) return;
    close();
    if (bill.endsWork) await endBilledWork(orderId);
  }

  return {
    bill,
    sending,
    change,
    close,
    store: () => run(() => runOnceFor(orderId, send)),
    openNew: () => open(),
    openLast: () => open({ endsWork: true }),
    openAgain(stage: OrderStage) {
      const { amount, workLog } = stage;
      open({
        stageId: getStageId(stage),
        amountYuan: amount === undefined ? '' : String(amount / 100),
        workLog: typeof workLog === 'string' ? workLog : '',
      });
    },
  };
}
