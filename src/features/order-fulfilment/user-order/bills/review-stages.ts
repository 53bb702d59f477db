/*
 * Sends the user's yes or no on bills to the server, for one bill or for several in turn. Both
 * ways first run the check they are given and send nothing if it returns a notice, even an empty
 * one. The returned boolean tells the caller whether an answer was taken, and with that whether
 * its dialog can close.
 */
import { isRefusal } from '@/core/http';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { isStageAbandoned } from '@/features/order-fulfilment/stage-summary';
import { type OrderStage, reviewUserStage } from '@/services/api/drone-order';
import type { BillCheck } from './check-bills';
import { getStageId } from './stage-kinds';

export type ReviewAction = 'confirm' | 'reject';

/** Tells whether the server took the answer. */
export async function reviewUserStageDirect(
  stage: OrderStage,
  action: ReviewAction,
  check: BillCheck,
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
  if (await tellChange(check([stage]))) return false;
  try {
    await reviewUserStage({ stageId, action });
  } catch (error) {
    tellFailure(error, '操作失败', '账单可能已经处理，请查看账单的最新状态');
    return false;
  }
  toast.success(action === 'confirm' ? '已确认账单' : '已拒绝账单');
  return true;
}

/** One after another, past those that fail. Tells whether the server took any answer. */
export async function reviewUserStagesBatch(
  stages: OrderStage[],
  action: ReviewAction,
  check: BillCheck,
): Promise<boolean> {
  if (stages.length === 0) {
    toast.info(action === 'confirm' ? '请选择要确认的账单' : '请选择要驳回的账单');
    return false;
  }
  const stageIds = stages.flatMap((stage) => getStageId(stage) ?? []);
  // One check covers the whole selection, so a change in one bill stops the batch before anything
  // is sent.
  if (await tellChange(check(stages.filter(getStageId)))) return false;
  let count = 0;
  let isUnsure = false;
  for (const stageId of stageIds) {
    try {
      await reviewUserStage({ stageId, action });
      count += 1;
    } catch (error) {
      // Stays true once an error leaves open whether the server acted. In the tests a 500 counts
      // as a refusal and a status of 0 doesn't.
      isUnsure ||= !isRefusal(error);
    }
  }
  // The empty array leaves both values undefined, and the toast then comes without the extra
  // message.
  const [message, options] = isUnsure ? UNANSWERED : [];
  if (count === 0) {
    toast.error('操作失败，请稍后重试', message, options);
    return false;
  }
  toast.success(`${action === 'confirm' ? '已确认' : '已驳回'} ${count} 笔账单`, message, options);
  return true;
}

/** The server may have taken these answers too. */
const UNANSWERED = ['有账单未收到结果，请查看账单的最新状态', { duration: 6000 }] as const;

/**
 * An empty notice gives no toast but still returns true, since an open dialog already tells the
 * change.
 */
async function tellChange(checked: ReturnType<BillCheck>): Promise<boolean> {
  const notice = await checked;
  if (notice) toast.info(notice);
  return notice !== undefined;
}
