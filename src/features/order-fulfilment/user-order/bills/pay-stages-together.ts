/*
 * Offers the free bills as one sum but has them paid one after another through payOneByOne, so a
 * batch can end partly submitted. The free bills are listed for the question and again after the
 * answer, as a hold may have come in between. The closing toast counts the submitted ends.
 */
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import type { OrderStage } from '@/services/api/drone-order';
import type { PayChannel } from '@/services/pay';
import { userModel } from '@/session';
import { formatAmountPlainYuan } from '@/ui/formats';
import type { BillCheck } from './check-bills';
import { type PayableBill, payOneByOne } from './pay-one-by-one';
import { SUBMITTED_TEXT, tellHold } from './pay-stage';
import { getBillHold } from './payment-holds';
import { getCombinedPayAmount, getStageId } from './stage-kinds';

/** Asks, and then pays all of the bills that no other payment has taken. */
export function confirmBatchPayStages(stages: OrderStage[], check: BillCheck) {
  const free = listFree(stages);
  const total = getCombinedPayAmount(free);
  // Stands before the amount check, because an empty list adds up to 0 and would be reported as an
  // invalid amount.
  if (free.length === 0) return tellNoneFree(stages);
  if (!(total > 0)) return toast.error('账单金额无效');
  const sum = formatAmountPlainYuan(total);
  showAlert('合并支付', `共 ${free.length} 笔账单，合计 ${sum}，将使用支付宝支付`, [
    { text: '取消', style: 'cancel' },
    { text: '支付宝', onPress: () => runBatchStagePay(free, 'alipay', check) },
  ]);
}

export async function runBatchStagePay(
  stages: OrderStage[],
  channel: PayChannel,
  check: BillCheck,
): Promise<void> {
  if (!userModel.userId) return toast.error('请先登录');
  // Another payment may have begun since the question was asked.
  const free = listFree(stages);
  if (free.length === 0) return tellNoneFree(stages);
  const { ends, notice } = await payOneByOne(free.filter(isPayable), channel, check);
  const count = ends.filter(({ kind }) => kind === 'submitted').length;
  // A cancel of the first bill ends up here too, as it leaves no submitted end.
  if (count === 0) return toast.error(notice ?? '支付失败，请稍后重试');
  // The count is measured against the bills in the question, not those still free: with three
  // asked about and one taken meanwhile, 2 of 3 gives the text with the number.
  toast.success(
    count === stages.length ? SUBMITTED_TEXT : `已提交 ${count} 笔支付，请稍后查看账单状态`,
    notice,
  );
}

function listFree(stages: OrderStage[]): OrderStage[] {
  return stages.filter((stage) => !getBillHold(stage));
}

function tellNoneFree([held]: OrderStage[]) {
  if (!held || !tellHold(held)) toast.info('暂无可支付账单');
}

function isPayable(stage: OrderStage): stage is PayableBill {
  return getStageId(stage) !== undefined && (stage.amount ?? 0) > 0;
}
