type PayErrorCode =
  | 'INVALID_PARAMS'
  | 'BACKEND_ERROR'
  | 'SDK_NOT_INSTALLED'
  | 'SDK_NOT_INITIALIZED'
  | 'PAY_FAILED'
  | 'USER_CANCEL';

/** What a failed or cancelled payment gives; its message is fit to be shown. */
export class PayError extends Error {
  name = 'PayError';

  constructor(
    readonly code: PayErrorCode,
    message: string,
    /** The answer that caused it. */
    readonly raw?: unknown,
  ) {
    super(message);
  }
}

export function isPayError(value: unknown): value is PayError {
  return value instanceof PayError;
}
