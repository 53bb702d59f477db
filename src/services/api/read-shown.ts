import { ApiError } from '@/core/http';
import { isFields, type Reader } from './fields';

/** Reads what a screen shows: an answer that only says that all went well has nothing to show. */
export function readShown<Value>(answer: unknown, read: Reader<Value>, failureText: string): Value {
  // A success without data arrives with its code.
  if (!isFields(answer) || typeof answer.code === 'number') throw new ApiError(0, failureText);
  return read(answer);
}
