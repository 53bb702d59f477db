/*
 * Asks before an order is cancelled, then sends the request and tells how it went. The question
 * and the request are each keyed by the order's id, so different orders are told apart.
 */
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { openUnlessRunning, runOnceFor } from '@/hooks/run-once-for';
import { showAlert } from '@/platform/alert';
import { cancelUserOrder } from '@/services/api/drone-order';

/** Cancels the user's order once the user has said yes. */
export function confirmCancelOrder(orderId: string): void {
  openUnlessRunning(orderId, () =>
    showAlert('取消订单', '确定要取消该订单吗？', [
      { text: '暂不', style: 'cancel' },
      { text: '确定取消', style: 'destructive', onPress: () => cancelOrder(orderId) },
    ]),
  );
}

function cancelOrder(orderId: string) {
  return runOnceFor(orderId, async () => {
    try {
      await cancelUserOrder({ orderId });
    } catch (error) {
      tellFailure(error, '取消订单失败', '订单可能已经取消，请查看订单的最新状态');
      // Leaves before the success message. The error has been told and goes no further.
      return;
    }
    toast.success('订单已取消');
  });
}
