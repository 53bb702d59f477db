import { settings } from '@/core/settings';
import { openPaymentWindow } from '@/platform/payment-window';
import { callPayService, PayServiceRefusal } from './transport';

/**
 * What the person did in the payment window; leaving it counts as "cancelled". "unknown" when the
 * service can't tell: the money may have left all the same.
 */
export type PaymentOutcome = 'paid' | 'processing' | 'cancelled' | 'failed' | 'refused' | 'unknown';

const MOST_FAILURES = 3;
const PAUSE_MS = 1000;

/** Hands a payment to the service and shows its window until there is an outcome. */
export async function payInWindow(payment: object): Promise<PaymentOutcome> {
  const { id } = await callPayService<{ id: string }>('start', payment);
  const paymentWindow = openPaymentWindow(`${settings.payServiceUrl}/window/${id}`);
  // The service decides between a choice and a window that was closed right after it.
  const leave = () => askForOutcome('leave', id);
  const left = paymentWindow.left.then(leave, (error) => {
    // Without this, the payment would stay open and be asked about for ever.
    leave();
    throw error;
  });
  try {
    return await Promise.race([askForOutcome('outcome', id), left]);
  } finally {
    paymentWindow.close();
  }
}

/** Asks again when the line breaks: a phone may cut it while its browser is in front. */
async function askForOutcome(call: 'outcome' | 'leave', id: string): Promise<PaymentOutcome> {
  for (let failures = 0; ; ) {
    try {
      const outcome = await callPayService<PaymentOutcome | null>(call, { id });
      if (outcome) return outcome;
      failures = 0;
    } catch (error) {
      failures += 1;
      if (error instanceof PayServiceRefusal || failures === MOST_FAILURES) return 'unknown';
      await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    }
  }
}
