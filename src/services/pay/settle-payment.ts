import { getErrorMessage } from '@/core/http';
import { isPayError, PayError } from './pay-error';
import type { PayResult } from './types';

type PaymentEnd = { kind: 'submitted' | 'cancelled' } | { kind: 'failed'; message: string };

/** WeChat's refusal comes as a result; for whoever pays it is a failure like every other. */
export async function failIfRefused(payment: Promise<PayResult>): Promise<PayResult> {
  const result = await payment;
  if (result.status === 'fail') throw new PayError('PAY_FAILED', result.message, result.raw);
  return result;
}

/**
 * Waits for a payment and tells a paying screen which of three ends to show: submitted, a cancel that
 * stays silent, or a failure with its text.
 */
export async function settlePayment(payment: Promise<PayResult>): Promise<PaymentEnd> {
  try {
    await failIfRefused(payment);
    return { kind: 'submitted' };
  } catch (error) {
    if (isPayError(error) && error.code === 'USER_CANCEL') return { kind: 'cancelled' };
    return { kind: 'failed', message: getErrorMessage(error, '支付失败') };
  }
}
