import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { isStageAbandoned } from '@/features/order-fulfilment/stage-summary';
import { type OrderStage, reviewUserStage } from '@/services/api/drone-order';
import { getStageId } from './stage-kinds';

export type ReviewAction = 'confirm' | 'reject';

/** Gets the bills whose answers the server took. */
type Done = (answered: OrderStage[]) => void;

/** Tells whether the server took the answer. */
export async function reviewUserStageDirect(
  stage: OrderStage,
  action: ReviewAction,
  onDone?: Done,
): Promise<boolean> {
  const stageId = getStageId(stage);
  if (isStageAbandoned(stage)) {
    toast.info('该账单已废弃');
    return false;
  }
  if (!stageId) {
    toast.error('缺少阶段 ID');
    return false;
  }
  try {
    await reviewUserStage({ stageId, action });
  } catch (error) {
    toast.error(getErrorText(error, '操作失败'));
    return false;
  }
  toast.success(action === 'confirm' ? '已确认账单' : '已拒绝账单');
  onDone?.([stage]);
  return true;
}

/** One after another, past those that fail. Tells whether the server took any answer. */
export async function reviewUserStagesBatch(
  stages: OrderStage[],
  action: ReviewAction,
  onDone?: Done,
): Promise<boolean> {
  if (stages.length === 0) {
    toast.info(action === 'confirm' ? '请选择要确认的账单' : '请选择要驳回的账单');
    return false;
  }
  const accepted: OrderStage[] = [];
  for (const stage of stages) {
    if (await isAccepted(stage, action)) accepted.push(stage);
  }
  if (accepted.length === 0) {
    toast.error('操作失败，请稍后重试');
    return false;
  }
  toast.success(`${action === 'confirm' ? '已确认' : '已驳回'} ${accepted.length} 笔账单`);
  onDone?.(accepted);
  return true;
}

async function isAccepted(stage: OrderStage, action: ReviewAction): Promise<boolean> {
  const stageId = getStageId(stage);
  if (!stageId) return false;
  try {
    await reviewUserStage({ stageId, action });
    return true;
  } catch {
    return false;
  }
}
