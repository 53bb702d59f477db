import { SESSION_END_CODES } from './api-envelope';

/** What every failed call of the backend gives; its message is fit to be shown. */
export class ApiError extends Error {
  name = 'ApiError';

  constructor(
    /** The envelope's code, the HTTP status, or 0 when there was no usable answer. */
    readonly status: number,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}

/** The call got no answer at all. */
export class NoAnswerError extends ApiError {
  constructor(message: string, data?: unknown) {
    super(0, message, data);
  }
}

/** A gateway's word that it got no answer from the server behind it. */
const GATEWAYS = [502, 504];

/** What an overloaded or broken server answers, whatever it was asked. */
const TROUBLES = [...GATEWAYS, 429, 500, 503];

/** Whether the failure says nothing of the call itself: the same one may do better later. */
export const isPassingTrouble = (error: unknown) =>
  error instanceof NoAnswerError || (error instanceof ApiError && TROUBLES.includes(error.status));

/** Whether the server has refused the call. After any other failure it may have done what was asked. */
export const isRefusal = (error: unknown) =>
  error instanceof ApiError && error.status !== 0 && !GATEWAYS.includes(error.status);

/** Whether the server no longer knows the login with which it was called. */
export const isExpiredLogin = (error: unknown) =>
  error instanceof ApiError && SESSION_END_CODES.includes(error.status);

/** What to show of a failure: the backend's own words, else the given ones. */
export function getErrorText(error: unknown, otherwise: string): string {
  return (error instanceof ApiError && error.message) || otherwise;
}

/** The words of any failure, for logs, and to be shown where every failure has Chinese ones. */
export function getErrorMessage(error: unknown, otherwise = String(error)): string {
  // An answer that ended too early has none.
  if (error instanceof SyntaxError) return otherwise;
  return (error instanceof Error && error.message) || otherwise;
}
