import type { OrderStage } from '@/services/api/drone-order';
import {
  getPaymentHold,
  PAY_CENTER_BIZ_TYPE_DRONE_ORDER,
  type Payable,
  releasePayment,
  usePaymentHolds,
} from '@/services/pay';
import { getPayableStages } from './stage-kinds';

type Bill = Pick<OrderStage, 'stageId'>;

export const toPayable = ({ stageId }: Bill): Payable => ({
  bizType: PAY_CENTER_BIZ_TYPE_DRONE_ORDER,
  bizId: stageId,
});

export const getBillHold = (bill: Bill) => getPaymentHold(toPayable(bill));

/** The bills that no payment may take now. Draws the component again when they change. */
export function useHeldBills(stages: OrderStage[]): OrderStage[] {
  const holds = usePaymentHolds(stages.map(toPayable));
  return stages.filter((_, index) => holds[index]);
}

/** Takes the bills as the server has them now. */
export function releaseSettledBills(stages: OrderStage[]): void {
  const payable = getPayableStages(stages);
  for (const stage of stages) {
    if (getBillHold(stage) === 'submitted' && !payable.includes(stage)) {
      releasePayment(toPayable(stage));
    }
  }
}
