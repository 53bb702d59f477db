import { useState } from 'react';
import { formatBillDialogDate } from '@/features/order-fulfilment/bill-dialog/format-bill-dialog-date';
import { openUnlessRunning, runOnceFor } from '@/features/order-fulfilment/run-once-for';
import type { OrderStage } from '@/services/api/drone-order';
import { getStageId } from './pilot-stage';
import { submitPilotStageForm } from './submit-pilot-stage-form';
import { endWork } from './work-actions';

const EMPTY_BILL = {
  amountYuan: '',
  workLog: '',
  stageId: undefined as string | undefined,
  /** The work ends once the bill is stored. */
  endsWork: false,
};

/** The bill that the pilot types, from its opening until it is stored or given up. */
export function useBillForm(orderId: string, reloadOrder: () => Promise<boolean>) {
  const [bill, setBill] = useState<typeof EMPTY_BILL & { dateText: string }>();

  function open(values: Partial<typeof EMPTY_BILL> = {}) {
    // Whoever doesn't see the last bill in the order yet could type it a second time.
    openUnlessRunning(orderId, () =>
      setBill({ ...EMPTY_BILL, ...values, dateText: formatBillDialogDate() }),
    );
  }

  const change = (values: Partial<typeof EMPTY_BILL>) =>
    setBill((current) => current && { ...current, ...values });

  const close = () => setBill(undefined);

  const store = () =>
    runOnceFor(orderId, async () => {
      if (!bill) return;
      let reloaded: Promise<unknown> | undefined;
      const stored = await submitPilotStageForm(orderId, bill, () => {
        close();
        reloaded = reloadOrder();
      });
      if (stored && bill.endsWork) await endWork(orderId, reloadOrder);
      await reloaded;
    });

  return {
    bill,
    change,
    close,
    store,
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
