import { ApiError } from '@/core/http';

/** Why a video did not arrive, and at which of the steps of its upload. */
export class UploadError extends ApiError {
  name = 'UploadError';

  constructor(
    message: string,
    readonly step: 'apply' | 'tos' | 'commit',
    status?: number,
    /** The answer as it came. */
    readonly apiError?: string,
  ) {
    super(status ?? 0, message);
  }
}
