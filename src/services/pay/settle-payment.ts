import { getErrorText } from '@/core/http';
import { isPayError } from './pay-error';
import type { PayResult } from './types';

type PaymentEnd = { kind: 'submitted' | 'cancelled' } | { kind: 'failed'; message: string };

/**
 * Waits for a payment and tells a paying screen which of three ends to show: submitted, a cancel that
 * stays silent, or a failure with its text. A refusal by WeChat counts as a failure.
 */
export async function settlePayment(payment: Promise<PayResult>): Promise<PaymentEnd> {
  try {
    const { status, message } = await payment;
    return status === 'fail' ? { kind: 'failed', message } : { kind: 'submitted' };
  } catch (error) {
    if (!isPayError(error)) return { kind: 'failed', message: getErrorText(error, '支付失败') };
    if (error.code === 'USER_CANCEL') return { kind: 'cancelled' };
    return { kind: 'failed', message: error.message || '支付失败' };
  }
}
