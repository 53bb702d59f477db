import { noteChange } from '@/core/changes';
import type { OrderStage } from '@/services/api/drone-order';
import {
  holdUntilNotice,
  holdWhilePaying,
  type PayChannel,
  payCenterApp,
  releasePayment,
  settlePayment,
  tellWhileStarting,
} from '@/services/pay';
import { userModel } from '@/session';
import type { BillCheck } from './check-bills';
import { toPayable } from './payment-holds';

/** In fen. */
export type PayableBill = OrderStage & { amount: number };

interface Payments {
  ends: Awaited<ReturnType<typeof settlePayment>>[];
  /** Why the bills after these weren't paid, where one of them had changed. */
  notice?: string;
}

/**
 * Pays each bill by itself, until the user cancels one or somebody else has logged in. All of them are
 * held from the start, so that no other payment takes one meanwhile.
 */
export async function payOneByOne(
  bills: PayableBill[],
  channel: PayChannel,
  check: BillCheck,
): Promise<Payments> {
  for (const bill of bills) holdWhilePaying(toPayable(bill));
  const payments = await payUntilStopped(bills, channel, check);
  bills.forEach((bill, index) => {
    if (payments.ends[index]?.kind === 'submitted') holdUntilNotice(toPayable(bill));
    else releasePayment(toPayable(bill));
  });
  if (payments.ends.some(({ kind }) => kind === 'submitted')) noteChange('orders');
  return payments;
}

async function payUntilStopped(
  bills: PayableBill[],
  channel: PayChannel,
  check: BillCheck,
): Promise<Payments> {
  const { userId } = userModel;
  const ends: Payments['ends'] = [];
  for (const [index, bill] of bills.entries()) {
    // Each payment takes its time, in which somebody may pay the next bill elsewhere.
    const notice = await tellWhileStarting(check(bills.slice(index)));
    if (notice !== undefined) return { ends, notice };
    const payment = payCenterApp({
      ...toPayable(bill),
      userId,
      channel,
      amount: bill.amount,
      subject: '订单阶段账单',
    });
    const end = await settlePayment(payment);
    ends.push(end);
    if (end.kind === 'cancelled' || userModel.userId !== userId) break;
  }
  return { ends };
}
