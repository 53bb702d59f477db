import type { OrderStatus } from './order-status';
import type { Bill, Payments } from './payments';
import type { Account } from './people';

/** One bill of an order. */
export interface OrderStage {
  id: bigint;
  /** In fen. */
  amount: number;
  workLog: string;
  createdAt: string;
  /** When the pilot gave it up. */
  deletedAt?: string;
  isRejected?: boolean;
  /** What the user owes since confirming it. */
  bill?: Bill;
}

interface Billed {
  stages: OrderStage[];
}

type StageStatus = 'pilot_submitted' | 'user_rejected' | 'user_confirmed' | 'paid';

export function statusOfStage({ bill, isRejected }: OrderStage): StageStatus {
  if (bill) return bill.state === 'paid' ? 'paid' : 'user_confirmed';
  return isRejected ? 'user_rejected' : 'pilot_submitted';
}

/** From now on the user owes it. */
export function confirmStage(
  { bills }: Payments,
  { user: payer, terms }: { user: Account; terms: { itemName: string } },
  stage: OrderStage,
) {
  stage.bill = {
    bizType: 1,
    bizId: String(stage.id),
    payer,
    title: `${terms.itemName} ${stage.workLog}`.trim(),
    amount: stage.amount,
    state: 'unpaid',
  };
  bills.push(stage.bill);
}

/** Those that the pilot hasn't given up. */
export const liveStages = ({ stages }: Billed) => stages.filter(({ deletedAt }) => !deletedAt);

export const hasStage = (order: Billed, status: StageStatus) =>
  liveStages(order).some((stage) => statusOfStage(stage) === status);

export function statusOfOrder(order: Billed & { status: OrderStatus }): OrderStatus | 'completed' {
  const isPaid = liveStages(order).every((stage) => statusOfStage(stage) === 'paid');
  return order.status === 'work_completed' && isPaid ? 'completed' : order.status;
}
