import {
  PAY_CENTER_BIZ_TYPE_DRONE_ORDER,
  type PayChannel,
  payCenterApp,
  settlePayment,
} from '@/services/pay';
import { userModel } from '@/session';
import { holdUntilNotice, holdWhilePaying, releaseBill } from './payment-holds';

export interface PayableBill {
  stageId: string;
  /** In fen. */
  amount: number;
}

type PaymentEnd = Awaited<ReturnType<typeof settlePayment>>;

/**
 * Pays each bill by itself, until the user cancels one or somebody else has logged in. All of them are
 * held from the start, so that no other payment takes one meanwhile.
 */
export async function payOneByOne(
  bills: PayableBill[],
  channel: PayChannel,
): Promise<PaymentEnd[]> {
  const { userId } = userModel;
  for (const { stageId } of bills) holdWhilePaying(stageId);
  const ends: PaymentEnd[] = [];
  for (const bill of bills) {
    const end = await settlePayment(payBill(bill, channel));
    ends.push(end);
    if (end.kind === 'cancelled' || userModel.userId !== userId) break;
  }
  bills.forEach(({ stageId }, index) => {
    if (ends[index]?.kind === 'submitted') holdUntilNotice(stageId);
    else releaseBill(stageId);
  });
  return ends;
}

async function payBill({ stageId, amount }: PayableBill, channel: PayChannel) {
  return payCenterApp({
    userId: userModel.userId,
    bizType: PAY_CENTER_BIZ_TYPE_DRONE_ORDER,
    bizId: stageId,
    channel,
    amount,
    subject: '订单阶段账单',
  });
}
