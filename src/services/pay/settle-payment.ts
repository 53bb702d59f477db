import { getErrorMessage } from '@/core/http';
import { isPayError, PayError } from './pay-error';
import type { PayResult } from './types';

export type PaymentEnd =
  /** Only after "success" the money has left for sure. */
  | { kind: 'submitted'; status: PayResult['status'] }
  | { kind: 'cancelled' }
  /** The code is that of a `PayError`. */
  | { kind: 'failed'; message: string; code?: PayError['code'] };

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
    const { status } = await failIfRefused(payment);
    return { kind: 'submitted', status };
  } catch (error) {
    const code = isPayError(error) ? error.code : undefined;
    if (code === 'USER_CANCEL') return { kind: 'cancelled' };
    return { kind: 'failed', message: getErrorMessage(error, '支付失败'), code };
  }
}
