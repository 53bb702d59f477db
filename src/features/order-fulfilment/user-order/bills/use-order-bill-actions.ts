import { useEffect, useState } from 'react';
import { changesShown } from '@/core/changes';
import { openUnlessRunning, runOnceFor } from '@/features/order-fulfilment/run-once-for';
import { type StageSummary, summarizeStage } from '@/features/order-fulfilment/stage-summary';
import type { DroneOrderDetail, OrderStage } from '@/services/api/drone-order';
import { useSingleRun } from '@/ui/use-single-run';
import { type BillCheck, checkBills } from './check-bills';
import { confirmPayStage } from './pay-stage';
import { confirmBatchPayStages } from './pay-stages-together';
import { releaseSettledBills } from './payment-holds';
import { type ReviewAction, reviewUserStageDirect, reviewUserStagesBatch } from './review-stages';
import { getConfirmableStages, getPayableStages } from './stage-kinds';

interface OrderBills {
  orderId: string;
  stages?: OrderStage[];
  /** Gets the order as the server has it, where another one shows. */
  showOrder: (order: DroneOrderDetail) => void;
}

/** What the user does with the bills of an order, and the dialogs that it takes. */
export function useOrderBillActions({ orderId, stages = NO_STAGES, showOrder }: OrderBills) {
  /** As they were when the dialog opened: they can change in it just before a press. */
  const [read, setRead] = useState(NO_STAGES);
  const [confirmId, setConfirmId] = useState<string>();
  const [batchConfirmVisible, setBatchConfirmVisible] = useState(false);
  const [busyStages, setBusyStages] = useState(NO_STAGES);
  const { busy: submitting, isRunning, run } = useSingleRun();

  const confirmableStages = getConfirmableStages(stages);
  const payableStages = getPayableStages(stages);
  useEffect(() => releaseSettledBills(stages), [stages]);

  const confirmStage = confirmableStages.find(({ stageId }) => stageId === confirmId);
  useEffect(() => {
    // Else the dialog would open by itself when the pilot pushes the bill anew.
    if (!confirmStage) setConfirmId(undefined);
  }, [confirmStage]);

  const openDialog = (open: () => void) =>
    openUnlessRunning(orderId, () => {
      setRead(stages);
      open();
    });
  const closeDialogs = () => {
    setConfirmId(undefined);
    setBatchConfirmVisible(false);
  };
  const closeUnlessRunning = () => {
    if (!isRunning()) closeDialogs();
  };

  const check: BillCheck = (bills) =>
    checkBills(orderId, bills, (order) => {
      showOrder(order);
      setRead(order.stage ?? NO_STAGES);
    });
  const checkToPay: BillCheck = async (bills) => {
    setBusyStages(bills);
    const notice = await check(bills);
    setBusyStages(NO_STAGES);
    return notice;
  };
  const checkAsRead: BillCheck = (bills) =>
    // A bill that came while the dialog was open counts as changed.
    check(bills.map(({ stageId }) => read.find((bill) => bill.stageId === stageId) ?? { stageId }));
  const answer = (bills: OrderStage[], send: () => Promise<boolean>) =>
    run(async () => {
      setBusyStages(bills);
      await runOnceFor(orderId, async () => {
        if (await send()) closeDialogs();
      });
      changesShown().then(() => setBusyStages(NO_STAGES));
    });
  const answerOne = (action: ReviewAction) => {
    if (!confirmStage) return;
    answer([confirmStage], () => reviewUserStageDirect(confirmStage, action, checkAsRead));
  };
  const answerSelected = (selected: OrderStage[], action: ReviewAction) =>
    answer(selected, () => reviewUserStagesBatch(selected, action, checkAsRead));

  return {
    confirmStage,
    confirmSummary: confirmStage ? summarizeStage(confirmStage) : NO_SUMMARY,
    batchConfirmVisible,
    submitting,
    /** The bills that something is being done with, until that shows. */
    busyStages,
    confirmableStages,
    payableStages,
    openConfirmStage: ({ stageId }: OrderStage) => openDialog(() => setConfirmId(stageId)),
    closeConfirmStage: closeUnlessRunning,
    confirmBill: () => answerOne('confirm'),
    rejectBill: () => answerOne('reject'),
    openBatchConfirm: () => openDialog(() => setBatchConfirmVisible(confirmableStages.length > 0)),
    closeBatchConfirm: closeUnlessRunning,
    batchConfirm: (selected: OrderStage[]) => answerSelected(selected, 'confirm'),
    batchReject: (selected: OrderStage[]) => answerSelected(selected, 'reject'),
    payStage: (stage: OrderStage) => confirmPayStage(stage, checkToPay),
    batchPay: () => confirmBatchPayStages(payableStages, checkToPay),
  };
}

const NO_STAGES: OrderStage[] = [];

const NO_SUMMARY: Pick<StageSummary, 'pushTime' | 'workload' | 'amount'> = {
  pushTime: '',
  workload: '',
  amount: '',
};
