import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { runOnceFor } from '@/hooks/run-once-for';
import { submitUserOrderEvaluation } from '@/services/api/drone-order';

type Evaluation = Parameters<typeof submitUserOrderEvaluation>[0];

/**
 * Sends what a user thinks of the work, and tells whether it was accepted. While one evaluation of
 * an order is on its way, another one is dropped.
 */
export async function submitOrderEvaluation(
  evaluation: Evaluation,
  onSuccess?: () => void,
): Promise<boolean> {
  if (evaluation.rating < 1) {
    toast.info('请选择满意值');
    return false;
  }
  const accepted = await runOnceFor(evaluation.orderId, () => send(evaluation));
  if (!accepted) return false;
  toast.success('评价已提交');
  onSuccess?.();
  return true;
}

async function send({ content, ...evaluation }: Evaluation): Promise<boolean> {
  try {
    await submitUserOrderEvaluation({ ...evaluation, content: content?.trim() || undefined });
    return true;
  } catch (error) {
    tellFailure(error, '提交评价失败', '评价可能已经提交，请查看订单的最新状态');
    return false;
  }
}
