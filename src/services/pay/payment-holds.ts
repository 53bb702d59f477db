import { useSyncExternalStore } from 'react';
import { noteChange, type Subject } from '@/core/changes';
import { toast } from '@/core/toast';
import { Listeners } from '@/platform/listeners';
import { STARTING_PAYMENT_TEXT } from './pay-center';
import { PAY_CENTER_BIZ_TYPE_DRONE_ORDER, PAY_CENTER_BIZ_TYPE_MALL_ORDER } from './pay-settings';

/** What is paid for. A bill and an order may have the same id. */
export interface Payable {
  bizType: number;
  bizId: string;
}

interface Hold extends Payable {
  /** In milliseconds since the epoch, and infinite while the payment itself is under way. */
  end: number;
}

/**
 * What no other payment may take now. Here and not in a page, since the order can be left and opened
 * again meanwhile.
 */
const holds = new Map<string, Hold>();

const listeners = new Listeners();

/** The server offers what was paid until it has the payment's notice, which takes some seconds. */
const NOTICE_MS = 60_000;

/** After so long it is worth asking the server. */
const FIRST_LOOK_MS = 3000;

const SUBJECTS: Record<number, Subject> = {
  [PAY_CENTER_BIZ_TYPE_DRONE_ORDER]: 'orders',
  [PAY_CENTER_BIZ_TYPE_MALL_ORDER]: 'mall-orders',
};

let nextLook: ReturnType<typeof setTimeout>;

const toKey = ({ bizType, bizId }: Payable) => `${bizType}/${bizId}`;

export function getPaymentHold(payable: Payable): 'running' | 'submitted' | undefined {
  const end = holds.get(toKey(payable))?.end ?? 0;
  if (end === Number.POSITIVE_INFINITY) return 'running';
  return end > Date.now() ? 'submitted' : undefined;
}

/** Draws the component again when one of them is held or released. */
export function usePaymentHolds(payables: Payable[]) {
  const read = () => payables.map(getPaymentHold).join();
  useSyncExternalStore(listeners.subscribe, read);
  return payables.map(getPaymentHold);
}

function hold({ bizType, bizId }: Payable, end: number) {
  holds.set(toKey({ bizType, bizId }), { bizType, bizId, end });
  listeners.tell();
}

export const holdWhilePaying = (payable: Payable) => hold(payable, Number.POSITIVE_INFINITY);

export function holdUntilNotice(payable: Payable): void {
  hold(payable, Date.now() + NOTICE_MS);
  setTimeout(() => listeners.tell(), NOTICE_MS);
  lookForNotice(FIRST_LOOK_MS);
}

export function releasePayment(payable: Payable): void {
  if (holds.delete(toKey(payable))) listeners.tell();
}

/** No call of the app tells when the notice has come. The looks become ever more seldom. */
function lookForNotice(delayMs: number): void {
  clearTimeout(nextLook);
  nextLook = setTimeout(() => {
    const awaited = [...holds.values()].filter((one) => getPaymentHold(one) === 'submitted');
    if (awaited.length === 0) return;
    for (const subject of new Set(awaited.map(({ bizType }) => SUBJECTS[bizType]))) {
      noteChange(subject);
    }
    lookForNotice(delayMs * 2);
  }, delayMs);
}

/** Says why something can't be paid just now, if it can't. */
export function tellPaymentHold(payable: Payable, submittedText: string): boolean {
  const held = getPaymentHold(payable);
  if (!held) return false;
  toast.info(held === 'running' ? STARTING_PAYMENT_TEXT : submittedText);
  // The notice of the payment may have come meanwhile.
  if (held === 'submitted') noteChange(SUBJECTS[payable.bizType]);
  return true;
}
