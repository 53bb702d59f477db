import { isPayError } from '@/services/pay';

export const toJson = (value: unknown) => JSON.stringify(value, null, 2);

/** The error's own words, with the code of a payment's: here they are read by those who mend it. */
export function getFailureText(error: unknown): string {
  if (isPayError(error)) return `[${error.code}] ${error.message}`;
  return (error instanceof Error && error.message) || '未知错误';
}
