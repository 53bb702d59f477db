import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { AnalyticsEvent, trackEventData } from '@/services/analytics';
import { submitPilotStage, updatePilotStage } from '@/services/api/pilot-order';

/** A bill as the pilot has typed it. */
export interface PilotStageForm {
  amountYuan: string;
  workLog?: string;
  /** That of the rejected bill that this one takes the place of. */
  stageId?: string;
}

/** Pushes the bill to the user, and tells whether it got there. */
export async function submitPilotStageForm(
  orderId: string,
  form: PilotStageForm,
  onSuccess?: () => void,
): Promise<boolean> {
  const amount = Math.round(Number(form.amountYuan) * 100);
  if (!Number.isFinite(amount) || amount <= 0) {
    toast.info('请输入有效金额');
    return false;
  }

  const stageId = form.stageId?.trim();
  const workLog = form.workLog?.trim();
  const bill = { amount, ...(workLog && { workLog }) };
  try {
    if (stageId) {
      await updatePilotStage({ stageId, ...bill });
    } else {
      await submitPilotStage({ orderId, ...bill });
      trackEventData(AnalyticsEvent.HomeOrderHallBillPushed, { order_id: orderId });
    }
  } catch (error) {
    tellFailure(error, '提交失败', '账单可能已经提交，请先下拉更新订单查看，确认没有后再重新提交');
    return false;
  }
  toast.success(stageId ? '账单已重新提交' : '账单已提交');
  onSuccess?.();
  return true;
}
