/*
 * Asks the pilot before a bill is deleted, then sends the deletion and reports the outcome in a
 * toast. A bill that is already given up, or whose ID is blank, gets only a toast and no dialog.
 * Dialog and request share the stage ID as their key, so they are guarded per bill and not per
 * order.
 */
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { isStageAbandoned } from '@/features/order-fulfilment/stage-summary';
import { openUnlessRunning, runOnceFor } from '@/hooks/run-once-for';
import { showAlert } from '@/platform/alert';
import type { OrderStage } from '@/services/api/drone-order';
import { deletePilotStage } from '@/services/api/pilot-order';
import { getStageId } from './pilot-stage';

/** Gives a bill up once the pilot has said yes. */
export function confirmAbandonStage(stage: OrderStage): void {
  const stageId = getStageId(stage);
  if (isStageAbandoned(stage)) {
    toast.info('该账单已废弃');
  } else if (!stageId) {
    toast.info('缺少阶段 ID');
  } else {
    openUnlessRunning(stageId, () =>
      showAlert('废弃账单', '废弃后仍会保留在订单详情中，确定废弃该阶段账单吗？', [
        { text: '取消', style: 'cancel' },
        {
          text: '确认废弃',
          style: 'destructive',
          onPress: () => runOnceFor(stageId, () => abandonStage(stageId)),
        },
      ]),
    );
  }
}

async function abandonStage(stageId: string) {
  try {
    await deletePilotStage({ stageId });
  } catch (error) {
    // A failed call doesn't prove that the bill still stands, as the answer can get lost after the
    // deletion; the last text covers that case.
    tellFailure(error, '废弃失败', '账单可能已经废弃，请查看账单的最新状态');
    return;
  }
  toast.success('账单已废弃');
}
