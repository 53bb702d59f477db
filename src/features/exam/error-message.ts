import { getErrorText } from '@/core/http';

export const LOAD_FAILED = '加载失败，请重试';

/** What the trainer shows of a failure. */
export const errorMessage = (error: unknown) => getErrorText(error, LOAD_FAILED);
