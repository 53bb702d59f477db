import { getErrorText, isRefusal } from '@/core/http';
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { openUnlessRunning, runOnceFor } from '@/hooks/run-once-for';
import { cancelMallOrder } from '@/services/api/mall-order';
import { tellOrderHold } from './pay-mall-order';

interface ChangeTexts {
  done: string;
  failed: string;
  /** What may have happened where no answer came. */
  perhaps: string;
}

/** Opens a question about an order, unless that is just being paid or changed. */
export function askUnlessPaying(orderId: string, open: () => void): void {
  if (!tellOrderHold(orderId)) openUnlessRunning(orderId, open);
}

/**
 * Asks the server to change an order, once for all screens until the outcome shows, and says how that
 * went. Gives whether it was done, and nothing for a press that came too much.
 */
export const changeOrder = (orderId: string, send: () => Promise<void>, texts: ChangeTexts) =>
  runOnceFor(orderId, () => tryChange(send, texts));

export const cancelOrder = (orderId: string) =>
  runOnceFor(orderId, async () => {
    // A payment may have begun since the question was asked.
    if (tellOrderHold(orderId)) return false;
    return tryChange(() => cancelMallOrder({ orderId }), {
      done: '已取消订单',
      failed: '取消失败',
      perhaps: '订单可能已经取消',
    });
  });

async function tryChange(send: () => Promise<void>, { done, failed, perhaps }: ChangeTexts) {
  try {
    await send();
  } catch (error) {
    if (isRefusal(error)) toast.error(failed, getErrorText(error, '请稍后重试'));
    else tellFailure(error, failed, `${perhaps}，请查看订单的最新状态`);
    return false;
  }
  toast.success(done);
  return true;
}
