import { useRef } from 'react';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { formatWorkLog } from '@/features/order-fulfilment/stage-summary';
import { useOneTimeCall } from '@/hooks/use-one-time-call';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import type { OrderStage } from '@/services/api/drone-order';
import {
  fetchPilotOrderDetail,
  submitPilotStage,
  updatePilotStage,
} from '@/services/api/pilot-order';
import { getStageId } from './pilot-stage';

/** A bill as the pilot has typed it. */
interface TypedBill {
  amountYuan: string;
  workLog?: string;
  /** That of the rejected bill that this one takes the place of. */
  stageId?: string;
}

type Bill = ReturnType<typeof toBill>;

/**
 * Gives a function that pushes a bill to the user, and tells whether it got there. Where the answer to
 * a try was lost, the order's bills tell whether it has arrived, before any other is sent.
 */
export function useSubmitBill(orderId: string, stages: OrderStage[] = []) {
  const sendOnce = useOneTimeCall();
  const lastTry = useRef<{ bill: Bill; stagesBefore: OrderStage[] }>(undefined);

  function send(bill: Bill) {
    lastTry.current = { bill, stagesBefore: stages };
    const { stageId, ...values } = bill;
    return stageId
      ? updatePilotStage({ stageId, ...values })
      : submitPilotStage({ orderId, ...values });
  }

  async function hasArrived() {
    if (!lastTry.current) return false;
    const { bill, stagesBefore } = lastTry.current;
    const { stage: now = [] } = await fetchPilotOrderDetail({ orderId });
    return now.some((stage) => isStored(bill, stage, stagesBefore));
  }

  return async (typed: TypedBill): Promise<boolean> => {
    const bill = toBill(typed);
    if (!Number.isFinite(bill.amount) || bill.amount <= 0) {
      toast.info('请输入有效金额');
      return false;
    }
    try {
      await sendOnce(() => send(bill), hasArrived);
    } catch (error) {
      tellFailure(error, '提交失败', '账单可能已经提交，再次提交时会先核对，不会重复');
      return false;
    }
    if (lastTry.current && !isSameBill(lastTry.current.bill, bill)) {
      toast.info('上次的账单已提交成功', '之后的修改还没有提交，请核对后再确定', {
        duration: 6000,
      });
      return false;
    }
    if (!bill.stageId)
      trackEventData(AnalyticsEvent.HomeOrderHallBillPushed, { order_id: orderId });
    toast.success(bill.stageId ? '账单已重新提交' : '账单已提交');
    return true;
  };
}

function toBill({ amountYuan, workLog, stageId }: TypedBill) {
  const log = workLog?.trim();
  return {
    amount: Math.round(Number(amountYuan) * 100),
    ...(log && { workLog: log }),
    stageId: stageId?.trim(),
  };
}

const isSameBill = (one: Bill, other: Bill) =>
  one.stageId === other.stageId && one.amount === other.amount && one.workLog === other.workLog;

/** Whether the order's bill is the one that was sent. */
function isStored(bill: Bill, stage: OrderStage, stagesBefore: OrderStage[]): boolean {
  const id = getStageId(stage);
  if (bill.stageId) return id === bill.stageId && stage.status !== 'user_rejected';
  return (
    // An older one may be for the same work and amount.
    !stagesBefore.some((before) => getStageId(before) === id) &&
    stage.amount === bill.amount &&
    formatWorkLog(stage.workLog) === formatWorkLog(bill.workLog)
  );
}
