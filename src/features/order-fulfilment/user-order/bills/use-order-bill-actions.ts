/*
 * Joins the dialogs, the reviews and the payments of an order's bills into one hook. Answers go
 * through a single run, are checked against what the person read in the dialog, and close it when
 * the server has taken them. Payments are checked against the bills handed over for payment and
 * leave the dialogs alone. In both cases a changed bill puts the fresh order on the page through
 * showOrder.
 */
import { useEffect, useState } from 'react';
import { changesShown } from '@/core/changes';
import { type StageSummary, summarizeStage } from '@/features/order-fulfilment/stage-summary';
import { openUnlessRunning, runOnceFor } from '@/hooks/run-once-for';
import { useSingleRun } from '@/hooks/use-single-run';
import type { DroneOrderDetail, OrderStage } from '@/services/api/drone-order';
import { type BillCheck, CHANGED_TEXT, checkBills } from './check-bills';
import { confirmPayStage } from './pay-stage';
import { confirmBatchPayStages } from './pay-stages-together';
import { getBillHold, releaseSettledBills, useHeldBills } from './payment-holds';
import { type ReviewAction, reviewUserStageDirect, reviewUserStagesBatch } from './review-stages';
import { getPayableStages } from './stage-kinds';
import { useBillDialogs } from './use-bill-dialogs';

interface OrderBills {
  orderId: string;
  stages?: OrderStage[];
  /** Gets the order as the server has it, where another one shows. */
  showOrder: (order: DroneOrderDetail) => void;
}

/** What the user does with the bills of an order, and the dialogs that it takes. */
export function useOrderBillActions({ orderId, stages = NO_STAGES, showOrder }: OrderBills) {
  const dialogs = useBillDialogs(stages);
  const { confirmStage, confirmableStages, batchConfirmVisible } = dialogs;
  const [busyStages, setBusyStages] = useState(NO_STAGES);
  const { busy: submitting, isRunning, run } = useSingleRun();

  // Needed for the filter below as well: it draws the hook again when a hold changes, and
  // getBillHold alone wouldn't.
  const heldStages = useHeldBills(stages);
  const payableStages = getPayableStages(stages).filter(
    // Its button stays while a payment starts, or the one beside it would move under the finger.
    (stage) => getBillHold(stage) !== 'submitted',
  );
  // Runs when new bills arrive and frees those that were submitted and are no longer payable.
  // Should such a bill open again later, it can then be paid.
  useEffect(() => releaseSettledBills(stages), [stages]);

  const check: BillCheck = async (read) => {
    // Set inside the callback, which checkBills runs before it returns, so the value is ready when
    // the result is chosen.
    let isTold = false;
    const notice = await checkBills(orderId, read, (order) => {
      showOrder(order);
      isTold = dialogs.showAnew(order.stage ?? NO_STAGES);
    });
    // There are three results: undefined lets the answer go on, an empty text stops it because the
    // dialog shows the change, and any other text stops it and is to be told.
    return isTold ? '' : notice;
  };

  const answer = (bills: OrderStage[], send: (check: BillCheck) => Promise<boolean>) =>
    run(async () => {
      setBusyStages(bills);
      await runOnceFor(orderId, async () => {
        // The chosen bills are swapped for the versions read at the opening. Comparing the current
        // ones would let a change pass that reached the page just before the press. A false result
        // keeps the dialog open.
        if (await send((chosen) => check(dialogs.asRead(chosen)))) dialogs.close();
      });
      // Not awaited, so the run can end while the bills are still marked busy.
      changesShown().then(() => setBusyStages(NO_STAGES));
    });
  const answerOne = (action: ReviewAction) => {
    if (!confirmStage) return;
    answer([confirmStage], (checkRead) => reviewUserStageDirect(confirmStage, action, checkRead));
  };
  const answerSelected = (selected: OrderStage[], action: ReviewAction) =>
    answer(selected, (checkRead) => reviewUserStagesBatch(selected, action, checkRead));

  // What a dialog shows that was opened meanwhile has nothing to do with it.
  const checkToPay: BillCheck = (read) => checkBills(orderId, read, showOrder);

  // Asks at the moment of the press, where submitting would give the value of the last render.
  const closeUnlessRunning = () => {
    if (!isRunning()) dialogs.close();
  };

  return {
    confirmStage,
    confirmSummary: confirmStage ? summarizeStage(confirmStage) : NO_SUMMARY,
    batchConfirmVisible,
    /** For the open dialog. */
    notice: dialogs.hasChanged ? CHANGED_TEXT : undefined,
    submitting,
    /** The bills that something is being done with, until that shows. */
    busyStages: [...busyStages, ...heldStages],
    confirmableStages,
    payableStages,
    openConfirmStage: (stage: OrderStage) =>
      openUnlessRunning(orderId, () => dialogs.openOne(stage)),
    closeConfirmStage: closeUnlessRunning,
    confirmBill: () => answerOne('confirm'),
    rejectBill: () => answerOne('reject'),
    openBatchConfirm: () => openUnlessRunning(orderId, dialogs.openAll),
    closeBatchConfirm: closeUnlessRunning,
    batchConfirm: (selected: OrderStage[]) => answerSelected(selected, 'confirm'),
    batchReject: (selected: OrderStage[]) => answerSelected(selected, 'reject'),
    payStage: (stage: OrderStage) => confirmPayStage(stage, checkToPay),
    // These may include a bill whose payment is just starting, which confirmBatchPayStages leaves
    // out itself.
    batchPay: () => confirmBatchPayStages(payableStages, checkToPay),
  };
}

/**
 * One shared array, because a new one at each render would run the effect on stages each time.
 */
const NO_STAGES: OrderStage[] = [];

/**
 * Lets a closed dialog read its texts without asking whether there is a bill.
 */
const NO_SUMMARY: Pick<StageSummary, 'pushTime' | 'workload' | 'amount'> = {
  pushTime: '',
  workload: '',
  amount: '',
};
