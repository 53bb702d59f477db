import { useEffect, useEffectEvent, useState } from 'react';
import { type StageSummary, summarizeStage } from '@/features/order-fulfilment/stage-summary';
import type { OrderStage } from '@/services/api/drone-order';
import { useSingleRun } from '@/ui/use-single-run';
import { confirmPayStage } from './pay-stage';
import { confirmBatchPayStages } from './pay-stages-together';
import { awaitsNotice, NOTICE_LOOK_MS, releaseSettledBills } from './payment-holds';
import { type ReviewAction, reviewUserStageDirect, reviewUserStagesBatch } from './review-stages';
import { getConfirmableStages, getPayableStages } from './stage-kinds';

interface OrderBills {
  stages?: OrderStage[];
  /** Shows at once what has become of them, before the order is loaded again. */
  changeStages: (update: (stage: OrderStage) => OrderStage) => void;
  /** Loads the order again, silently. */
  onRefresh: () => void;
}

/** What the user does with the bills of an order, and the dialogs that it takes. */
export function useOrderBillActions({ stages = NO_STAGES, changeStages, onRefresh }: OrderBills) {
  const [confirmStage, setConfirmStage] = useState<OrderStage>();
  const [batchConfirmVisible, setBatchConfirmVisible] = useState(false);
  const { busy: submitting, isRunning, run } = useSingleRun();

  const confirmableStages = getConfirmableStages(stages);
  const payableStages = getPayableStages(stages);
  useEffect(() => releaseSettledBills(stages), [stages]);

  // The load at the end of a payment is too early for its notice.
  const lookForNotice = useEffectEvent(() => {
    if (awaitsNotice(stages)) onRefresh();
  });
  useEffect(() => {
    const timer = setInterval(lookForNotice, NOTICE_LOOK_MS);
    return () => clearInterval(timer);
  }, []);

  const closeDialogs = () => {
    setConfirmStage(undefined);
    setBatchConfirmVisible(false);
  };
  const closeUnlessRunning = () => {
    if (!isRunning()) closeDialogs();
  };
  const review = (send: () => Promise<boolean>) =>
    run(async () => {
      if (await send()) closeDialogs();
    });
  const showAnswers = (action: ReviewAction) => (answered: OrderStage[]) => {
    const ids = answered.map(({ stageId }) => stageId);
    const status = ANSWERED[action];
    changeStages((stage) => (ids.includes(stage.stageId) ? { ...stage, status } : stage));
    onRefresh();
  };
  const reviewOne = (action: ReviewAction) => {
    if (confirmStage)
      review(() => reviewUserStageDirect(confirmStage, action, showAnswers(action)));
  };
  const reviewSelected = (selected: OrderStage[], action: ReviewAction) =>
    review(() => reviewUserStagesBatch(selected, action, showAnswers(action)));

  return {
    confirmStage,
    confirmSummary: confirmStage ? summarizeStage(confirmStage) : NO_SUMMARY,
    batchConfirmVisible,
    submitting,
    confirmableStages,
    payableStages,
    openConfirmStage: setConfirmStage,
    closeConfirmStage: closeUnlessRunning,
    confirmBill: () => reviewOne('confirm'),
    rejectBill: () => reviewOne('reject'),
    openBatchConfirm: () => setBatchConfirmVisible(confirmableStages.length > 0),
    closeBatchConfirm: closeUnlessRunning,
    batchConfirm: (selected: OrderStage[]) => reviewSelected(selected, 'confirm'),
    batchReject: (selected: OrderStage[]) => reviewSelected(selected, 'reject'),
    payStage: (stage: OrderStage) => confirmPayStage(stage, onRefresh),
    batchPay: () => confirmBatchPayStages(payableStages, onRefresh),
  };
}

const ANSWERED = { confirm: 'user_confirmed', reject: 'user_rejected' } as const;

const NO_STAGES: OrderStage[] = [];

const NO_SUMMARY: Pick<StageSummary, 'pushTime' | 'workload' | 'amount'> = {
  pushTime: '',
  workload: '',
  amount: '',
};
