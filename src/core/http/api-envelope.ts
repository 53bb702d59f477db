export const API_SUCCESS_CODES: readonly number[] = [0, 200];

/** With these the server says that the role's session is over. */
export const SESSION_END_CODES: readonly number[] = [401, 40101];

export interface ApiEnvelope {
  code: number;
  /** Refusals often leave it out. */
  data?: unknown;
  message?: unknown;
  msg?: unknown;
}

export function isApiEnvelope(value: unknown): value is ApiEnvelope {
  return (
    typeof value === 'object' &&
    value !== null &&
    'code' in value &&
    typeof value.code === 'number' &&
    ('data' in value || !API_SUCCESS_CODES.includes(value.code))
  );
}

/** The text in which an answer tells why it failed. */
export function getFailureText(body: unknown): string | undefined {
  if (typeof body !== 'object' || body === null) return undefined;
  if ('message' in body && typeof body.message === 'string') return body.message;
  if ('msg' in body && typeof body.msg === 'string') return body.msg;
  return undefined;
}
