import { getErrorText } from '@/core/http';
import { toast } from '@/core/toast';
import { showAlert } from '@/platform/alert';
import { cancelUserOrder } from '@/services/api/drone-order';
import { openUnlessRunning, runOnceFor } from './run-once-for';

/**
 * Cancels the user's order once the user has said yes; only a cancelled order is done. Who gives the
 * promise of a refresh has the next press wait for it.
 */
export function confirmCancelOrder(orderId: string, onDone?: () => unknown): void {
  openUnlessRunning(orderId, () =>
    showAlert('取消订单', '确定要取消该订单吗？', [
      { text: '暂不', style: 'cancel' },
      { text: '确定取消', style: 'destructive', onPress: () => cancelOrder(orderId, onDone) },
    ]),
  );
}

function cancelOrder(orderId: string, onDone?: () => unknown) {
  return runOnceFor(orderId, async () => {
    try {
      await cancelUserOrder({ orderId });
    } catch (error) {
      toast.error(getErrorText(error, '取消订单失败'));
      return;
    }
    toast.success('订单已取消');
    await onDone?.();
  });
}
