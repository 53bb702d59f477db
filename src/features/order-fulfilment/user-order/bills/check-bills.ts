import { summarizeStage } from '@/features/order-fulfilment/stage-summary';
import {
  type DroneOrderDetail,
  fetchUserOrderDetail,
  type OrderStage,
} from '@/services/api/drone-order';

/**
 * Gives what to say, instead of going on, where the bills aren't those that the person has read. The
 * text is empty where an open dialog says it.
 */
export type BillCheck = (read: OrderStage[]) => Promise<string | undefined>;

export const CHANGED_TEXT = '账单已更新，请核对后再操作';
const NOT_CHECKED_TEXT = '未能核对账单，请稍后重试';

/**
 * Asks the server for the bills before they are answered or paid: a rejected one keeps its id when the
 * pilot pushes it anew with other figures. `show` gets the order where a bill has changed.
 */
export async function checkBills(
  orderId: string,
  read: OrderStage[],
  show: (order: DroneOrderDetail) => void,
): Promise<string | undefined> {
  const order = await fetchUserOrderDetail({ orderId }).catch(() => undefined);
  if (!order) return NOT_CHECKED_TEXT;
  const isAsRead = (stage: OrderStage) => {
    const current = order.stage?.find(({ stageId }) => stageId === stage.stageId);
    return current !== undefined && describe(current) === describe(stage);
  };
  if (read.every(isAsRead)) return undefined;
  show(order);
  return CHANGED_TEXT;
}

/** All that a person sees of a bill. */
const describe = (stage: OrderStage) => JSON.stringify(summarizeStage(stage));
