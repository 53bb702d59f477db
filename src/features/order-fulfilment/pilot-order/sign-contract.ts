/*
 * Stores the pilot's signature, one run at a time per order, and calls `onSigned` only on success;
 * a failure is told in a toast and doesn't reject.
 */
import { tellFailure } from '@/core/tell-failure';
import { toast } from '@/core/toast';
import { runOnceFor } from '@/hooks/run-once-for';
import { signPilotContract } from '@/services/api/pilot-order';

/** Takes the object key of the pilot's signature. */
export function signContract(
  orderId: string,
  pilotSignature: string,
  onSigned: () => void,
): Promise<void> {
  return runOnceFor(orderId, async () => {
    try {
      await signPilotContract({ orderId, pilotSignature });
    } catch (error) {
      tellFailure(error, '签署失败', '合同可能已经签署，请查看订单的最新状态');
      return;
    }
    toast.success('合同签署成功');
    onSigned();
  });
}
