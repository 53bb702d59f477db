import { getErrorMessage } from '@/core/http';
import { isPayError } from '@/services/pay';

export const toJson = (value: unknown) => JSON.stringify(value, null, 2);

/** For developers: the error's own words, and the code where a payment failed. */
export function getFailureText(error: unknown): string {
  if (isPayError(error)) return `[${error.code}] ${error.message}`;
  return getErrorMessage(error, '未知错误');
}
