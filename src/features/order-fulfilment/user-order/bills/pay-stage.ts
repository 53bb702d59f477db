/*
 * Pays a single bill in two steps. The question goes up unless the bill is abandoned or held, and
 * a press on 支付宝 starts a run that checks the id, amount, login and hold for itself, since things
 * can change while the question stands. The payment goes through payOneByOne as a list of one, and
 * its notice or end becomes a toast.
 */
import { toast } from '@/core/toast';
import { isStageAbandoned } from '@/features/order-fulfilment/stage-summary';
import { showAlert } from '@/platform/alert';
import type { OrderStage } from '@/services/api/drone-order';
import { type PayChannel, tellPaymentHold } from '@/services/pay';
import { userModel } from '@/session';
import type { BillCheck } from './check-bills';
import { payOneByOne } from './pay-one-by-one';
import { toPayable } from './payment-holds';
import { getStageId } from './stage-kinds';

export const SUBMITTED_TEXT = '支付已提交，请稍后查看账单状态';

/** Asks, and then pays one bill. */
export function confirmPayStage(stage: OrderStage, check: BillCheck) {
  if (isStageAbandoned(stage)) return toast.info('该账单已废弃');
  if (tellHold(stage)) return;
  showAlert('确认支付', '将使用支付宝支付', [
    { text: '取消', style: 'cancel' },
    { text: '支付宝', onPress: () => runStagePay(stage, 'alipay', check) },
  ]);
}

export async function runStagePay(
  stage: OrderStage,
  channel: PayChannel,
  check: BillCheck,
): Promise<void> {
  const { amount = 0 } = stage;
  if (!getStageId(stage)) return toast.error('缺少阶段 ID');
  // The negated comparison turns away NaN as well as zero, negative amounts and a missing amount,
  // which became 0 above.
  if (!(amount > 0)) return toast.error('账单金额无效');
  if (!userModel.userId) return toast.error('请先登录');
  // Another payment may have begun since the question was asked.
  if (tellHold(stage)) return;
  const { ends, notice } = await payOneByOne([{ ...stage, amount }], channel, check);
  if (notice) return toast.info(notice);
  const [end] = ends;
  // A cancelled end matches neither line, so the user who cancelled gets no toast.
  if (end.kind === 'failed') toast.error(end.message);
  if (end.kind === 'submitted') toast.success(SUBMITTED_TEXT);
}

/** Says why a bill can't be paid just now, if it can't. */
export const tellHold = (stage: OrderStage) => tellPaymentHold(toPayable(stage), SUBMITTED_TEXT);
