import { useSyncExternalStore } from 'react';
import { noteChange } from '@/core/changes';
import { Listeners } from '@/platform/listeners';
import type { OrderStage } from '@/services/api/drone-order';
import { getPayableStages } from './stage-kinds';

/**
 * Until when no other payment may take a bill, by the bill's id. Here and not in a page, since the
 * order can be left and opened again meanwhile.
 */
const holds = new Map<string, number>();

const listeners = new Listeners();

/** The server offers a paid bill until it has the payment's notice, which takes some seconds. */
const NOTICE_MS = 60_000;

/** After so long it is worth asking the server. */
const FIRST_LOOK_MS = 3000;

let nextLook: ReturnType<typeof setTimeout>;

type PaymentHold = 'running' | 'submitted';

export function getPaymentHold({ stageId }: Pick<OrderStage, 'stageId'>): PaymentHold | undefined {
  const end = holds.get(stageId) ?? 0;
  if (end === Number.POSITIVE_INFINITY) return 'running';
  return end > Date.now() ? 'submitted' : undefined;
}

/** The bills that no payment may take now. Draws the component again when they change. */
export function useHeldBills(stages: OrderStage[]): OrderStage[] {
  useSyncExternalStore(listeners.subscribe, () => stages.map(getPaymentHold).join());
  return stages.filter(getPaymentHold);
}

export function holdWhilePaying(stageId: string): void {
  holds.set(stageId, Number.POSITIVE_INFINITY);
  listeners.tell();
}

export function holdUntilNotice(stageId: string): void {
  holds.set(stageId, Date.now() + NOTICE_MS);
  listeners.tell();
  setTimeout(() => listeners.tell(), NOTICE_MS);
  lookForNotice(FIRST_LOOK_MS);
}

/** No call of the app tells when the notice has come. The looks become ever more seldom. */
function lookForNotice(delayMs: number): void {
  clearTimeout(nextLook);
  nextLook = setTimeout(() => {
    const isAwaited = [...holds.keys()].some(
      (stageId) => getPaymentHold({ stageId }) === 'submitted',
    );
    if (!isAwaited) return;
    noteChange('orders');
    lookForNotice(delayMs * 2);
  }, delayMs);
}

export function releaseBill(stageId: string): void {
  holds.delete(stageId);
  listeners.tell();
}

/** Takes the bills as the server has them now. */
export function releaseSettledBills(stages: OrderStage[]): void {
  const payable = getPayableStages(stages);
  for (const stage of stages) {
    if (getPaymentHold(stage) === 'submitted' && !payable.includes(stage)) {
      releaseBill(stage.stageId);
    }
  }
}
